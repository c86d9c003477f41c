/*
 * Draws a tray of any size around (0, 0), with a border of 15 units and a sunken floor.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import type { Picture } from '../../../engine';

/** A tray in which a row of stacks lies. */
export const tray = (width: number, height: number, colour: ToneName): Picture =>
  drawing(
    `stack tray ${width}×${height} ${colour}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const { hi, base, lip } = tone[colour];
      const [x, y] = [-width / 2, -height / 2];
      // The shadow and the edge keep the full height but start 22 and 12 units lower, so both
      // reach below the nominal box. The floor lies 8 units under its darker copy, which leaves a
      // shaded strip along the top.
      return [
        rect(x, y + 22, width, height, 52, ink, faded(0.16)),
        rect(x, y + 12, width, height, 52, lip),
        rect(x, y, width, height, 52, mix(hi, white, 0.35)),
        rect(x, y + 6, width, height - 6, 50, mix(base, hi, 0.25)),
        rect(x + 15, y + 15, width - 30, height - 30, 38, mix(base, lip, 0.35)),
        rect(x + 15, y + 23, width - 30, height - 38, 36, mix(hi, white, 0.78)),
      ].join('');
    },
    30,
  );
