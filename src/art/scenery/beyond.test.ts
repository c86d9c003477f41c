/*
 * Reads the painted SVG as text to check that a ground keeps its flowers in place at another
 * screen height, and that a land passed as an object is painted in its own colours.
 */
import { expect, test } from 'vitest';
import { groundPicture, landOf } from './beyond';

/** Where the flowers of the meadow itself stand. */
const flowersOf = (height: number) => {
  const svg = groundPicture('meadow', 3)(750, height).svg();
  return [...svg.matchAll(/translate\(([\d. ]+)\)[^>]*><circle cx="0" cy="-7" r="6"/g)].map(([, place]) => place);
};

test('flowers stay in their places when the bars of a browser come and go', () => {
  // Were the pattern above to match nothing, the comparison below would hold for two empty lists;
  // this count rules that out.
  expect(flowersOf(1624).length).toBeGreaterThan(3);
  expect(flowersOf(1334)).toEqual(flowersOf(1624));
});

test('a game may bring a country of its own, which the others need not know', () => {
  const { ground, ...rest } = landOf('beach');
  const moor = { ...rest, name: 'moor', ground: { ...ground, top: '#C0FFEE' }, sky: ['#BADA55', '#BADA55'] } as const;
  const picture = groundPicture(moor, 1)(750, 1624);
  expect(picture.name).toContain('moor');
  expect(['#C0FFEE', '#BADA55'].filter((colour) => !picture.svg().includes(colour))).toEqual([]);
});
