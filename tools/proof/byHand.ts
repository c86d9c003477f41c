import { seedOf } from '../../src/engine';
import { Hand } from '../../src/kits/replay/Hand';
import { type Ending, playOut } from '../../src/kits/replay/playOut';
import { type Board, enter, enterStage, takeErrors } from './game';
import { demandOf, tell } from './prove';
import { stageNames } from './stages';

/** Wins the stages of a level with a hand as people have it; answers what went wrong. */
export async function proveByHand(board: Board): Promise<string | undefined> {
  takeErrors();
  try {
    return (await lostStage(board)) ?? takeErrors()[0];
  } catch (error) {
    // Words that ask for a piece which an earlier move should have freed.
    return `can't be played on: ${error instanceof Error ? error.message : error}`;
  }
}

async function lostStage(board: Board): Promise<string | undefined> {
  let entered = await enter(board);
  for (const [index, name] of stageNames(board).entries()) {
    const { solutions, ...proof } = entered.proof;
    const solution = solutions[name]!;
    const [demand, runs] = demandOf(solution);
    let ending: Ending | undefined;
    // With an exact finger a bot wins at least once in as many runs.
    for (let run = 0; !ending?.win && run <= runs - demand; run++) {
      const again = run ? await enterStage(board, index, run) : undefined;
      entered = again ?? entered;
      const hand = new Hand(seedOf(process.env.SEED ?? "", board.kind, board.level, index, run));
      ending = playOut({ root: again?.played ?? entered.nextStage(), solution, ...proof, hand });
    }
    if (process.env.TELL) process.stdout.write(`${board.kind}:${board.level} ${ending!.win} ${ending!.seconds}\n`);
    if (!ending!.win) return `"${name}" ${tell(ending!, entered)}`;
  }
  return undefined;
}
