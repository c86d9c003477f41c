/*
 * Builds the node trees of the dyeing game: one for a stage with its painted scene, one for the
 * root with its tool keys.
 */
import { component, type Node, node } from '../../../engine';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { housePainter } from '../common/dyeing/painters';
import { dyeScene } from '../common/dyeing/scene';
import type { DyeBoard } from '../common/dyeing/strokes';
import { placeNames } from '../common/painting/studio';
import { DyeingGameLogic } from './DyeingGameLogic';
import { DyeingRootLogic } from './DyeingRootLogic';

/**
 * Stages go through the places in pairs: 1 and 2 get the first place, 3 and 4 the second.
 */
export const dyeingStage = (board: DyeBoard, number: number): Node =>
  node('dyeing', {}, [
    component(DyeingGameLogic, { colorIdOrder: JSON.stringify(board.orders) }),
    dyeScene(board, {
      number,
      crew: housePainter,
      place: placeNames[Math.floor((number - 1) / 2) % placeNames.length],
    }),
  ]);

/**
 * DyeingRootLogic finds the undo key by its name, and the methods are named as strings, so both
 * must change together.
 */
export const dyeingRoot = (): Node =>
  node('dyeing', {}, [
    component(DyeingRootLogic),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickBack', marked: false },
      { name: '重置', icon: 'restart', method: 'onClickReset' },
      tipKey,
    ),
    stageCurtain(),
  ]);
