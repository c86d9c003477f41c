import { ink, type Tones, white } from '../../../../art/drawing/palette';
import { at, clipped, drawing, faded, rect } from '../../../../art/drawing/shapes';
import type { StackTheme } from './level';

type Bed = StackTheme['bed'];

/** A flat thing with a rim; `inner` draws its face from the upper left corner. */
export const platter =
  (name: string, rim: Tones, face: string, inner: (width: number, height: number) => string, radius = 34): Bed =>
  (w, h) =>
    drawing(
      `sorting bed ${name} ${w}×${h}`,
      [0, 0, w, h],
      () => {
        const inside = rect(13, 13, w - 26, h - 26, radius - 11, face);
        return [
          rect(0, 20, w, h, radius, ink, faded(0.18)),
          rect(0, 10, w, h, radius, rim.lip),
          rect(0, 0, w, h, radius, rim.base),
          inside,
          clipped('face', inside, inner(w, h) + rect(0, 13, w, 9, 0, ink, faded(0.14))),
        ].join('');
      },
      22,
    );

/** What holders stand on, before a pale pane that keeps the background out of the pieces. */
export const ledge =
  (name: string, { hi, base, lip }: Tones, pane = 0.35): Bed =>
  (w, h) =>
    drawing(
      `sorting ledge ${name} ${w}×${h}`,
      [0, 0, w, h],
      () =>
        (pane ? rect(6, 0, w - 12, h, 40, white, faded(pane)) : '') +
        at(
          0,
          h - 28,
          rect(8, 22, w - 16, 34, 16, ink, faded(0.16)) +
            rect(0, 0, w, 44, 16, lip) +
            rect(0, 0, w, 32, 16, base) +
            rect(14, 4, w - 28, 7, 3.5, hi),
        ),
      30,
    );

/** Something at every `pitch` from 0 to `end`. */
export const every = (end: number, pitch: number, draw: (at: number, i: number) => string): string =>
  Array.from({ length: Math.ceil(end / pitch) + 1 }, (_, i) => draw(i * pitch, i)).join('');
