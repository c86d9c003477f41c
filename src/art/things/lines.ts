import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { at, curve, drawing, faded, line } from '../drawing/shapes';

/**
 * One stroke of a line that is drawn in play: ropes, drawn ways, cuts. A look is a list of strokes over the same
 * points, from below upwards; all have round ends unless they are `dashed` (on, off).
 */
export interface Stroke {
  readonly width: number;
  readonly colour: string;
  readonly alpha?: number;
  readonly dashed?: readonly [on: number, off: number];
  /** How far below the line it lies. */
  readonly below?: number;
  readonly flat?: boolean;
}

const ropeOf = (lip: string, base: string, hi: string): Stroke[] => [
  { width: 22, colour: lip },
  { width: 15, colour: base },
  { width: 9, colour: hi, dashed: [7, 13], flat: true },
];

/** A twisted rope, plain or in a colour; what can't be moved is grey. */
export const ropeLook = (name?: ToneName): Stroke[] =>
  name
    ? ropeOf(tone[name].lip, tone[name].base, tone[name].hi)
    : ropeOf(material.ropeLip, material.rope, material.ropeHi);

/** A way drawn with the finger: white rim, colour, a row of dots in it. */
export const wayLook = (name: ToneName): Stroke[] => [
  { width: 34, colour: ink, alpha: 0.12, below: 6 },
  { width: 34, colour: white },
  { width: 22, colour: tone[name].base },
  { width: 6, colour: tone[name].lip, alpha: 0.6, dashed: [0.1, 24] },
];

/** A cable or hose: plain, round, with a light edge. */
export const cableLook = (name: ToneName, width = 18): Stroke[] => [
  { width: width + 6, colour: tone[name].lip },
  { width, colour: tone[name].base },
  { width: width / 4, colour: tone[name].hi, below: -width / 5 },
];

/** Thick round walls of mazes. */
export const wallLook = (name: ToneName = 'leaf', width = 22): Stroke[] => [
  { width, colour: ink, alpha: 0.16, below: 8 },
  { width, colour: tone[name].lip, below: 4 },
  { width, colour: tone[name].base },
  { width: width / 4, colour: tone[name].hi, below: -width / 5 },
];

/** Such a line as a picture, for what never moves. */
export function strokes(
  name: string,
  points: readonly (readonly [number, number])[],
  look: readonly Stroke[],
  width: number,
  height: number,
): Picture {
  return drawing(
    `line ${name}`,
    [0, 0, width, height],
    () => {
      const d = curve(points);
      return look
        .map(({ width: w, colour, alpha = 1, dashed, below = 0, flat }) => {
          const dash = dashed ? ` stroke-dasharray="${dashed.join(' ')}"` : '';
          const drawn = flat
            ? `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${w}"${dash}/>`
            : line(d, colour, w, dash);
          return below || alpha < 1 ? at(0, below, drawn, 1, 0, faded(alpha)) : drawn;
        })
        .join('');
    },
    24,
  );
}
