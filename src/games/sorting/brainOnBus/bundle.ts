/*
 * Registers the game and turns each recorded move into replay steps.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { runningStage } from '../../../kits/replay/onStage';
import { BrainOnBusEvent } from './BrainOnBusEvent';
import BrainOnBusGameLogic from './BrainOnBusGameLogic';
import { busRoot, busStage, wayOf } from './level';
import levels from './levels.json';

const rest = { wait: BrainOnBusEvent.BOBRest };

/** Slide the seats so that the queue finds its own. */
export default gameBundle({
  folder: 'brainOnBus',
  levels,
  level: busStage,
  root: busRoot,
  words(move) {
    const logic = runningStage(BrainOnBusGameLogic)!;
    // A drag can only be worked out on a standing bus; until then the move is handed back
    // unchanged behind a wait.
    return logic.moveBusComplete ? [{ drag: wayOf(logic, move) }, rest] : [rest, move];
  },
});
