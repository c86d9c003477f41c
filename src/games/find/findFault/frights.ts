/*
 * Holds what a fright board adds to a common scene: places, measures and words of its notes. The
 * maker looks for free room with noteBox and the board is built from the same sizes, so both
 * change together.
 */
import type { Rect } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import type { SceneLevel } from '../common/faults/sceneLevel';
import { type Placed, thingOf } from '../common/scenes/things';

export interface FrightLevel extends SceneLevel {
  /** Where the note of each target comes up. */
  notes: readonly Spot[];
}

export const noteSize = { width: 300, height: 100 };
/** From the note's middle. */
export const closeAt: Spot = [140, 36];
/**
 * The key juts out of the plaque: 140 + 44 reaches 34 past its right edge at 150, and 36 + 44
 * reaches 30 past its upper edge at 50.
 */
export const closeSize = 88;

/** What a note takes from the picture, its key too. */
export const noteBox = ([x, y]: Spot): Rect => ({
  x: x - noteSize.width / 2,
  y: y - noteSize.height / 2,
  width: noteSize.width / 2 + closeAt[0] + closeSize / 2,
  height: noteSize.height / 2 + closeAt[1] + closeSize / 2,
});

/**
 * Keyed by thing id. A target without a flaw needs an entry here, since noteOf reads the length of
 * what it finds.
 */
const notes: Readonly<Record<string, readonly string[]>> = {
  ghost: ['白影飘过，\n还做了个鬼脸！', '它没有脚，\n也没有影子……'],
  skull: ['这颗骷髅头\n刚才还不在这儿！', '它的牙齿\n在咯咯作响……'],
  spider: ['好大的蜘蛛，\n八条腿都在动！', '它正悄悄地\n朝你爬过来……'],
  'spider-web': ['昨天才打扫过，\n哪来的蜘蛛网？', '网这么大，\n主人得有多大？'],
  bat: ['黑影一闪，\n是吸血蝙蝠！', '扑棱棱……\n它盯上你了！'],
  eyes: ['黑暗里有双眼睛\n一直盯着你！', '只有眼睛，\n脸去哪儿了？'],
  'jack-o-lantern': ['没人点蜡烛，\n南瓜却在笑！', '南瓜的嘴\n越咧越大了……'],
  ogre: ['这张鬼脸\n刚刚眨了眨眼！', '面具后面\n传来了呼吸声……'],
  'man-zombie': ['僵尸爬出来了，\n快屏住呼吸！', '他伸着双手，\n越来越近……'],
  scorpion: ['毒蝎子\n翘起了尾巴！', '别伸手！\n是一只毒蝎子！'],
  snake: ['嘶嘶嘶……\n那可不是绳子！', '一条毒蛇\n正吐着信子！'],
  headstone: ['这里怎么会\n有一块墓碑？', '墓碑下面\n有人在敲门……'],
  alien: ['这张绿色的脸\n不是地球人的！', '它在偷偷地\n观察人类……'],
  troll: ['巨怪扛着木棒，\n肚子咕咕叫！', '嘘！\n别让巨怪听见！'],
};

export function noteOf([id, x, , , , flaw]: Placed): string {
  const { name } = thingOf(id);
  const lines = flaw ? [`${name}\n长出了尖牙！`, `${name}\n正恶狠狠地瞪着你！`, `${name}\n突然活过来了！`] : notes[id];
  // The place picks the line, so a target keeps its words at every showing: x = 130 gives
  // round(32.5) = 33, and 33 % 2 is the second of two. Math.abs keeps the index in range for
  // places left of the middle.
  return lines[Math.abs(Math.round(x / 4)) % lines.length];
}
