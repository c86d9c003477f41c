import { stage } from '../../src/engine';
import { CountDown } from '../../src/flow/rules/CountDown';
import type { Ending } from '../../src/kits/replay/playOut';
import type { Solution } from '../../src/kits/replay/solution';
import { lostAfterWin } from './afterWin';
import { lenderOf } from './boards';
import { playInChangingWindow } from './changingHeight';
import { misledBy, readTip } from './followTip';
import { type Board, type Entered, enter, enterStage, proofOf, takeErrors } from './game';
import { signsOfLoss } from './hopeless';
import { isWonByWaiting } from './idle';
import { losesLastMove } from './lastMove';
import { movesLeft } from './movesLeft';
import { pictureBook, picturesIn } from './pictures';
import { lostInList } from './places';
import { isOnRoad, roadTo } from './roads';
import { stageNames } from './stages';
import { textsOffScreen, textsOutside } from './texts';
import { lacksTip } from './tip';

/** Runs with other luck that a bot is given. */
const botRuns = 20;

/** How many runs have to be won, and how many there may be. */
export function demandOf(solution: Solution): [wins: number, runs: number] {
  for (const move of solution) if (typeof move === 'object' && 'bot' in move) return [Math.max(1, move.bot), botRuns];
  return [1, 1];
}

export function tell({ win, seconds, fault }: Ending, { proof: { goal } }: Entered): string {
  if (fault) return fault;
  const count = goal ? `, at ${goal.count()} of ${goal.least} ${goal.what}` : '';
  return `is ${win === false ? 'lost' : 'undecided'} after ${seconds.toFixed(1)} s${count}`;
}

/** What is wrong with what the running level shows, found so far. */
const seenFaults = new Set<string>();

/** What is on the screen comes and goes, so it is looked at twice a second while something is played. */
function watching(play: () => Ending, look: () => void): Ending {
  let steps = 0;
  const watch = stage.every(() => steps++ % 30 || look());
  const ending = play();
  watch.stop();
  look();
  return ending;
}

function lookAtPieces(): void {
  for (const picture of picturesIn(stage.root)) pictureBook.add(picture);
  for (const fault of textsOutside(stage.root)) seenFaults.add(fault);
}

/** Plays a stage, and sees that it isn't called lost on the way to its win. */
function playStage(play: () => Ending, isFirst: boolean): Ending {
  const signs = new Set<string>();
  const ending = watching(play, () => {
    if (isFirst) lookAtPieces();
    for (const sign of signsOfLoss(stage.root)) signs.add(sign);
  });
  if (ending.win) for (const sign of signs) seenFaults.add(`"${sign}" stands on the way to the win`);
  return ending;
}

/**
 * Wins the stages one after the other; answers how long each took. On its `road` from the menus a level is won once,
 * else a bot has to win it also with other luck.
 */
async function winStages(board: Board, road?: () => void): Promise<number[]> {
  let entered = await enter(board, 0, road);
  const times: number[] = [];
  for (const [index, name] of stageNames(board).entries()) {
    const { solutions, words, bot, goal } = entered.proof;
    const solution = solutions[name];
    if (!solution) throw new Error(`"${name}" has no solution`);
    const [demand, runs] = demandOf(solution);
    const needed = road ? 1 : demand;
    let [wins, losses] = [0, 0];
    // The last run is a won one, so the next stage follows it as it does for a player.
    while (wins < needed) {
      const again = wins + losses > 0 ? await enterStage(board, index, wins + losses) : undefined;
      entered = again ?? entered;
      const { left, ...counting } = movesLeft(solution, words);
      const play = () =>
        playInChangingWindow({ root: again?.played ?? entered.nextStage(), solution, bot, goal, ...counting });
      const ending = playStage(play, !again);
      if (ending.win) {
        if (left.length)
          throw new Error(
            `"${name}" is won before the last move of its solution: it asks for too little, or the solution is too long`,
          );
        wins++;
        times[index] ??= ending.seconds;
      } else if (ending.fault || runs === 1) throw new Error(`"${name}" ${tell(ending, entered)}`);
      else if (++losses > runs - needed)
        throw new Error(
          `"${name}": the bot must win ${needed} of ${runs} runs, but won ${wins} of the first ${wins + losses}; the last ${tell(ending, entered)}`,
        );
    }
  }
  return times;
}

/** Wins a level as a new player does, who comes from the menus, and sees what follows. */
async function proveRoad(board: Board): Promise<string | undefined> {
  const { goal } = await proofOf(board);
  // It stands for the win of a game that never ends, after which nothing follows.
  if (goal) {
    await enter(board, 0, roadTo(board));
    return undefined;
  }
  await winStages(board, roadTo(board));
  return lostAfterWin(board);
}

/**
 * Wins the level by its stored solution, and sees that it takes all the solution's moves, that no stage is won by
 * waiting or lacks its tip, that whoever does what the tip shows wins too, that the time takes no win, that the
 * painter can read every picture, that no two share a name, that texts stay in their boxes, and that nothing calls a
 * level lost which is won. The first levels of the menus' games, and levels that recommend one, are also won on the
 * road that leads there. Answers what went wrong.
 */
export async function prove(board: Board): Promise<string | undefined> {
  takeErrors();
  pictureBook.takeFaults();
  seenFaults.clear();
  try {
    const lender = lenderOf(board);
    // In its own game's list a level is proven whole; in others it has to be the same, and to lead on.
    // Pictures are judged where they are first seen, which may be here.
    if (lender)
      return (
        (await lostInList(board, lender)) ??
        (await proveRoad(board)) ??
        [...takeErrors(), ...pictureBook.takeFaults()][0]
      );
    const times = await winStages(board);
    for (const [index, name] of stageNames(board).entries()) {
      const entered = await enterStage(board, index);
      // All levels of a game go by the same rules, so it is enough for every fifth.
      const isTimed = board.level % 5 === 1 && !!entered.root.first(CountDown);
      if (isWonByWaiting(board, entered, times[index])) return `"${name}" is won by waiting`;
      for (const fault of textsOffScreen(stage.root)) seenFaults.add(fault);
      if (lacksTip(entered.root)) return `"${name}" has no tip, neither a text nor a picture`;
      for (const fault of textsOutside(stage.root)) seenFaults.add(fault);
      const tip = readTip(entered.played);
      const misled = tip && (await misledBy(tip, board, index));
      if (misled) return `"${name}", played as its tip shows it, ${tell(misled, entered)}`;
      if (isTimed && (await losesLastMove(board, index)))
        return `"${name}" is lost when the time ends after the last move`;
    }
    const lost = isOnRoad(board) ? await proveRoad(board) : undefined;
    if (lost) return lost;
  } catch (error) {
    // What the game threw meanwhile is usually the cause.
    const [cause] = takeErrors();
    return [error instanceof Error ? error.message : String(error), cause].filter(Boolean).join('\n    ');
  }
  return [...takeErrors(), ...pictureBook.takeFaults(), ...seenFaults][0];
}
