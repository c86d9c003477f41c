import { at, disc, faded, line, num, rect } from '../../../art/drawing/shapes';
import type { ClothPrint } from '../common/parlour/parlour';

/** A round of petals inside two rings. */
const rosette = (colour: string, radius: number) => {
  const ring = (share: number, width: number) =>
    disc(0, 0, share * radius, 'none', `stroke="${colour}" stroke-width="${width}"`);
  const petal = (turn: number) => {
    const [r, bulge] = [num(0.8 * radius), num(0.2 * radius)];
    return at(
      0,
      0,
      line(
        `M0 -${bulge}Q${bulge} -${num(0.5 * radius)} 0 -${r}Q-${bulge} -${num(0.5 * radius)} 0 -${bulge}z`,
        colour,
        5,
      ),
      1,
      turn,
    );
  };
  return ring(1, 7) + ring(0.9, 3) + ring(0.13, 5) + Array.from({ length: 10 }, (_, i) => petal(36 * i)).join('');
};

/** A rosette in the middle of the cloth's free part, a quarter of one in each near corner, and a meander along the edges. */
export const rosettePrint: ClothPrint = {
  name: 'rosettes',
  paint: (width, height, top, colour) => {
    const low = height - 150;
    const meander = (x: number, side: number) =>
      Array.from({ length: Math.ceil((height - top) / 56) }, (_, i) =>
        at(x, top + 96 + 56 * i, line(`M0 0h${22 * side}v34h${-12 * side}v-18M0 0v56`, colour, 4)),
      ).join('');
    return [
      `<g ${faded(0.75)}>`,
      at(width / 2, (top + low) / 2, rosette(colour, Math.min(250, (low - top) / 3))),
      at(0, height, rosette(colour, 230)) + at(width, height, rosette(colour, 230)),
      meander(22, 1) + meander(width - 22, -1),
      rect(60, top + 34, width - 120, 5, 2, colour),
      '</g>',
    ].join('');
  },
};
