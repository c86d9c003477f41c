/*
 * Draws the ground under the players as SVG markup, centred on 0, 0 with y down. floorPicture
 * picks the painter by the story's place and leaves the drawing empty for a place that has none.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import type { WorldName } from '../../../art/scenery/worlds';
import { pawMarkup } from '../../../art/things/nature';

/**
 * Five petals 72 degrees apart; the middle is drawn last to cover their inner ends.
 */
const flower = (x: number, y: number, petals: string) =>
  [0, 72, 144, 216, 288].map((turn) => at(x, y, disc(0, -11, 8, petals), 1, turn)).join('') +
  disc(x, y, 7, tone.sun.base);

/** Checks that get narrower towards the far edge. */
function blanket(): string {
  const [columns, rows] = [9, 6];
  const corner = (i: number, j: number): [number, number] => {
    const share = j / rows;
    // Row 0 is the far edge, 630 wide at y -215; the near edge is 740 wide at y 205. The exponent
    // makes near rows deeper: the first is about 49 high, the last about 83.
    return [(i / columns - 0.5) * (630 + 110 * share), -215 + 420 * share ** 1.2];
  };
  const quad = (i: number, j: number, wide = 1, high = 1) =>
    polygon([corner(i, j), corner(i + wide, j), corner(i + wide, j + high), corner(i, j + high)]);
  const checks = Array.from({ length: columns * rows }, (_, n) => {
    const [i, j] = [n % columns, Math.floor(n / columns)];
    // The sum is 0, 1 or 2: white where column and row are both even, the deepest step where both
    // are odd, as in woven gingham.
    return area(quad(i, j), [white, '#FFC3CE', tone.berry.hi][(i % 2) + (j % 2)]);
  });
  const whole = quad(0, 0, columns, rows);
  return [area(whole, ink, `transform="translate(0 12)" ${faded(0.14)}`), ...checks, line(whole, white, 10)].join('');
}

function lawn(): string {
  const petals = [white, tone.sun.hi, tone.pink.hi];
  // Odd flowers line the far edge and even ones the near edge, 60 apart from x -330 to 330.
  const border = Array.from({ length: 12 }, (_, i) => flower(60 * i - 330, i % 2 ? -196 : 190, petals[i % 3]));
  return [
    rect(-372, -222, 744, 444, 70, tone.grey.base),
    rect(-372, -226, 744, 436, 70, white),
    rect(-354, -210, 708, 404, 56, '#8FDB7F'),
    [-230, -20, 220].map((x, i) => oval(x, 70 - 90 * (i % 2), 110, 40, '#B7EE9F', faded(0.7))).join(''),
    ...border,
  ].join('');
}

const rug = () =>
  [
    rect(-368, -206, 736, 430, 200, ink, faded(0.14)),
    rect(-368, -218, 736, 430, 200, tone.teal.base),
    rect(-340, -196, 680, 386, 180, '#E4FBF5'),
    rect(-318, -178, 636, 350, 164, tone.teal.hi),
    [-190, 0, 190]
      .map((x, i) => {
        // The paws turn by -12, 0 and 12 degrees, and the middle one lies further back.
        return at(x, i % 2 ? -40 : 30, pawMarkup(white), 1.4, 12 * (i - 1));
      })
      .join(''),
  ].join('');

const floors: Partial<Record<WorldName, () => string>> = { park: blanket, street: lawn, room: rug };

/** What lies on the ground in front of the players. */
export const floorPicture = (place: WorldName) =>
  drawing(`burnBrainProblem floor ${place}`, [-375, -230, 750, 460], () => floors[place]?.() ?? '');
