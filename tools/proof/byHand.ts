import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { seedOf } from '../../src/engine';
import { Hand } from '../../src/kits/replay/Hand';
import { type Ending, playOut, type Run } from '../../src/kits/replay/playOut';
import { type Board, enter, enterStage, takeErrors } from './game';
import { demandOf, tell } from './prove';
import { stageNames } from './stages';

/** Games whose solutions hang on a clock that no hand keeps, and why. Nothing else belongs here. */
const timed: Partial<Record<GameTypeDef, string>> = {
  [GameTypeDef.FullBall]:
    'presses are timed to a hundredth of a second, and each ball more or less lets the heap lie otherwise',
  [GameTypeDef.ReachTheTop]: 'jumps are timed from the first touch, which here is the resting thumb’s',
};

/** Wins the stages of a level with a hand as people have it; answers what went wrong. */
export async function proveByHand(board: Board): Promise<string | undefined> {
  takeErrors();
  try {
    return (await lostStage(board)) ?? takeErrors()[0];
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

function play(run: Run): Ending {
  try {
    return playOut(run);
  } catch (error) {
    // Words may ask for a piece that an earlier move should have freed.
    return { seconds: 0, fault: `can't be played on: ${error instanceof Error ? error.message : error}` };
  }
}

/**
 * A hand misses now and then: whoever loses a stage has to win two of the next three tries. Where luck or a clock decides
 * too, one win is enough.
 */
async function lostStage(board: Board): Promise<string | undefined> {
  const isTimed = board.kind in timed;
  let entered = await enter(board);
  for (const [index, name] of stageNames(board).entries()) {
    const { solutions, ...proof } = entered.proof;
    const solution = solutions[name]!;
    const [demand, runs] = demandOf(solution);
    const isBot = runs > 1;
    const [mostLosses, winsAfterLoss] = isBot ? [runs - demand, 1] : isTimed ? [4, 1] : [2, 2];
    let [wins, losses] = [0, 0];
    // The last run is a won one, so the next stage follows it as it does for a player.
    while (wins < (losses ? winsAfterLoss : 1)) {
      const run = wins + losses;
      const again = run ? await enterStage(board, index, isBot ? run : 0) : undefined;
      entered = again ?? entered;
      const hand = new Hand(seedOf(process.env.SEED ?? 1, board.kind, board.level, index, run), !isTimed);
      const ending = play({ root: again?.played ?? entered.nextStage(), solution, ...proof, hand });
      if (ending.win) wins++;
      else if (++losses > mostLosses) return `"${name}" ${tell(ending, entered)}`;
    }
  }
  return undefined;
}
