/*
 * Draws the dry ground under the water levels: a base with a lighter top edge, scattered cracks
 * and pebbles, and two plants where there is room. The variant picks both the soil and the plants,
 * and `thirstyLand` wraps it into the range of `plants` before drawing.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import leaves from '~icons/fluent-emoji-flat/fallen-leaf?raw';
import rice from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import wilted from '~icons/fluent-emoji-flat/wilted-flower?raw';
import { at, chance, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { grounds, pebble } from '../../../../art/things/ground';
import { pictureNode } from '../../../../engine';
import { groundY } from './tub';

/**
 * One row for each look. Since the variant is wrapped by the length of this list, 4 gives 4 % 3 =
 * 1, the wilted flower and the rice. It must not be negative, as -1 % 3 stays -1 and finds no row.
 */
const plants = [
  [cactus, shell],
  [wilted, rice],
  [rice, leaves],
];

const picture = (variant: number, isFree: boolean) =>
  drawing(`rescue thirsty land ${variant} ${isFree}`, [-520, 0, 1040, 480], () => {
    const look = variant ? grounds.soil : grounds.sand;
    const random = chance(variant);
    const marks = Array.from({ length: 28 }, (_, i) => {
      // Four rows of seven, shifted at random so that the grid does not show. Mark 9 is in column
      // 2 of row 1 and starts from (-200, 156).
      const [x, y] = [150 * (i % 7) - 500 + 80 * random(), 56 + 100 * Math.floor(i / 7) + 40 * random()];
      const crack = line('M-34 0l20 8 16-12 30 10M2-4l4-18M-14 8l-4 18', look.lip, 4, faded(0.45));
      // With seven marks to a row, odd and even swap places from row to row, so pebbles and cracks
      // alternate both ways.
      return i % 2 ? pebble(x, y, 10 + 8 * random(), look) : at(x, y, crack, 1, 60 * random() - 30);
    });
    const [first, second] = plants[variant];
    return [
      rect(-520, 0, 1040, 480, 0, look.base),
      rect(-520, 0, 1040, 16, 0, look.hi),
      ...marks,
      ...(isFree ? [placed(first, -168, 122, 104), placed(second, 168, 130, 80)] : []),
    ].join('');
  });

/** Cracked earth in one of three looks, with plants where keys leave room for them. Spilt water vanishes behind it. */
export const thirstyLand = (variant: number, isFree = true) =>
  pictureNode('land', picture(variant % plants.length, isFree), { y: groundY + 6, anchor: [0.5, 1] });
