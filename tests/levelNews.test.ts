/*
 * Checks how two sets of levels are compared by number, and what is read from a file with merge
 * marks.
 */
import { expect, test } from 'vitest';
import { levelNews, levelsIn } from '../tools/levelNews';

test('whoever makes levels anew hears which are others now', () => {
  const before = { 1: { size: 3 }, 2: { size: 4 }, 3: { size: 5 } };
  expect(levelNews(before, structuredClone(before))).toEqual(['none of 3 levels changed']);
  // Level 4 equals the dropped 3 but counts as new.
  expect(levelNews(before, { 1: { size: 3 }, 2: { size: 6 }, 4: { size: 5 } })).toEqual([
    '1 of 3 levels changed: 2',
    'new: 4',
    'dropped: 3',
  ]);
});

test('levels that a merge has left unreadable count as none', () => {
  expect(levelsIn('{\n"1": {"size": 3}\n}\n')).toEqual({ 1: { size: 3 } });
  // Marks break the JSON; the answer is empty, not an error.
  expect(levelsIn('{\n<<<<<<< HEAD\n"1": {"size": 3}\n=======\n"1": {"size": 4}\n>>>>>>> other\n}\n')).toEqual({});
});
