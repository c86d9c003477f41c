/*
 * Turns a level layout and a list of moves into a trial, and plays worded moves to find the
 * touches that they stand for. playWords builds on trialOf but swaps in its own level factory, so
 * that it holds the very level being played and can aim at things where they are at that moment.
 */
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import type { Node } from '../../../../engine';
import { type Trial, tryLevel } from '../../../../kits/makers/trial';
import type { Move, Solution } from '../../../../kits/replay/solution';
import { aimAt } from '../../common/ropes/aim';
import { cutRopeLevel } from '../level';
import { AnimalNodeLogic3 } from '../roped/AnimalNodeLogic3';
import type { CutRopeLevel } from '../things';

export const trialOf = (board: CutRopeLevel, solution: Solution): Trial => ({
  kind: GameTypeDef.CutRopeRescue,
  folder: 'cutRopeRescue',
  level: () => cutRopeLevel(board, 1),
  solution,
  seconds: 6,
});

/**
 * Plays moves in words ("cut 2", "slash 0", "tap 1"), each aimed at where its rope or piece is just then. Answers the
 * touches that they became, and the least room that a cut had.
 */
export function playWords(board: CutRopeLevel, moves: Solution) {
  let level: Node;
  // Only a tighter cut lowers this, so the answer never exceeds 50 and stays 50 when nothing is
  // cut by word.
  let room = 50;
  const touches: Move[] = [];
  const touchOf = (what: string, index: number): Move => {
    if (what === 'cut') {
      const aim = aimAt(level, index);
      room = Math.min(room, aim.room);
      return aim.move;
    }
    const { node } = level.all(AnimalNodeLogic3)[index];
    // A piece at (100, 50) gets a slash from (30, 8) to (170, 8).
    const [x, y] = [Math.round(node.x), Math.round(node.y)];
    if (what === 'tap') return { tap: [x, y], times: 2 };
    return {
      drag: [
        [x - 70, y - 42],
        [x + 70, y - 42],
      ],
      for: 0.1,
    };
  };
  const { win } = tryLevel({
    ...trialOf(board, moves),
    level: () => (level = cutRopeLevel(board, 1)),
    words: (move) => {
      const [what, index] = move.split(' ');
      touches.push(touchOf(what, Number(index)));
      return touches.slice(-1);
    },
  });
  // Touches were noted in playing order, so each worded move takes the next one; moves that were
  // touches already pass unchanged.
  return { win, room, solution: moves.map((move) => (typeof move === 'string' ? touches.shift()! : move)) };
}
