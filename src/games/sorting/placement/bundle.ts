/*
 * Bundles the stages, the root, an answer prefab for each stage and the way a replay carries out a
 * move.
 */
import { prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import { readMove } from '../../../kits/stackSort/model';
import { placementRoot, placementStage, placementTip } from './level';
import levels from './levels.json';
import { type PlacementLevel, PlacementRest } from './PlacementEvent';
import PlacementGameLoigc from './PlacementGameLoigc';

/**
 * Keys count from 0 but stage numbers from 1, so tip/0 belongs to stage 1.
 */
const answers = Object.values(levels as Record<string, PlacementLevel>).map((level, i) => [
  `tip/${i}`,
  prefab('tip', () => placementTip(level, i + 1)),
]);

/** Put each crayon into the sleeve of its colour. */
export default gameBundle({
  folder: 'placement',
  levels,
  level: placementStage,
  root: placementRoot,
  more: { prefab: Object.fromEntries(answers) },
  // A move becomes taps on its two holders, source first. The wait lets the crayon come to rest,
  // as touches during a flight are refused.
  words: (move) => [
    ...readMove(move).map((i) => tapOn(runningStage(PlacementGameLoigc)!.itemLogicArr[i].node)),
    { wait: PlacementRest },
  ],
});
