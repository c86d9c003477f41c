/*
 * Checks that mainColour picks the colour covering most of an edge, using rows of RGBA pixels
 * built from runs of one colour.
 */
import { expect, test } from 'vitest';
import { mainColour } from './edges';

const row = (...places: [count: number, colour: number[]][]) =>
  Uint8Array.from(places.flatMap(([count, colour]) => Array.from({ length: count }, () => [...colour, 255]).flat(2)));
const [red, white, green] = [
  [249, 76, 110],
  [255, 255, 255],
  [108, 197, 106],
];

// Equal shares go to the darker colour, so red wins the awning. Likeness counts too: the lighter
// sky differs by 16, under 40.
test.each([
  ['a lawn with flowers', row([150, green], [20, white], [150, green], [55, red]), green],
  ['an awning in two colours', row([94, red], [94, white], [94, red], [94, white]), red],
  ['a sky with clouds', row([240, [255, 158, 158]], [35, [255, 195, 195]], [100, [255, 232, 232]]), [255, 158, 158]],
  ['a sky that grows a little lighter', row([200, [80, 180, 240]], [175, [96, 190, 244]]), [80, 180, 240]],
])('what an edge shows goes on in one colour: %s', (_, pixels, colour) => {
  expect(mainColour(pixels)).toBe(`rgb(${colour})`);
});
