import { expect, test } from 'vitest';
import { groundPicture } from './beyond';

/** Where the flowers of the meadow itself stand. */
const flowersOf = (height: number) => {
  const svg = groundPicture('meadow', 3)(750, height).svg();
  return [...svg.matchAll(/translate\(([\d. ]+)\)[^>]*><circle cx="0" cy="-7" r="6"/g)].map(([, place]) => place);
};

test('flowers stay in their places when the bars of a browser come and go', () => {
  expect(flowersOf(1624).length).toBeGreaterThan(3);
  expect(flowersOf(1334)).toEqual(flowersOf(1624));
});
