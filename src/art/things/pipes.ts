import type { Picture } from '../../engine/picture';
import { material, tone, white } from '../drawing/palette';
import { drawing, faded, num, rect } from '../drawing/shapes';

type PipeShape = 'straight' | 'bend' | 'tee' | 'end';

// Ways of the water through a cell of 100, from its left side.
const ways: Record<PipeShape, readonly [d: string, length: number]> = {
  straight: ['M0 50H100', 100],
  bend: ['M0 50A50 50 0 0 1 50 100', 78.54],
  tee: ['M0 50H100M50 50V100', 150],
  end: ['M0 50H56', 56],
};

/** A pipe in a cell, open to the left (and right, or below); `share` of its way is full of water. Turn it for others. */
export function pipe(shape: PipeShape, share = 0, size = 100): Picture {
  const [d, length] = ways[shape];
  const filled = Math.round(share * 20) / 20;
  return drawing(
    `pipe ${shape} ${filled} ${size}`,
    [0, 0, size, size],
    () => {
      // Flat ends, so that neighbouring cells meet without a seam.
      const stroke = (width: number, colour: string, more = '') =>
        `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" ${more}/>`;
      const collar = (x: number, y: number, upright: boolean) =>
        upright
          ? rect(x, y - 34, 14, 68, 5, material.metalLip) +
            rect(x, y - 34, 10, 64, 5, material.metal) +
            rect(x + 2, y - 30, 4, 50, 2, material.metalHi)
          : rect(x - 34, y, 68, 14, 5, material.metalLip) +
            rect(x - 34, y, 68, 10, 5, material.metal) +
            rect(x - 28, y + 2, 50, 4, 2, material.metalHi);
      const collars = [
        collar(0, 50, true),
        shape === 'straight' || shape === 'tee' ? collar(86, 50, true) : '',
        shape === 'bend' || shape === 'tee' ? collar(50, 86, false) : '',
      ];
      const water = filled
        ? stroke(32, tone.sky.base, `stroke-dasharray="${num(filled * length)} 400"`) +
          stroke(8, tone.sky.hi, `stroke-dasharray="${num(filled * length)} 400"`)
        : '';
      return `<g transform="scale(${num(size / 100)})">${[
        stroke(54, material.metalLip),
        stroke(46, material.metal),
        stroke(34, '#E9EDF8'),
        water,
        stroke(4, white, faded(0.5)),
        ...collars,
      ].join('')}</g>`;
    },
    0,
  );
}
