/*
 * Draws a cart with its piglets as one figure and gives it its motions. The cart is drawn once
 * pointing right and turned to the side it goes in from, while the piglets are separate parts that
 * stay upright, so that motions can move them without the cart. In the direction taken from the
 * pen y counts downwards, in the places of the parts upwards, hence the changes of sign.
 */
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { assemble, drawn, joint, type Piece } from '../../../art/figures/build/parts';
import { arc, wave } from '../../../art/figures/moves';
import type { FigureData, Motion } from '../../../engine';
import { inward, type Side } from './pen';

/** By length, so that it is seen before it is counted. */
const colours: readonly ToneName[] = ['sun', 'sky', 'leaf', 'grape'];
const skin = { base: '#FF9AA8', lip: '#E06C86' };

/** From above, pointing right, for cells of 100. */
function cartMarkup(cells: number): string {
  const { hi, base, lip, deep } = tone[colours[cells - 1]];
  // The outline gets a stroke of 12, which adds 6 all round, so the hull is drawn 6 further in.
  // For two cells back is -97 and front 99, and the path runs from -91 to 93.
  const [back, front] = [3 - 50 * cells, 50 * cells - 1];
  const hull = (inset: number) =>
    `M${back + inset + 6} ${inset - 37}H${front - 34}L${front - inset - 6} 0L${front - 34} ${37 - inset}H${back + inset + 6}z`;
  const rounded = (d: string, fill: string) => area(d, fill) + line(d, fill, 12);
  // They reach from 37 to 49 off the middle line and the hull to 43, so they must come first to
  // peep out from under it.
  const wheels = [back + 10, front - 62].flatMap((x) => [-49, 37].map((y) => rect(x, y, 26, 12, 6, ink)));
  return [
    ...wheels,
    rounded(hull(0), lip),
    rounded(hull(4), base),
    rect(back + 10, -31, front - back - 42, 62, 14, deep, faded(0.45)),
    line(`M${back + 16} -36H${front - 44}`, hi, 4),
    line(`M${front - 25} -13L${front - 13} 0L${front - 25} 13`, white, 7),
  ].join('');
}

/** It sits upright, whichever way its cart goes. */
const pigletMarkup = () =>
  [
    oval(0, 21, 25, 16, skin.lip),
    oval(0, 18, 24, 15, skin.base),
    oval(-14, 32, 8, 6, skin.lip),
    oval(14, 32, 8, 6, skin.lip),
    placed(pigFace, 0, -8, 76),
  ].join('');

function motionsOf(seats: readonly string[], size: number, side: Side): Record<string, Motion> {
  const { x, y } = inward[side];
  const each = (
    seconds: number,
    pose: (t: number, late: number) => { angle?: number; x?: number; y?: number },
  ): Motion => ({
    seconds,
    // Changes are added to the pose that the part already has. Shifts are in parts of a cell, and
    // each seat lags 0.2 behind the one before.
    pose(t, part) {
      for (const [i, seat] of seats.entries()) {
        const change = pose(t, 0.2 * i);
        part(seat).angle += change.angle ?? 0;
        part(seat).x += size * (change.x ?? 0);
        part(seat).y += size * (change.y ?? 0);
      }
    },
  });
  return {
    daiji: each(1.8, (t, late) => ({ angle: 5 * wave(t, late) })),
    // The cart stops, and who sits in it does not at once.
    zhuang: each(0.35, (t) => {
      // Starts at 0.18 of a cell forwards, swings to and fro, and is 0 when t reaches 1, so the
      // piglets end on their seats.
      const lurch = 0.18 * (1 - t) * Math.cos(9 * t);
      return { x: x * lurch, y: 0.1 * arc(t, 0, 0.7) - y * lurch };
    }),
    shengli: each(0.6, (t, late) => ({ angle: 10 * wave(t, late), y: 0.16 * arc(t, 0, 0.7) })),
    shibai: each(0.3, (t, late) => ({ angle: 14 * wave(t, late) })),
  };
}

/** A cart with a piglet for each cell, as it is seen when it goes in from that side; its middle is at (0, 0). */
export function cartFigure(cells: number, size: number, side: Side): FigureData {
  const { x, y } = inward[side];
  const scale = size / 100;
  const [width, height] = x ? [cells * size, size] : [size, cells * size];
  const name = `pigGoHome cart ${cells} ${size} ${side}`;
  const angle = (Math.atan2(y, x) * 180) / Math.PI;
  const box = [-width / 2 - 8, -height / 2 - 12, width + 16, height + 20] as const;
  const cart = drawn('cart', name, box, [0, 0], () => {
    const shadow = rect(6 - width / 2, 14 - height / 2, width - 12, height - 12, 0.4 * size, ink, faded(0.16));
    return shadow + at(0, 0, cartMarkup(cells), scale, angle);
  });
  // They sit a little to the back, clear of the arrow; lower ones cover upper ones.
  const piglets = Array.from({ length: cells }, (_, i): Piece => {
    // Two cells of 100 give -44 and 44. Going right, the piglets sit at x -55 and 33; going down,
    // at y 57 and -31, the upper one first in either vertical direction.
    const along = (i - (cells - 1) / 2) * 0.88 * size;
    const [px, py] = x ? [along - 0.11 * x * size, 0.05 * size] : [0, 0.13 * y * size - along];
    const piece = drawn(`piglet${i}`, `pigGoHome piglet ${size}`, [-size / 2, -size / 2, size, size], [0, 0], () =>
      at(0, 0, pigletMarkup(), scale),
    );
    return { ...piece, left: px - size / 2, bottom: py - size / 2, at: [px, py - 0.25 * size], parent: 'root' };
  });
  const motions = motionsOf(
    piglets.map((piglet) => piglet.name),
    size,
    side,
  );
  return {
    name,
    width,
    height,
    parts: assemble([joint('root', [0, 0]), cart, ...piglets]),
    motion: (asked) => motions[asked],
    names: Object.keys(motions),
  };
}
