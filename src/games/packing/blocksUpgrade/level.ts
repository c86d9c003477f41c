/*
 * Builds the node trees of the game: blocksStage makes one board with its watching figure,
 * blocksRoot the frame around it with backdrop and keys. The stage number chooses names and
 * figure, the current game level the place; with two stages to a level, both change theme
 * together.
 */
import { girl } from '../../../art/figures/cast/girl';
import { panda } from '../../../art/figures/cast/panda';
import { robot } from '../../../art/figures/cast/robot';
import { groundPicture, landscape } from '../../../art/scenery/beyond';
import { GamingData } from '../../../core/app/GamingData';
import { component, type Node, node } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import type { SlideMergeLevel } from '../../../kits/slideMerge/levels';
import { SlideGuide } from '../../../kits/slideMerge/SlideGuide';
import { slideMergeStage } from '../../../kits/slideMerge/stage';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import BlocksUpgradeGameLogic from './BlocksUpgradeGameLogic';
import BlocksUpgradeRootLogic from './BlocksUpgradeRootLogic';
import { fan } from './Fan';
import { namesOf } from './themes';

/**
 * Six stages each: robot for 1 to 6, girl for 7 to 12, panda for 13 to 18.
 */
const fans = [robot, girl, panda] as const;

export function blocksStage(level: SlideMergeLevel, number: number): Node {
  // The first stage alone gets a guide, for the first two swipes of its solution.
  const made = slideMergeStage(level, namesOf(number, level.sizes.length), component(BlocksUpgradeGameLogic), [
    number === 1 && component(SlideGuide, { moves: level.solution.slice(0, 2) }),
  ]);
  made.add(fan(fans[Math.floor((number - 1) / 6)], made.child('board')!), 0);
  return made;
}

/** Where the board lies, three levels to each theme: creatures, jobs, animals. */
const places = [
  groundPicture('dusk', 1),
  landscape('canyon', 2),
  groundPicture('snow', 3),
  landscape('street', 1),
  landscape('shop'),
  landscape('park', 2),
  groundPicture('meadow', 4),
  landscape('sea', 1),
  groundPicture('autumn', 2),
] as const;

/**
 * The place is picked when this runs, so curGameLevel must be set before; level 10 would begin
 * again at the first of the nine. The root logic finds the undo key by its name, and the keys name
 * its methods, so rename both sides together.
 */
export const blocksRoot = (): Node =>
  node('blocks', {}, [
    component(BlocksUpgradeRootLogic),
    backdrop(places[(GamingData.curGameLevel - 1) % places.length]),
    node('levelRoot'),
    toolKeys(
      tipKey,
      { name: '撤回', icon: 'undo', method: 'onClickBack', marked: false },
      { name: '重置', icon: 'restart', method: 'onClickReset' },
    ),
    stageCurtain(),
  ]);
