/*
 * Plays short drag sequences on one small board and checks the two line results, the win and the
 * messages a player gets. Moves are written as "tile>cell"; `calmly` puts a pause before each
 * group and `quickly` turns a group into timed drags, so a space means waiting and "!" means
 * hurrying. The trials run through `tryLevel`, and the tests then read what is left on the level
 * or the level root.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { type NumLinesLevel, numLinesLevel, words } from './level';
import { NumLinesGameLogic } from './NumLinesGameLogic';

/**
 * Solved by (2 + 3) x 4 = 20 on cells 1 and 2, and by 1 ÷ 49 x 49 on cells 5 and 6. In floating
 * point the second sum gives 0.9999999999999999, so a strict comparison with 1 would fail.
 */
const board: NumLinesLevel = {
  scene: 'school',
  size: [3, 4],
  lines: [
    { start: 2, target: 20, cells: [0, 1, 2, 3] },
    { start: 1, target: 1, cells: [4, 5, 6, 7] },
  ],
  tiles: ['+3', 'x4', '÷49', 'x49'],
  answer: [[0, 1]],
};
const calmly = (moves: string): Solution => moves.split(' ').flatMap((move) => [{ wait: 0.7 }, move]);
/** Moves joined by "!" follow each other within a moment. */
const quickly = (moves: string): Solution =>
  (moves.split('!').flatMap(words) as { drag: Spot[] }[]).map(({ drag }, i) => ({
    drag: [drag[0], drag.at(-1)!],
    at: 0.15 * i,
    for: 0.04,
  }));

test.each<[string, Solution, results: string, win: boolean | undefined]>([
  ['from left to right, and a fraction made whole again', calmly('0>1 1>2 2>5 3>6'), '20 1', true],
  ['the other order', calmly('0>2 1>1'), '11 1', undefined],
  ['a swap between lines changes both', calmly('0>1 1>5 0>5'), '8 4', undefined],
  ['a tile leaves its line', calmly('0>1 1>2 0>9'), '8 1', undefined],
  ['a house sends a tile back', calmly('0>1 0>3 1>2'), '20 1', undefined],
  ['a tile is dropped where it was', calmly('0>1 0>1'), '5 1', undefined],
  ['no touch counts while a line is computed', calmly('0>1!1>2'), '5 1', undefined],
  ['no win by a line that has just been spoilt', calmly('2>5 3>6 0>2 1>1 0>1!2>9'), '20 49', undefined],
])('%s', (_name, solution, results, win) => {
  // Kept so that the end labels can be read once the trial is over.
  let made!: Node;
  const level = () => (made = numLinesLevel(board));
  const trial = { kind: GameTypeDef.NumLines, folder: 'numLines', level, solution, words: quickly, seconds: 1.5 };
  expect(tryLevel(trial).win).toBe(win);
  expect(
    made
      .get(NumLinesGameLogic)!
      .lines.map(({ endLabel }) => endLabel.text)
      .join(' '),
  ).toBe(results);
});

test.each([
  ['0>1!1>2', true],
  ['0>1 1>2', false],
])('whoever drags "%s" is told to wait: %s', (moves, told) => {
  // Only spaces split here, so "0>1!1>2" stays one group, whose second drag starts 0.15 seconds
  // after the first.
  const solution = calmly(moves);
  const level = () => numLinesLevel(board);
  tryLevel({ kind: GameTypeDef.NumLines, folder: 'numLines', level, solution, words: quickly, seconds: 0.1 });
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

test('whoever taps a free place on a road is told to drag a tile there', () => {
  const level = () => numLinesLevel(board);
  // The move text is ignored: the single word "tap" yields one tap on cell 5, which holds no tile.
  const words = () => [tapOn(runningStage(NumLinesGameLogic)!.cells[5].node)];
  const solution = calmly('tap');
  tryLevel({ kind: GameTypeDef.NumLines, folder: 'numLines', level, solution, words, seconds: 0.6 });
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe('拖过来');
});
