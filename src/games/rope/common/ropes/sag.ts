import type { Point } from '../../../../engine';
import { far } from './settle';

/** A rope of that length between its ends: it sags as far as it is longer than the way. */
export function sagging(a: Point, b: Point, length: number): Point[] {
  const span = far(a, b);
  const sag = Math.sqrt((3 * span * Math.max(0, length - span)) / 8);
  const parts = Math.max(2, Math.round(length / 25));
  return Array.from({ length: parts + 1 }, (_, i) => {
    const t = i / parts;
    return { x: a.x + (b.x - a.x) * t, y: a.y + (b.y - a.y) * t - 4 * sag * t * (1 - t) };
  });
}
