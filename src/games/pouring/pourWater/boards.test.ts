/*
 * Replays each stored solution with the rules of the stack-sort kit, without any nodes, so a stage
 * that can't be won as written fails here. It also compares the tones of the colours in a stage.
 */
import { expect, test } from 'vitest';
import { PWColorConfig } from '../../../kits/pouring/colors';
import { colorSortRules, toStack } from '../../../kits/pouring/cups';
import { afterMove, movable, readMove, type Stacks } from '../../../kits/stackSort/model';
import type { PourWaterLevel } from './boards';
import levels from './levels.json';

const boards = Object.entries(levels as Record<string, PourWaterLevel>);

// Order counts as well: the keys must run from 1 to 20 without a gap.
test('there are 20 stages', () =>
  expect(boards.map(([number]) => Number(number))).toEqual([...Array(21).keys()].slice(1)));

test.each(boards)('stage %s is won by its solution and shows no two colours alike', (_, { cups, solution }) => {
  let stacks: Stacks = cups.map(toStack);
  for (const word of solution) {
    const move = readMove(word);
    const count = movable(colorSortRules, stacks, move);
    // A pour that moves nothing fails at once, at the word that is wrong.
    expect(count).toBeGreaterThan(0);
    stacks = afterMove(stacks, move, count);
  }
  expect(colorSortRules.isWon(stacks)).toBe(true);
  // Drops the zeros, which stand for empty slots and have no tone to compare.
  const ids = new Set(cups.flat().filter(Boolean));
  expect(new Set([...ids].map((id) => PWColorConfig[id].tone)).size).toBe(ids.size);
});
