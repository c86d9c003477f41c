/*
 * Holds the measured font against the characters the game uses, and pins three advances, so that a
 * change of font for digits or Latin letters shows.
 */
import { expect, test } from 'vitest';
import { charactersInUse, fontAdvances } from '../tools/font.ts';

test('the font has every character that the game shows', async () => {
  const known = await fontAdvances();
  expect([...charactersInUse()].filter((character) => !known.has(character))).toEqual([]);
});

test('digits and Latin letters are measured in their own font', async () => {
  const known = await fontAdvances();
  expect(['0', 'P', '×'].map((character) => known.get(character))).toEqual([580, 599, 464]);
});
