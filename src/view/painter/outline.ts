/*
 * Turns a shape element into a `Path2D` to draw and a function that answers its box. Both come
 * from the same attributes, in the element's own units, before any transform or stroke. Shapes
 * made of points are written as path data first, so that `pathBox` can measure them too.
 */
import { Box, pathBox } from './box';
import type { Element } from './markup';
import { numbers } from './matrix';

/** What a shape fills or strokes. The box is only worked out where a gradient or a layer asks for it. */
export interface Outline {
  readonly path: Path2D;
  box(): Box;
}

const boxOf = (left: number, top: number, right: number, bottom: number) => {
  const box = new Box();
  box.add(left, top);
  box.add(right, bottom);
  return box;
};

/** Undefined for elements that are no shape, and for shapes without any extent. */
export function outline({ tag, attributes }: Element): Outline | undefined {
  // A missing or unreadable attribute counts as 0.
  const n = (name: string) => Number.parseFloat(attributes[name]) || 0;
  switch (tag) {
    case 'path': {
      const d = attributes.d ?? '';
      return { path: new Path2D(d), box: () => pathBox(d) };
    }
    case 'rect': {
      const [x, y, width, height] = [n('x'), n('y'), n('width'), n('height')];
      if (width <= 0 || height <= 0) return undefined;
      // One radius alone stands for both, and each is held to half its side. For 10 by 4 with only
      // `rx` at 3, the corners get 3 across and 2 down.
      const rx = Math.min(n(attributes.rx === undefined ? 'ry' : 'rx'), width / 2);
      const ry = Math.min(n(attributes.ry === undefined ? 'rx' : 'ry'), height / 2);
      return { path: rectangle(x, y, width, height, rx, ry), box: () => boxOf(x, y, x + width, y + height) };
    }
    case 'circle':
    case 'ellipse': {
      const [x, y] = [n('cx'), n('cy')];
      const [rx, ry] = tag === 'circle' ? [n('r'), n('r')] : [n('rx'), n('ry')];
      if (rx <= 0 || ry <= 0) return undefined;
      const path = new Path2D();
      path.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI);
      path.closePath();
      return { path, box: () => boxOf(x - rx, y - ry, x + rx, y + ry) };
    }
    case 'line':
    case 'polyline':
    case 'polygon': {
      const points = tag === 'line' ? [n('x1'), n('y1'), n('x2'), n('y2')] : numbers(attributes.points ?? '');
      // Fewer than two points make no line.
      if (points.length < 4) return undefined;
      // Pairs after the first are lines even without a letter: "M0 0 10 0 10 10" has two.
      const d = `M${points.join(' ')}${tag === 'polygon' ? 'z' : ''}`;
      return { path: new Path2D(d), box: () => pathBox(d) };
    }
  }
}

/** Canvas has `roundRect`, but phones of a few years ago lack it. */
function rectangle(x: number, y: number, width: number, height: number, rx: number, ry: number): Path2D {
  const path = new Path2D();
  if (!rx || !ry) {
    path.rect(x, y, width, height);
    return path;
  }
  const quarter = Math.PI / 2;
  const [right, bottom] = [x + width, y + height];
  // Clockwise from the top side's left end. `ellipse` first draws a straight line from the current
  // point to its own start, which gives the sides between the corners; closing adds no more than a
  // join at the starting point.
  path.moveTo(x + rx, y);
  path.ellipse(right - rx, y + ry, rx, ry, 0, -quarter, 0);
  path.ellipse(right - rx, bottom - ry, rx, ry, 0, 0, quarter);
  path.ellipse(x + rx, bottom - ry, rx, ry, 0, quarter, 2 * quarter);
  path.ellipse(x + rx, y + ry, rx, ry, 0, 2 * quarter, 3 * quarter);
  path.closePath();
  return path;
}
