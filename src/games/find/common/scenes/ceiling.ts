/*
 * Paints the ceiling with a scalloped edge and three lamps placed evenly about the middle of the
 * screen, 375. It holds no ledge, so nothing is put here.
 */
import { material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line } from '../../../../art/drawing/shapes';
import { band, type Furniture, pale, soft, times } from './furniture';

/** A high ceiling with lamps, which tall screens show. */
export const ceiling = (paint: Tones): Furniture => [
  band(-500, 30, pale(paint.hi, 0.8)),
  times(35, (i) => disc(-475 + i * 50, 38, 25, pale(paint.hi, 0.2))),
  band(10, 36, white),
  [130, 375, 620].map((x, i) => {
    // The middle lamp hangs 28 lower. Its shade is painted after the bulb and leaves only the
    // lower part showing.
    const y = i === 1 ? 128 : 100;
    return [
      disc(x, y + 44, 66, white, faded(0.35)),
      line(`M${x} 36V${y}`, material.metalLip, 5),
      disc(x, y + 46, 18, tone.sun.hi),
      area(`M${x - 52} ${y + 44}a52 48 0 0 1 104 0z`, soft(paint).lip),
      line(`M${x - 32} ${y + 26}q6-14 20-17`, white, 6, faded(0.7)),
    ];
  }),
];
