/*
 * Puts together the scene of a stage of timed stacks and turns its solution into taps. The rules
 * come in as a ready component and find the touch area by its name, while the guide reads their
 * chosen holder and their queue of moves. In a replay each move is two taps and a wait for the
 * event that tells that the pieces rest.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import { emoji } from '../../art/drawing/svg';
import { type Node, node, type Picture, type Pieces, type Point } from '../../engine';
import { countDown } from '../../flow/rules/CountDown';
import { tapGuide } from '../input/TapGuide';
import { runningStage, tapOn } from '../replay/onStage';
import type { Solution } from '../replay/solution';
import { backdrop } from '../screen/Backdrop';
import { atEdge } from '../screen/playArea';
import { readMove, type StackMove } from '../stackSort/model';
import type { StackLevel } from './model';
import { StacksRest, TimedStacks } from './TimedStacks';

/** What the display and the clock take of the screen's top. */
export const belowClock = 232;

export const timeKey = { name: '加时', icon: emoji('stacks add time', alarmClock, 48), method: 'onClickAddTime' };
export const undoKey = { name: '撤回', icon: 'undo', method: 'onClickRevoke' } as const;

/** Where the i-th of `count` holders stands, in rows from the top that are centred and as even as can be. */
export function inRows(i: number, count: number, rows: number, pitch: Point): Point {
  // Row r holds the indices from ends[r] up to, but not including, ends[r + 1]. Seven holders in
  // two rows give [0, 4, 7], so four stand above three; index 4 falls in row 1, whose middle is 5,
  // and gets x = −pitch.x. `i` must be below `count`.
  const ends = Array.from({ length: rows + 1 }, (_, row) => Math.ceil((row * count) / rows));
  const row = ends.findLastIndex((end) => end <= i);
  return { x: (i - (ends[row] + ends[row + 1] - 1) / 2) * pitch.x, y: ((rows - 1) / 2 - row) * pitch.y };
}

/** Shows the first move, as long as the player has made none. */
function firstMoveGuide(logic: TimedStacks<unknown>, [from, to]: StackMove): Node {
  // Stays true once set, as an undo may empty the queue again.
  let isOver = false;
  return tapGuide(() => {
    isOver ||= logic.stepQueue.length > 0;
    const chosen = logic.curSelectIndex;
    // If another holder than the first move's source is chosen, the hand points at that one.
    return isOver ? undefined : logic.holders[chosen < 0 ? from : chosen === from ? to : chosen];
  });
}

export const stackStage = (
  { seconds, solution }: StackLevel,
  number: number,
  wall: (width: number, height: number) => Picture,
  logic: TimedStacks<unknown>,
  pieces: Pieces,
): Node =>
  node('stage', {}, [
    backdrop(wall),
    pieces,
    node('clock', {}, [atEdge('top', 206), countDown(seconds)]),
    number === 1 && firstMoveGuide(logic, readMove(solution[0])),
    node('touch', { size: [2400, 3600] }),
    logic,
  ]);

/**
 * Needs a running stage, whose holders it looks up by the move's indices.
 */
export function stackWords(move: string): Solution {
  const { holders } = runningStage(TimedStacks<unknown>)!;
  return [...readMove(move).map((index) => tapOn(holders[index])), { wait: StacksRest }];
}
