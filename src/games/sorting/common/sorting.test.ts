/*
 * Tests the sorting games in two ways: model functions are asked directly about small boards,
 * while levels and guests are built as real nodes and then played or resized. Played cases go
 * through sortOranges, which builds a level, runs a solution on it and returns the outcome
 * together with the same root, so that a test can look into its nodes afterwards.
 */
import { expect, test } from 'vitest';
import { tone } from '../../../art/drawing/palette';
import { pig } from '../../../art/figures/cast';
import { ball } from '../../../art/things/signs';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { place } from '../../../kits/screen/layers';
import type { FinishedStackLogic } from '../../../kits/stackSort/FinishedStackLogic';
import { chainPuzzle, isStuck, writeChainMove } from './chains/model';
import { BHSOGameObject } from './oranges/BHSOGameObject';
import { orangeLevel, orangeWords } from './oranges/level';
import { isSettled, sideTotals } from './oranges/model';
import { readStacks } from './stacks/board';
import { customers } from './stacks/customers';

test('a chain hangs on its first kind or under its own bare sign, whatever it carries', () => {
  // Position 0 in a column is its sign. So 0.1>1 takes the 2 of '1231', with the 31 it carries, to
  // the bare sign 2, and 2.1>0 takes the 13 of '313' to the column that ends in 1.
  const moves = [...chainPuzzle.next(readStacks(['1231', '2', '313']))].map(([move]) => writeChainMove(move));
  expect(moves).toEqual(['0.1>1', '0.2>2', '2.1>0']);
});

// Having a move left is not enough to count as not stuck: in the third row the 11 could change to
// the other sign 1, which helps neither the 33 nor the 44. In the second row, moving the 1 of '41'
// bares a sign 4 for the 44.
test.each<[string, string[], boolean]>([
  ['wrong signs keep their chains', ['122', '211'], true],
  ['two signs of one kind swap what hangs right', ['144', '1', '41', '422'], false],
  ['and nothing else moves any more', ['111', '1', '433', '344'], true],
  ['all is sorted', ['111', '1', '22'], false],
])('stuck or not: %s', (_, columns, stuck) => expect(isStuck(readStacks(columns))).toBe(stuck));

test('corners count twice, the middle never, and only later sides may be empty', () => {
  // The 1 in cell 0 enters two totals, the 2 in cell 7 one, and the 9 in cell 4 none.
  expect(sideTotals([1, 0, 0, 0, 9, 0, 0, 2, 0])).toEqual([1, 2, 1, 0]);
  expect([isSettled([5, 5, 5, 0], 5), isSettled([5, 0, 5, 5], 5)]).toEqual([true, false]);
});

const outOf = (from: Spot, to: Spot): Move => ({ drag: [from, to], for: 0.4 });

function sortOranges(inHeap: number, solution: Solution, seconds?: number) {
  // Cells 5 and 7 start full, so cells 1 and 3 lack one orange each and a heap of 2 is just
  // enough.
  const board = {
    idea: '',
    need: 1,
    slots: [1, 1, 1, 1, 0, 1, 1, 1, 1],
    oranges: [0, 0, 0, 0, inHeap, 1, 0, 1, 0],
    time: 5,
    solution: ['4>1'],
  };
  const theme = {
    name: 'test',
    piece: ball(0),
    box: tone.sun,
    floor: '#FFFFFF',
    table: tone.sky,
    place: place('test'),
    guests: [pig],
  };
  const root = orangeLevel(board, theme, 0);
  const game = { kind: GameTypeDef.IntellectOrange, folder: 'intellectOrange', words: orangeWords };
  return { root, ...tryLevel({ ...game, level: () => root, solution, seconds }) };
}

test.each<[string, Solution, boolean]>([
  ['the last orange wins', ['4>1', '4>3'], true],
  ['a full box refuses, and the orange can go on', ['4>5', '4>1', '4>3'], true],
  ['an orange in the middle loses on time', ['4>1'], false],
  [
    'a finger finds the next one where it took the first',
    [outOf([38, -36], [0, 202]), outOf([38, -36], [-194, -42])],
    true,
  ],
  ['a tap that rolls over the rim puts it nowhere', ['4>1', outOf([-92, -42], [-100, -42])], false],
  ['it takes an orange from beside it, too', [outOf([254, 50], [0, 202]), '4>5', '4>3'], true],
])('%s', (_, solution, win) => expect(sortOranges(2, solution).win).toBe(win));

test('an orange that goes back to a large heap is as small as the others', () => {
  const { root } = sortOranges(7, [outOf([0, -42], [0, -600]), { wait: 0.5 }], 0.1);
  const scales = root.all(BHSOGameObject).map(({ node: orange }) => orange.children[0].scale);
  expect(new Set(scales.slice(0, 7)).size).toBe(1);
});

test('no guest stands under the tip key, however the window changes', () => {
  stage.reset();
  const order = { picture: ball(1), foot: 0, pitch: 80, count: 4 };
  const row = customers({} as FinishedStackLogic, [1, 2, 3, 4, 5, 6, 7], [pig], order, ball, true);
  stage.root.add(row);
  const last = row.children.at(-1)!;
  // At height 1623 the seven guests stand 90 apart, the last at x 270, and pass by height alone:
  // about -675.3 against -675.5. At 1540 and 1334 they stand about 64.3 apart, and the last one's
  // edge at about 215.5 stays below 230.
  const isClear = [1623, 1540, 1334].map((height) => {
    stage.resize(750, height);
    return last.x + 38 * last.scale < 230 || last.y - 16 * last.scale > 136 - height / 2;
  });
  expect(isClear).toEqual([true, true, true]);
});
