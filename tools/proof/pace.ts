import { App } from '../../src/core/app/App';
import type { Event } from '../../src/core/app/Event';
import { EventDef } from '../../src/core/app/EventDef';
import { stage } from '../../src/engine';
import { playOut } from '../../src/kits/replay/playOut';
import { replay } from '../../src/kits/replay/replay';
import type { Solution, Spot } from '../../src/kits/replay/solution';
import { type Board, enterStage } from './game';
import { stageNames } from './stages';

/** Seconds from one tap to the next. */
const paces = [0.25, 0.3, 0.35, 0.4, 0.45, 0.5, 0.6, 0.7, 0.8, 1, 1.2, 1.5, 2, 2.5, 3, 4];
/** So long a level may take before its first touch, and after its last one. */
const [opening, closing] = [1, 15];

async function enterFirst(board: Board) {
  const { played: root, proof } = await enterStage(board, 0);
  return { root, ...proof, solution: proof.solutions[stageNames(board)[0]] ?? [] };
}

/** Whether a move is made by a tap on what moves and one on where it goes. */
export async function isMovedByTwoTaps(board: Board): Promise<boolean> {
  const { solution, words, bot } = await enterFirst(board);
  stage.run(opening);
  const [move] = solution;
  if (!move || (typeof move === 'object' && !('bot' in move))) return false;
  const touches: Solution = (typeof move === 'string' ? words?.(move) : bot?.()) || [];
  return touches.filter((touch) => typeof touch === 'object' && 'tap' in touch).length === 2;
}

/** Where the stored solution taps when it waits as it likes; nothing if it isn't won, or not by taps alone. */
async function tapsOf(board: Board): Promise<Spot[] | undefined> {
  const { root, solution, words, bot, goal } = await enterFirst(board);
  const touches: { spot: Spot; time: number }[] = [];
  const blur = (spot: Spot) => {
    touches.push({ spot, time: stage.now });
    return spot;
  };
  const { win } = playOut({ root, solution, words, bot, goal, blur });
  // A drag asks for all its points at once.
  const isDragged = touches.some(({ time }, i) => time === touches[i + 1]?.time);
  return win && !isDragged ? touches.map(({ spot }) => spot) : undefined;
}

async function isWonAt(pace: number, board: Board, taps: readonly Spot[]): Promise<boolean> {
  const { root, goal } = await enterFirst(board);
  let win: boolean | undefined;
  const decide = ({ data }: Event<{ win: boolean }>) => {
    win ??= data.win;
  };
  const runUntil = (time: number) => {
    while (win === undefined && stage.now < time - 1) stage.step();
  };
  App.inst.on(EventDef.LevelOutcome, decide, decide);
  const begun = stage.now + 1000 * opening;
  for (const [i, tap] of taps.entries()) {
    runUntil(begun + 1000 * pace * i);
    if (win !== undefined) break;
    for (const _ of replay([{ tap }], { root, heard: () => false })) stage.step();
  }
  runUntil(stage.now + 1000 * closing);
  App.inst.off(EventDef.LevelOutcome, decide, decide);
  return win ?? (goal !== undefined && goal.count() >= goal.least);
}

/**
 * The shortest time from tap to tap at which the taps of a level's solution still win: each of them has counted. A board
 * that closes only a moment after a tap lets quicker ones through, so the next slower pace has to win as well.
 */
export async function quickestPace(board: Board): Promise<number | undefined> {
  const taps = await tapsOf(board);
  let [last, found]: (number | undefined)[] = [];
  for (const pace of taps ? paces : []) {
    const isWon = await isWonAt(pace, board, taps!);
    if (isWon && last !== undefined) return last;
    last = isWon ? pace : undefined;
    found = last ?? found;
  }
  return found;
}
