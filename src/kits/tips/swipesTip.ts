/*
 * Puts a strip of arrows, one for each swipe, over a smaller picture of the level. The same
 * directions become gestures on a `TipSteps`, in the same order but without marks of their own.
 * The strip takes its height first, and the picture gets what is left.
 */
import { tone, white } from '../../art/drawing/palette';
import { assign, component, type Node, node } from '../../engine';
import type { Spot } from '../../engine/geometry';
import { type Direction, steps } from '../grids/cells';
import { fill } from './solutionMarks';
import { stillOf } from './stillOf';
import { TipSteps } from './TipSteps';
import { asWay, framed, size } from './tipPicture';

const pitch = 46;
/** In a line of the strip, which is hardly wider than the picture. */
const most = 8;
/** A swipe goes so far, from the middle. */
const reach = 120;
const { base, lip } = tone.sky;

function swipe(direction: Direction, x: number, y: number): Node {
  // Cells count their rows downwards while y grows upwards, hence the minus: down 1 and right 0
  // give -90 degrees.
  const { x: down, y: right } = steps[direction];
  const sign = node('swipe', { x, y, angle: (Math.atan2(-down, right) * 180) / Math.PI });
  fill(sign, lip, (pen) => pen.circle(0, 0, 20));
  fill(sign, white, (pen) =>
    pen.polygon(
      [
        [-14, 5],
        [-14, -5],
        [0, -5],
        [0, -14],
        [16, 0],
        [0, 14],
        [0, 5],
      ].map(([px, py]) => ({ x: px, y: py })),
    ),
  );
  return sign;
}

/** The level as it stands, and above it the swipes that solve it, to be read like a text. */
export function swipesTip(level: Node, swipes: readonly Direction[]): Node {
  // Lines are evened out: 9 swipes make 2 lines of 5 and 4, not of 8 and 1.
  const lines = Math.ceil(swipes.length / most);
  const longest = Math.ceil(swipes.length / lines);
  const [width, height] = [longest * pitch + 22, lines * pitch + 18];
  const gestures = swipes.map((direction) => {
    const { x: down, y: right } = steps[direction];
    const end: Spot = [reach * right, -reach * down];
    return { ways: [[[0, 0], end] as const], taps: 0 };
  });
  const strip = node('swipes', { y: size.height - 4 - height / 2 });
  fill(strip, base, (pen) => pen.rect(-width / 2 - 4, -height / 2 - 4, width + 8, height + 8, 34));
  fill(strip, white, (pen) => pen.rect(-width / 2, -height / 2, width, height, 30));
  for (const [i, direction] of swipes.entries()) {
    const [column, line] = [i % longest, Math.floor(i / longest)];
    strip.add(swipe(direction, (column - (longest - 1) / 2) * pitch, ((lines - 1) / 2 - line) * pitch));
  }
  const tip = asWay(framed(level, stillOf(level), node('asked', {}, [component(TipSteps, { gestures })])));
  // With 2 lines the strip is 110 high, which leaves 610 of 736. The frame is centred at 305, so
  // its lower edge stays at 0.
  const left = size.height - height - 16;
  assign(tip.child('frame')!, { y: left / 2, scale: left / size.height });
  tip.add(strip);
  return tip;
}
