import type { Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';

/** Fills the way from a to b, beginning two spacings from a; the last point may lie beyond b. */
function createNodeByLine(a: Point, b: Point, spacing: number, out: Point[]): void {
  const far = distance(a, b);
  for (let k = 2; k <= Math.ceil(far / spacing); k++) {
    const share = (k * spacing) / far;
    out.push({ x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share });
  }
}

/** The places of the links for a stroke, from the start post to the end post, whichever way it was drawn. */
export function resetPointArray(stroke: readonly Point[], start: Point, end: Point, spacing: number): Point[] {
  const samples = distance(end, stroke[0]) < distance(start, stroke[0]) ? [...stroke].reverse() : stroke;
  const links: Point[] = [];
  createNodeByLine(start, samples[0], spacing, links);
  for (const sample of samples) if (distance(links.at(-1) ?? start, sample) >= spacing) links.push(sample);
  createNodeByLine(links.at(-1) ?? start, end, spacing, links);
  return links;
}
