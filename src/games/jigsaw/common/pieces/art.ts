import scissors from '~icons/fluent-emoji-flat/scissors?raw';
import { tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, line } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import type { Picture, Point } from '../../../../engine';
import { boundsOf } from '../table/layout';
import { ChangeType } from './JigsawPuzzleDef';

/** The picture of a shape that lies round (0, 0). Its box is what a finger can take, so it is never tiny. */
export function shapePicture(name: string, points: readonly Point[], draw: () => string): Picture {
  const bounds = boundsOf(points);
  const [width, height] = [bounds.width, bounds.height].map((side) => Math.max(110, Math.ceil(side)));
  return drawing(name, [-width / 2, -height / 2, width, height], draw, 14);
}

const mirror = area('M-5-13V13H-20ZM5-13V13H20Z', white, `stroke="${white}" stroke-width="3" stroke-linejoin="round"`);
const badges = {
  [ChangeType.FlipX]: [tone.sky.base, mirror],
  [ChangeType.FlipY]: [tone.grape.base, at(0, 0, mirror, 1, 90)],
  [ChangeType.Rotation]: [
    tone.orange.base,
    line('M-11-10A15 15 0 1 1-13 7', white, 6) + area('M-20-21L-21-1L-2-4Z', white),
  ],
  [ChangeType.Division]: [tone.sun.hi, placed(scissors, 0, 0, 42)],
} as const;

/** Tells what a double tap does to the piece that wears it. */
export function badgePicture(type: keyof typeof badges): Picture {
  const [colour, sign] = badges[type];
  return drawing(
    `jigsaw badge ${type}`,
    [-34, -34, 68, 68],
    () => disc(0, 0, 33, white) + disc(0, 0, 28, colour) + sign,
    2,
  );
}
