/*
 * Builds the node trees of the balloon game. balloonRoot holds the root logic and the tool keys.
 * balloonStage lays out one stage, with sizes worked out from the level's columns and rows and
 * scenery from its number, and hands the sizes, the sprites and a balloon prefab to
 * MergingBalloonGameLogic. That logic in turn tells the lesson and balloonBot which balloon to tap
 * next.
 */
import pin from '~icons/fluent-emoji-flat/collision?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import mixing from '~icons/fluent-emoji-flat/shuffle-tracks-button?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { clown } from '../../../art/figures/cast/clown';
import { girl } from '../../../art/figures/cast/girl';
import { panda } from '../../../art/figures/cast/panda';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { asBoard } from '../../../art/scenery/behind';
import { component, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { countPlaque, touchNode } from '../../../kits/exitBoard/board';
import { tapGuide } from '../../../kits/input/TapGuide';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import type { Bot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { party } from '../../../kits/screen/party';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { colorInfos, dish, dusk, fairs, pop } from './art';
import { MergingBalloonBalloonCom } from './MergingBalloonBalloonCom';
import { MergingBalloonDiskCom } from './MergingBalloonDiskCom';
import MergingBalloonGameLogic from './MergingBalloonGameLogic';
import MergingBalloonRootLogic from './MergingBalloonRootLogic';
import type { BalloonLevel } from './model';

/**
 * Counts the locked disks too, so a level can open no more than these.
 */
const diskCount = 7;
const diskY = -392;
/**
 * Centred on 0: the seven stand from -288 to 288.
 */
const diskX = (i: number) => (i - (diskCount - 1) / 2) * 96;
const guests = [girl, rabbit, panda];

export function balloonStage(level: BalloonLevel, number: number): Node {
  // Two stages in a row share a fair: 1 and 2 get 0, 3 and 4 get 1, 5 and 6 get 2, and 7 starts
  // again at 0.
  const fair = Math.floor((number - 1) / 2) % fairs.length;
  // Balloons are 1.2 pitches wide, so a row of n columns spans n + 0.2 pitches. Seven columns give
  // a pitch of 95 and a width of 114, nine give 75 and 90.
  const pitch = Math.floor(690 / (level.maxColCount + 0.2));
  const width = Math.round(1.2 * pitch);
  const infos = colorInfos(width);
  const smallestScale = 0.82;
  // Rows stand 1.4 pitches apart unless the second term, which shares out 690 at the smallest
  // scale, is less. With 7 columns and 6 rows it is 133 against about 158, so 133 holds. A single
  // row divides by 0, which gives Infinity, and the first term wins.
  const logic = component(MergingBalloonGameLogic, {
    level,
    colorInfos: infos,
    createStartPos: { x: 0, y: -205 },
    balloolSpacing: { x: pitch, y: 0.55 * pitch },
    rowSpacing: Math.min(1.4 * pitch, (690 / smallestScale - 0.55 * pitch) / (level.maxRowCount - 1)),
    smallestScale,
    balloonPrefab: prefab('balloon', () =>
      node('balloon', { size: [width, 1.16 * width] }, [
        pictureNode('look', infos[0].behindSprite, { y: -0.16 * width }),
        component(MergingBalloonBalloonCom),
      ]),
    ),
  });
  // Each of the seven gets a disk node, active only when open, and each closed one also gets a
  // lock of the same name and x.
  const disks = Array.from({ length: diskCount }, (_, i) => ({
    name: `container${i}`,
    x: diskX(i),
    isOpen: i < level.disks,
  }));
  let first: number | undefined;
  // The count is noted at the first call, not while the stage is being built. Once it has changed,
  // or while a fill-in is on, there is nothing to point at.
  const lesson = () => {
    first ??= logic.totalBalloonCount;
    return logic.totalBalloonCount === first && !logic.isFillIn ? logic.nextBalloon : undefined;
  };
  return node('stage', {}, [
    backdrop(fairs[fair].paint),
    node('board', { size: [702, 1190] }, [
      fitBoard({ above: 160, largest: 1.1 }),
      pictureNode('stall', asBoard(fairs[fair].stall), { y: diskY - 32, anchor: [0.5, 1] }),
      node('balloonRoot'),
      countPlaque(360, 0, -532),
      onlooker(clown, { x: -280, y: -618, scale: 0.8 }),
      onlooker(guests[fair], { x: 280, y: -618, scale: 0.8 }),
      node('mask', { active: false }, [
        pictureNode('dusk', dusk, { scale: 400, opacity: 160 }),
        node('words', { y: -305 }, [label('点一个格子里的气球，消除三个', 44, { color: white })]),
      ]),
      node('locks', {}, [
        disks.map(
          ({ name, x, isOpen }) =>
            !isOpen && pictureNode(name, emoji('mergingBalloon lock', locked, 60), { x, y: diskY - 46, opacity: 200 }),
        ),
      ]),
      node('diskRoot', {}, [
        disks.map(({ name, x, isOpen }) =>
          node(name, { x, y: diskY, size: [88, 100], active: isOpen }, [
            pictureNode('dish', dish, { y: -64 }),
            component(MergingBalloonDiskCom),
          ]),
        ),
      ]),
      node('mergingRoot'),
      effectPool(pop, 0.45, 'qiqiuSpines'),
      number === 1 && tapGuide(lesson),
      touchNode(),
      logic,
    ]),
    party(),
  ]);
}

/**
 * The method strings are names of handlers in MergingBalloonRootLogic, so a handler renamed there
 * has to be renamed here.
 */
export const balloonRoot = (): Node =>
  node('mergingBalloon', {}, [
    component(MergingBalloonRootLogic),
    backdrop(fairs[0].paint),
    node('levelRoot'),
    toolKeys(
      { name: '加格', icon: emoji('mergingBalloon unlock', unlocked, 48), method: 'onClickAddDisk' },
      { name: '打乱', icon: emoji('mergingBalloon shuffle', mixing, 48), method: 'onClickShuffleAll' },
      { name: '凑齐', icon: emoji('mergingBalloon fill', pin, 48), method: 'onClickFillIn' },
    ),
    aimAboveKeys('点气球，三个同色就消除'),
    stageCurtain(),
  ]);

/**
 * Asks the logic anew at each call and gives a single tap, or undefined when no stage runs or no
 * balloon is next.
 */
export const balloonBot: Bot = () => {
  const balloon = runningStage(MergingBalloonGameLogic)?.nextBalloon;
  return balloon && [tapOn(balloon)];
};
