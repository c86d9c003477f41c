/*
 * Draws a car and a road from above and a cone from the front. The car takes its main lengths as
 * shares of its size, the cone is scaled as a whole, and the road stretches between edges of fixed
 * width.
 */
import type { Picture } from '../../engine/picture';
import { ink, type ToneName, tone, white } from '../drawing/palette';
import { area, at, drawing, faded, light, line, lit, oval, rect } from '../drawing/shapes';

const tyre = '#2F2B45';
const pane = '#BFE9FF';

/** A car from above, driving to the right; games turn it. */
export function topCar(name: ToneName = 'berry', length = 170, width = 86): Picture {
  const t = tone[name];
  return drawing(`car ${name} ${length}×${width}`, [0, 0, length, width], () => {
    const [l, w] = [length, width];
    // Two bars across the full width make four wheels: the body painted over them is 5 narrower on
    // each side, so only the ends show.
    const wheels = [0.13 * l, 0.68 * l].map((x) => rect(x, 0, 0.17 * l, w, 8, tyre)).join('');
    const cabin = 0.5 * l;
    // At a length of 170 the glass runs from 40.8 to 125.8. The roof over it leaves about 14 free
    // at the back and 23 at the front, which makes the windscreen the larger pane.
    const x = 0.24 * l;
    return [
      light(t),
      rect(4, 12, l - 6, w - 8, 0.34 * w, ink, faded(0.2)),
      wheels,
      rect(0, 5, l, w - 10, 0.34 * w, t.lip),
      rect(0, 5, l, w - 15, 0.32 * w, lit(t)),
      rect(l - 12, 14, 10, 16, 5, tone.sun.hi),
      rect(l - 12, w - 32, 10, 16, 5, tone.sun.hi),
      rect(2, 16, 7, 13, 3.5, tone.berry.lip),
      rect(2, w - 32, 7, 13, 3.5, tone.berry.lip),
      rect(x, 13, cabin, w - 31, 0.24 * w, pane),
      rect(x + 0.17 * cabin, 13, 0.56 * cabin, w - 31, 9, t.base),
      rect(x + 0.17 * cabin, 16, 0.56 * cabin, 6, 3, t.hi),
    ].join('');
  });
}

/** A traffic cone from the front. */
export function cone(size = 84): Picture {
  // The white bands widen downwards to follow the sloping sides.
  return drawing(`cone ${size}`, [0, 0, size, size], () =>
    at(
      0,
      0,
      [
        oval(42, 78, 42, 7, ink, faded(0.18)),
        rect(4, 66, 76, 14, 7, tone.orange.lip),
        area('M33 6a9 7 0 0 1 18 0L66 68H18z', tone.orange.base),
        area('M29 24H55L58.5 38H25.500zM22 50H62L65 62H19z', white),
        area('M33 6a9 7 0 0 1 9-6L34 68H18z', white, faded(0.25)),
      ].join(''),
      size / 84,
    ),
  );
}

/** A piece of road for streets from above; lanes run to the right. */
export function road(length: number, width = 120): Picture {
  // The dashes start at 20 in each piece and repeat every 66, so pieces laid end to end keep the
  // rhythm only if their length is a multiple of 66, such as 660.
  return drawing(
    `road ${length}×${width}`,
    [0, 0, length, width],
    () =>
      [
        rect(0, 0, length, width, 0, '#F4F7FD'),
        rect(0, 8, length, width - 16, 0, '#7F86A8'),
        line(`M20 ${width / 2}H${length}`, white, 8, 'stroke-dasharray="36 30" opacity=".85"'),
      ].join(''),
    0,
  );
}
