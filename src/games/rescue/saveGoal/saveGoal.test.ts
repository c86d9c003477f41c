/*
 * Plays drawings on the stored board 81001 and compares the result: true for a win, false for a
 * loss, undefined when no play came about. The last test looks at the drawn points instead.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { stroke } from '../common/shield/strokes';
import { type SaveGoalLevel, saveGoalLevel } from './level';
import levels from './levels.json';
import { SGDrawLine } from './SGDrawLine';

const board = (levels as Record<number, SaveGoalLevel>)[81001];
const play = (solution: Solution, seconds = 9) =>
  tryLevel({ kind: GameTypeDef.SaveGoal, folder: 'saveGoal', level: () => saveGoalLevel(board), solution, seconds });

test.each<[string, Solution, boolean | undefined]>([
  ['a wall before the goal falls into the gorge', stroke(90, -60, 90, -330), false],
  ['a bridge to the bar', board.otherSolution!, true],
  ['a tap starts nothing', [{ tap: [0, 0] }], undefined],
  ['a touch that begins in the cliff draws nothing', stroke(-250, -100, 100, -100), undefined],
])('%s', (_name, solution, win) => expect(play(solution).win).toBe(win));

test('the line waits at an obstacle until the way to the finger is clear', () => {
  // The finger passes into the cliff, whose edge is at x = -170, goes down inside it and comes out
  // again at y = -300.
  play(stroke(0, -100, -300, -100, -300, -300, 0, -300), 0.1);
  const { points } = stage.root.first(SGDrawLine)!;
  // One unit of slack past the edge.
  expect(Math.min(...points.map(({ x }) => x))).toBeGreaterThan(-171);
  expect(points.at(-1)!.y).toBeCloseTo(-300);
});
