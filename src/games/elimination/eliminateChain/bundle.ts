/*
 * Ties the game's stage, root and levels together, and turns a written move into a tap on the
 * running level.
 */
import { stage } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { spotOf } from '../../../kits/replay/spotOf';
import { EliminateChainGameLogic } from './EliminateChainGameLogic';
import { chainRoot, chainStage } from './level';
import levels from './levels.json';

/** Take links off the chains; three alike vanish. */
export default gameBundle({
  folder: 'eliminateChain',
  levels,
  level: chainStage,
  root: chainRoot,
  words(move) {
    // A move such as "3,1" means row 3, column 1, the cell that the link lies on at that moment.
    const [x, y] = move.split(',').map(Number);
    const logic = stage.root.first(EliminateChainGameLogic)!;
    return [{ tap: spotOf(logic.node, logic.node.toLocal(logic.placeOf({ x, y }))) }];
  },
});
