/*
 * Builds the pictures for orders as vector markup: a card for each level, a count label, a
 * coloured key and single digits. The card and the labels go through `drawing`, with a box that
 * sets their size and a name that carries the level or number; the key comes ready from `key`. No
 * state is kept between calls.
 */
import { cutLetter, letter } from '../../art/drawing/letters';
import { ink, type ToneName, tint, tone } from '../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, num, rays, rect, star } from '../../art/drawing/shapes';
import { key } from '../../art/panels/keys';
import type { Picture } from '../../engine';

export const cardSize = { width: 610, height: 168 } as const;

const grounds = [
  { floor: tint.mint, light: tone.leaf.hi },
  { floor: tint.sky, light: tone.sky.hi },
  { floor: tint.sun, light: tone.sun.base },
] as const;

/** The card of an order: the higher its level, the more stars. */
export const orderCard = (level: number): Picture =>
  drawing(`order card ${level}`, [0, 0, cardSize.width, cardSize.height], () => {
    const { width, height } = cardSize;
    // The level is an index from 0 to 2; beyond that there is no entry and the destructuring
    // throws.
    const { floor, light } = grounds[level];
    // Level 2 gives three stars, at the heights 36, 66 and 96.
    const stars = Array.from({ length: level + 1 }, (_, i) =>
      at(36, 36 + 30 * i, area(star(5, 13, 6), tone.sun.base, `stroke="${tone.sun.lip}" stroke-width="3"`)),
    );
    // Later shapes cover earlier ones: the white face is 10 shorter than the lip below it, so a
    // strip of lip shows at the bottom.
    return [
      rect(0, 8, width, height, 34, ink, faded(0.16)),
      rect(0, 0, width, height, 34, tone.paper.lip),
      rect(0, 0, width, height - 10, 34, '#FFFFFF'),
      clipped(
        'floor',
        rect(12, 12, 222, height - 34, 24, '#FFFFFF'),
        rect(0, 0, 240, height, 0, floor) +
          at(123, height / 2 - 5, area(rays(12, 200, 7), light), 1, 0, faded(0.35)) +
          disc(123, height / 2 - 5, 58, '#FFFFFF', faded(0.4)),
      ),
      ...stars,
    ].join('');
  });

/** "×18", as wide as it needs. */
export const bagCount = (count: number): Picture => {
  // "×18" has three characters, so the box is 108 wide and the text is placed at 54, its middle.
  const text = `×${count}`;
  return drawing(`bag count ${count}`, [0, 0, 36 * text.length, 80], () =>
    letter(text, 18 * text.length, 38, 72, tone.orange.lip, 0.05),
  );
};

export const orderKey = (isVideo: boolean, state: 'up' | 'down' = 'up'): Picture => {
  const colour: ToneName = isVideo ? 'grape' : 'sun';
  return key(170, 104, colour, state);
};

/** A digit of the final count. */
export const digit = (n: number): Picture =>
  drawing(`count digit ${n}`, [0, 0, num(96), 150], () => cutLetter(String(n), 48, 72, 150, tone.orange.deep));
