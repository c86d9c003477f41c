import { Graphics, type Node, type Point } from '../../../../../engine';

/** Draws the paths anew with every pen under a node: a rim, a core, a glint. */
export function strokePaths(canvas: Node, paths: readonly (readonly Point[])[]): void {
  for (const pen of canvas.all(Graphics)) {
    pen.clear();
    for (const [first, ...rest] of paths) {
      if (!rest.length) continue;
      pen.moveTo(first.x, first.y);
      for (const { x, y } of rest) pen.lineTo(x, y);
      pen.stroke();
    }
  }
}
