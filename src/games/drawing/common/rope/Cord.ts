/*
 * Paints a rope through the given points. lay wipes the last picture, smooths the points, strokes
 * a wide line and a narrower one over it, and then sets slanted strands across both at even
 * distances. It needs at least one point, since trace starts at the first.
 */
import { material } from '../../../../art/drawing/palette';
import { Graphics, type Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';

const twistEvery = 20;

/** The picture of a rope that moves: drawn anew in every step. */
export class Cord extends Graphics {
  lay(links: readonly Point[]): void {
    const points = rounded(links);
    this.clear();
    this.trace(points, 22, material.ropeLip);
    this.trace(points, 15, material.ropeHi);
    this.lineWidth = 4;
    this.strokeColor = material.ropeLip;
    // The distance to the next strand, carried over from segment to segment: with segments 30
    // long, strands fall at 20 in the first and at 10 in the second.
    let way = twistEvery;
    for (let i = 1; i < points.length; i++) {
      const [a, b] = [points[i - 1], points[i]];
      const length = distance(a, b);
      for (; way < length; way += twistEvery) {
        const [ux, uy] = [(b.x - a.x) / length, (b.y - a.y) / length];
        const [x, y] = [a.x + ux * way, a.y + uy * way];
        const [dx, dy] = [4 * ux - 7 * uy, 4 * uy + 7 * ux];
        this.moveTo(x - dx, y - dy);
        this.lineTo(x + dx, y + dy);
      }
      way -= length;
    }
    this.stroke();
  }

  private trace([first, ...rest]: readonly Point[], width: number, colour: string): void {
    this.lineWidth = width;
    this.strokeColor = colour;
    this.moveTo(first.x, first.y);
    for (const { x, y } of rest) this.lineTo(x, y);
    this.stroke();
  }
}

/** Links jostle each other; a rope has no such kinks. */
const rounded = (points: readonly Point[]): Point[] =>
  points.map((point, i) => {
    // The ends stay where they are, so the rope keeps its hold on them.
    const [before, after] = [points[i - 1], points[i + 1]];
    if (!before || !after) return point;
    return { x: (before.x + 4 * point.x + after.x) / 6, y: (before.y + 4 * point.y + after.y) / 6 };
  });
