import { ink, material, type ToneName, tone } from '../../../art/drawing/palette';
import { drawing, faded, line, rect } from '../../../art/drawing/shapes';
import type { Ground } from '../../../art/scenery/seasons';
import type { Picture } from '../../../engine';

interface Look {
  ground: Ground;
  /** Boards and posts of the fence: light edge, face, thickness. */
  fence: readonly [hi: string, base: string, lip: string];
  /** The floor of the pen in two shades. */
  floor: readonly [string, string];
  gate: ToneName;
}

const brown = [material.woodHi, material.wood, material.woodLip] as const;
const pale = ['#FFFFFF', '#F3EBDD', '#C3AE8E'] as const;
const dark = ['#D2A27E', '#A56A48', '#6A3C22'] as const;

export const looks = {
  farm: { ground: 'meadow', fence: brown, floor: ['#FBE3A6', '#F3D488'], gate: 'berry' },
  beach: { ground: 'beach', fence: pale, floor: ['#BFE9FF', '#A6DCF8'], gate: 'sky' },
  harvest: { ground: 'autumn', fence: dark, floor: ['#CDF4A8', '#B2E58C'], gate: 'leaf' },
  winter: { ground: 'snow', fence: brown, floor: ['#F7D9A8', '#EDC88C'], gate: 'grape' },
  dusk: { ground: 'dusk', fence: pale, floor: ['#FFE9B8', '#F6D796'], gate: 'sun' },
} as const satisfies Record<string, Look>;
export type LookName = keyof typeof looks;

/** The pen's floor, checked so that cells can be counted. */
export const floorCell = (look: LookName, size: number, isOdd: boolean): Picture =>
  drawing(
    `pen floor ${look} ${size} ${isOdd}`,
    [0, 0, size, size],
    () => {
      const [light, shade] = looks[look].floor;
      const straw = `M${0.24 * size} ${0.36 * size}l${0.14 * size} ${-0.08 * size}M${0.6 * size} ${0.7 * size}l${0.15 * size} ${0.06 * size}`;
      return rect(0, 0, size, size, 0, isOdd ? shade : light) + line(straw, isOdd ? light : shade, 5);
    },
    0,
  );

/** The ground under the fence, a little wider than the pen. */
export const yard = (width: number, height: number) =>
  drawing(`yard ${width}×${height}`, [0, 0, width, height], () => rect(0, 10, width, height, 30, ink, faded(0.16)), 20);

/** One cell's length of fence, from post to post. */
export const fencePart = (look: LookName, size: number): Picture =>
  drawing(`fence ${look} ${size}`, [-size / 2, -16, size, 32], () => {
    const [hi, base, lip] = looks[look].fence;
    const post = (x: number) =>
      rect(x - 11, -12, 22, 28, 9, lip) + rect(x - 11, -14, 22, 22, 9, base) + rect(x - 7, -11, 14, 8, 4, hi);
    return [
      rect(-size / 2, -5, size, 16, 4, lip),
      rect(-size / 2, -8, size, 13, 4, base),
      rect(-size / 2, -8, size, 5, 2.5, hi),
      post(-size / 2),
      post(size / 2),
    ].join('');
  });

/** What lies in an open gate: the floor of the pen, over the fence. */
export const threshold = (look: LookName, size: number): Picture =>
  drawing(
    `threshold ${look} ${size}`,
    [0, 0, size - 22, 40],
    () => rect(0, 0, size - 22, 40, 6, looks[look].floor[1]),
    0,
  );

/** Half a gate, hinged at its left end. */
export const wing = (look: LookName, size: number): Picture => {
  const length = size / 2 - 10;
  return drawing(`wing ${look} ${size}`, [0, -9, length, 18], () => {
    const { hi, base, lip } = tone[looks[look].gate];
    return rect(0, -4, length, 14, 6, lip) + rect(0, -8, length, 13, 6, base) + rect(4, -6, length - 8, 4, 2, hi);
  });
};
