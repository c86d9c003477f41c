/*
 * Makes the boards of the game from five written cases. For each level record, make sets up dice
 * of its own and has draft furnish the room: hideouts first, then ordinary things around them,
 * then the clues put into the hideouts. A draft that finds too few hideouts returns undefined. It
 * is handed to firstOf as a function, so it can be run again with the dice further on.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { fill, inTurn, settingOf } from '../common/faults/makeScene';
import { passOver } from '../common/lens/LensDef';
import { isGoodHideout, placeOf } from '../common/lens/roomPlaces';
import { firstOf, spread } from '../common/lens/spread';
import { Arrangement, stockOf } from '../common/scenes/arrange';
import type { RoomName } from '../common/scenes/rooms';
import { is, thingOf } from '../common/scenes/things';
import type { Clue, Culprit } from './level';
import { MysterySolverLevelConfigJson } from './MysterySolverLevelConfig.json';

/**
 * Another number deals every board anew.
 */
const seed = 79;

interface Case {
  idea: string;
  title: string;
  room: RoomName;
  time: number;
  opening: string;
  culprit: Culprit;
  verdict: string;
  /** A row a clue: picture, name, the detective's line, and how it is hidden. */
  clues: string;
}

/**
 * Paired with the level records by position, so the order here is the order of play and each
 * record needs a case. The time falls from 90 to 60 along the way.
 */
const cases: readonly Case[] = [
  {
    idea: 'eight clues',
    title: '蛋糕失窃案',
    room: 'kitchen',
    time: 90,
    opening: '蛋糕不见了！用放大镜查一查。',
    culprit: 'mouse',
    verdict: '偷蛋糕的，就是老鼠！',
    clues: `paws 小脚印 脚印很小，个头不大。
      shortcake 蛋糕 只剩下这一块了。
      cheese-wedge 奶酪 它还惦记着奶酪。
      hole 小洞 它是从这里钻进来的。
      spoon 勺子 勺子上还沾着奶油。
      strawberry 草莓 是从蛋糕上掉下来的。
      ladder 梯子 它够不着桌子。
      candle 蜡烛 蜡烛不能吃，被扔下了。`,
  },
  {
    idea: 'tiny',
    title: '菜园失窃案',
    room: 'farm',
    time: 80,
    opening: '一夜之间，菜园被拔光了！',
    culprit: 'rabbit',
    verdict: '拔萝卜的，就是兔子！',
    clues: `carrot 胡萝卜 上面有两个门牙印。
      paws 脚印 它是蹦着走的。
      hole 地洞 这样的洞一共有三个。
      leafy-green 青菜 看来它只吃素。
      basket 篮子 它是有备而来的。
      flashlight 手电筒 作案时间是半夜。
      gloves 手套 手套上沾着灰毛。 tiny
      key 钥匙 菜园的门是这样开的。 tiny`,
  },
  {
    idea: 'under dust',
    title: '花瓶失踪案',
    room: 'living',
    time: 75,
    opening: '古董花瓶，被谁藏起来了？',
    culprit: 'cat',
    verdict: '闯祸的，就是小猫！',
    clues: `yarn 毛线团 有谁追着它满屋跑。
      paws 爪印 爪印像一朵朵梅花。
      fish 小鱼 这是它藏的零食。
      glass-of-milk 牛奶 杯边有一根胡须。
      feather 羽毛 这是逗它玩的。
      bell 铃铛 是从项圈上掉的。 tiny
      amphora 花瓶 找到了，磕掉了一块！ dusty
      bandage 创可贴 它想把花瓶粘好。 dusty`,
  },
  {
    idea: 'both',
    title: '蜂蜜失窃案',
    room: 'forest',
    time: 70,
    opening: '蜜蜂报案：蜂蜜全没了！',
    culprit: 'bear',
    verdict: '偷蜂蜜的，就是小熊！',
    clues: `footprints 大脚印 是个大块头。
      ladder 梯子 梯子都被压弯了。
      fish 小鱼 它还很会抓鱼。
      scarf 围巾 围巾上有棕色的毛。
      spoon 勺子 勺子还是黏的。 tiny
      bandage 创可贴 它被蜇得不轻。 tiny
      honey 蜜罐 罐子被舔得精光。 dusty
      alarm-clock 闹钟 它刚从冬眠中醒来。 dusty`,
  },
  {
    idea: 'little time',
    title: '宝石大盗案',
    room: 'toyShop',
    time: 60,
    opening: '大盗还没走远，抓紧时间！',
    culprit: 'raccoon',
    verdict: '蒙面大盗，就是浣熊！',
    clues: `paws 爪印 爪印还是湿的。
      soap 肥皂 它什么都要洗一洗。
      thread 细绳 它是从天窗下来的。
      ticket 车票 它想坐夜车逃走。 tiny
      ring 戒指 跑得太急，掉了一枚。 tiny
      key 钥匙 这把钥匙是偷配的。 tiny
      map 地图 上面画着逃跑的路。 dusty
      gem 宝石 赃物藏在这里！ dusty`,
  },
];

/** Keeps a place on a floor or shelf free for a clue. */
const standIn = thingOf('soccer-ball');

/**
 * The rows of clues are taken out of the case, and the rest of it goes into the board unchanged.
 */
function draft({ clues: rows, ...rest }: Case, level: number, dice: Dice) {
  // A row is cut at single spaces, so neither a name nor a line may contain one. 'key 钥匙
  // 菜园的门是这样开的。 tiny' gives four parts; without the last, how is undefined and the clue is plain.
  // The trim removes the indentation of the text block.
  const told = rows.split('\n').map((row) => row.trim().split(' '));
  const setting = settingOf(rest.room, level, dice);
  const room = new Arrangement(setting, dice, 1.05);
  const free = fill(Array(11).fill(standIn), 11, (thing) => room.put(thing, { astray: true, apart: 130 }));
  const places = spread(free.map(placeOf).filter(isGoodHideout), told.length);
  // If four of the eleven places are turned down, seven are left for eight clues and the draft is
  // given up.
  if (places.length < told.length) return undefined;
  // Neither a clue nor the culprit stands about in plain sight.
  const stock = stockOf(rest.room).filter(
    (thing) => ![rest.culprit, ...told.map(([id]) => id)].some((id) => is(thing, id)),
  );
  const things = fill(inTurn(stock, dice, 1), 22, (thing) => room.put(thing));
  // The cast does not check the word: a misspelt 'dusty' would still compile, and the clue would
  // need a double tap but have no dust.
  const clues = told.map(
    ([id, name, line, how], i): Clue => ({ id, name, line, how: how as Clue['how'], ...places[i] }),
  );
  // Only the first level has a guide; elsewhere the value is undefined, which JSON leaves out. The
  // solution passes the lens over the clues in their order and notes which need a double tap.
  return {
    ...rest,
    ...setting,
    things,
    clues,
    guide: level === 0 || undefined,
    solution: clues.map(({ how }, i) => passOver(i, !!how)),
  };
}

export function make(): Record<string, unknown> {
  return Object.fromEntries(
    MysterySolverLevelConfigJson.map(({ prefabId }, i) => {
      // The level's index is part of the seed, so a change to one case does not disturb the dice
      // of the others.
      const dice = new Dice(seeded(seedOf(seed, 'board', i)));
      return [prefabId, firstOf(cases[i].title, () => draft(cases[i], i, dice))];
    }),
  );
}
