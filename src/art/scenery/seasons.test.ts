/*
 * Looks for each colour of grounds.meadow in the SVG of three meadow pictures; one that is missing
 * could not be replaced by recoloured(), which works by text.
 */
import { expect, test } from 'vitest';
import { pond } from '../things/nature';
import { groundPicture } from './beyond';
import { grounds } from './seasons';
import { world } from './worlds';

test('the meadow is painted in all the colours that other seasons replace', () => {
  const painted = [groundPicture('meadow', 1)(750, 1624), world('meadow', 750, 1624, 1), pond()];
  const svg = painted.map((picture) => picture.svg()).join();
  expect(Object.entries(grounds.meadow).filter(([, colour]) => !svg.includes(colour))).toEqual([]);
});
