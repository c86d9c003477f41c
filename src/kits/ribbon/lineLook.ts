import { drawing } from '../../art/shapes';
import type { Stroke } from '../../art/things/lines';
import type { Graphics, Picture, Point } from '../../engine';

/** Draws a line in one of the looks of `art/things/lines`. What has been drawn before stays. */
export function strokeLook(graphics: Graphics, points: readonly Point[], look: readonly Stroke[]): void {
  for (const { width, colour, alpha = 1, dashed, below = 0, flat = false } of look) {
    graphics.lineWidth = width;
    graphics.strokeColor = colour;
    graphics.strokeAlpha = alpha;
    graphics.cap = flat ? 'butt' : 'round';
    for (const part of dashed ? dashesOf(points, dashed) : [points])
      part.forEach(({ x, y }, i) => (i ? graphics.lineTo(x, y - below) : graphics.moveTo(x, y - below)));
    graphics.stroke();
  }
}

/** The stretches of a line that a dashed pen draws. */
export function dashesOf(points: readonly Point[], [on, off]: readonly [on: number, off: number]): Point[][] {
  const dashes: Point[][] = [];
  let isOn = true;
  let left = on;
  let dash: Point[] = points.length ? [points[0]] : [];
  for (let i = 0; i + 1 < points.length; i++) {
    const [a, b] = [points[i], points[i + 1]];
    const length = Math.hypot(b.x - a.x, b.y - a.y);
    let at = 0;
    while (length - at > left) {
      at += left;
      const point = { x: a.x + ((b.x - a.x) * at) / length, y: a.y + ((b.y - a.y) * at) / length };
      if (isOn) dashes.push([...dash, point]);
      dash = [point];
      isOn = !isOn;
      left = isOn ? on : off;
    }
    left -= length - at;
    if (isOn) dash.push(b);
  }
  if (isOn && dash.length > 1) dashes.push(dash);
  return dashes;
}

/** A piece of such a line that repeats along a ribbon; as long as one dash and its gap. */
export function ribbonPicture(name: string, look: readonly Stroke[]): Picture {
  const height = Math.max(...look.map(({ width }) => width));
  const length = look.reduce((most, { dashed }) => (dashed ? Math.max(most, dashed[0] + dashed[1]) : most), 8);
  const band = ({ width, colour, alpha = 1, dashed, below = 0 }: Stroke) =>
    `<rect y="${(height - width) / 2 + below}" width="${dashed?.[0] ?? length}" height="${width}" fill="${colour}" opacity="${alpha}"/>`;
  return drawing(`ribbon ${name}`, [0, 0, length, height], () => look.map(band).join(''), 0);
}
