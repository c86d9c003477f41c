import { drawing } from '../../art/drawing/shapes';
import type { Stroke } from '../../art/things/lines';
import type { Picture } from '../../engine';

/** A piece of a line in that look, to repeat along a ribbon: as long as one dash and its gap. */
export function ribbonPicture(name: string, look: readonly Stroke[]): Picture {
  const height = Math.max(...look.map(({ width }) => width));
  const length = look.reduce((most, { dashed }) => (dashed ? Math.max(most, dashed[0] + dashed[1]) : most), 8);
  const band = ({ width, colour, alpha = 1, dashed, below = 0 }: Stroke) =>
    `<rect y="${(height - width) / 2 + below}" width="${dashed?.[0] ?? length}" height="${width}" fill="${colour}" opacity="${alpha}"/>`;
  return drawing(`ribbon ${name}`, [0, 0, length, height], () => look.map(band).join(''), 0);
}
