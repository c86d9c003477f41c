/*
 * Plays tiny one-row levels through tryLevel and compares the outcome: true for a win, false for a
 * loss, undefined while neither has been reached. The table feeds in words for swipes, which
 * swipeWord turns into touches; the last test sends a raw stroke instead.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Direction } from '../../../kits/grids/cells';
import { tryLevel } from '../../../kits/makers/trial';
import { touchWords } from '../common/table/Table';
import { reasonableDemolitionLevel } from './level';
import { swipeWord } from './things';

test.each<[string, string, number, string, boolean | undefined]>([
  ['the last step may clear the last house', '011', 2, 'right right', true],
  ['a swipe at the border costs a step', '011', 2, 'up right', false],
  ['and takes a storey from under the car', '02', 2, 'right up', true],
  ['so does one at a missing cell', '02.1', 9, 'right right right right', undefined],
  ['a tower is climbed from a lower house', '023', 5, 'right right up up left', true],
  ['stuck once is a warning', '013', 9, 'right', undefined],
  ['stuck twice is the end', '013', 9, 'right right', false],
])('%s', (_, row, steps, swipes, win) => {
  const way = swipes.split(' ') as Direction[];
  // The swipes also serve as the level's own way, even in the cases where they lose.
  const level = () => reasonableDemolitionLevel({ rows: [row], start: [0, 0], steps, way }, 1);
  const trial = { kind: GameTypeDef.ReasonableDemolition, folder: 'reasonableDemolition', level, seconds: 1 };
  expect(tryLevel({ ...trial, words: touchWords(0.25), solution: way.map(swipeWord) }).win).toBe(win);
});

test('a stroke that goes on while the car moves is still one move', () => {
  const level = () => reasonableDemolitionLevel({ rows: ['011'], start: [0, 0], steps: 2, way: ['right'] }, 1);
  const trial = { kind: GameTypeDef.ReasonableDemolition, folder: 'reasonableDemolition', level, seconds: 1 };
  // The stroke runs 400 to the right in one go. The board and step count are those of the first
  // case, where two moves right win, so an undecided result shows that a second move was not
  // taken.
  const stroke = { drag: [[-100, 0] as const, [300, 0] as const], for: 1 };
  expect(tryLevel({ ...trial, solution: [stroke] }).win).toBe(undefined);
});
