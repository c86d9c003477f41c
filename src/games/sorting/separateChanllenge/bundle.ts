/*
 * Ties the stages, the level and the root of the coin game into one bundle, and gives it a bot
 * that plays the solution kept by the board.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import { coinRoot, coinStage } from './level';
import levels from './levels.json';
import SCGameLogic from './SCGameLogic';
import { CoinsRest } from './SCGameUtil';

/** Sort the coins into the grooves of their colour. */
export default gameBundle({
  folder: 'separateChanllenge',
  levels,
  level: coinStage,
  root: coinRoot,
  bot() {
    const logic = runningStage(SCGameLogic);
    // The count of settled states, less the deal, is the number of the next move.
    const move = logic?.dealtSolution[logic.stepInfo.length - 1];
    return move && [...move.map((i) => tapOn(logic.totalContainerLogicArr[i].node)), { wait: CoinsRest }];
  },
});
