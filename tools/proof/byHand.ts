import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { seedOf, stage } from '../../src/engine';
import { Hand } from '../../src/kits/replay/Hand';
import { type Ending, playOut, type Run } from '../../src/kits/replay/playOut';
import { misledBy, readTip } from './followTip';
import { type Board, enter, enterStage, takeErrors } from './game';
import { demandOf, tell } from './prove';
import { stageNames } from './stages';
import { lacksTip } from './tip';

/** Games whose solutions hang on a clock that no hand keeps, and why. Nothing else belongs here. */
const timed: Partial<Record<GameTypeDef, string>> = {
  [GameTypeDef.FullBall]:
    'presses are timed to a hundredth of a second, and each ball more or less lets the heap lie otherwise',
  [GameTypeDef.ReachTheTop]: 'jumps are timed from the first touch, which here is the resting thumb’s',
};

/** Wins the stages of a level with a hand as people have it, also by their tips; answers what went wrong. */
export async function proveByHand(board: Board): Promise<string | undefined> {
  takeErrors();
  try {
    return (await lostStage(board)) ?? (await lostByTip(board)) ?? takeErrors()[0];
  } catch (error) {
    return error instanceof Error ? error.message : String(error);
  }
}

/** In every other stage the ball of the thumb comes down, too, and with the next seed in the others. */
function handOf({ kind, level }: Board, index: number, run: number): Hand {
  const stageSeed = [process.env.SEED ?? 1, kind, level, index];
  return new Hand(seedOf(...stageSeed, run), !(kind in timed), seedOf(...stageSeed) % 2 === 0);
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
      const hand = handOf(board, index, run);
      const ending = play({ root: again?.played ?? entered.nextStage(), solution, ...proof, hand });
      if (ending.win) wins++;
      else if (++losses > mostLosses) return `"${name}" ${tell(ending, entered)}`;
    }
  }
  return undefined;
}

/** Whoever does what the tip shows may miss as often. */
async function lostByTip(board: Board): Promise<string | undefined> {
  for (const [index, name] of stageNames(board).entries()) {
    const entered = await enterStage(board, index);
    // Nobody opens the tip before the level stands.
    stage.run(0.3);
    const tip = lacksTip(entered.root) ? undefined : readTip(entered.played);
    let [wins, losses] = [0, 0];
    while (tip && wins < (losses ? 2 : 1)) {
      const run = wins + losses;
      const misled = await misledBy(tip, board, index, () => handOf(board, index, run));
      if (!misled) wins++;
      else if (++losses > 2) return `"${name}", played by hand as its tip shows it, ${tell(misled, entered)}`;
    }
  }
  return undefined;
}
