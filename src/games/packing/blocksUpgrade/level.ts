import { landscape } from '../../../art/scenery/beyond';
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
import { namesOf } from './themes';

export const blocksStage = (level: SlideMergeLevel, number: number): Node =>
  slideMergeStage(level, namesOf(number, level.sizes.length), component(BlocksUpgradeGameLogic), [
    number === 1 && component(SlideGuide, { moves: level.solution.slice(0, 2) }),
  ]);

export const blocksRoot = (): Node =>
  node('blocks', {}, [
    component(BlocksUpgradeRootLogic),
    backdrop(landscape('table')),
    node('levelRoot'),
    toolKeys(
      tipKey,
      { name: '撤回', icon: 'undo', method: 'onClickBack', marked: false },
      { name: '重置', icon: 'restart', method: 'onClickReset' },
    ),
    stageCurtain(),
  ]);
