import { expect, test } from 'vitest';
import { charactersInUse, fontAdvances } from '../tools/font.ts';

test('the font has every character that the game shows', async () => {
  const known = await fontAdvances();
  expect([...charactersInUse()].filter((character) => !known.has(character))).toEqual([]);
});
