import { Container, Graphics as Lines } from 'pixi.js';
import { filledAreas } from '../../engine/look/filledAreas';
import type { Graphics, Pen, Piece, Shape } from '../../engine/look/graphics';
import type { Look } from './look';

/** After so many shapes a new object begins: each change builds the whole last one anew. */
const most = 64;

/** Strokes and areas. What is new is appended, so a stroke costs the same after a thousand others. */
export class GraphicsLook implements Look {
  readonly object = new Container();
  private shapes: readonly Shape[] = [];
  private done = 0;
  private last?: Lines;
  private count = 0;
  /** The line that the next stroke may go on with, and its place in the last object. */
  private line?: { pen: Readonly<Pen>; points: number[] };
  /** Everything in the last object, to draw it again when its line grows. */
  private drawn: (() => void)[] = [];
  private tint = '#FFFFFF';

  constructor(private readonly graphics: Graphics) {}

  update(): void {
    const { shapes, node } = this.graphics;
    if (shapes !== this.shapes) {
      this.shapes = shapes;
      this.done = 0;
      this.begin();
      for (const child of [...this.object.children]) child.destroy();
      this.last = undefined;
    }
    for (; this.done < shapes.length; this.done++) this.append(shapes[this.done]);
    if (node.color !== this.tint) {
      this.tint = node.color;
      for (const child of this.object.children) child.tint = this.tint;
    }
  }

  destroy(): void {
    // Without `context` the lines themselves stay in memory.
    this.object.destroy({ children: true, context: true });
  }

  private begin(): void {
    this.last = undefined;
    this.line = undefined;
    this.drawn = [];
    this.count = 0;
  }

  private append(shape: Shape): void {
    if (shape.kind === 'stroke' && this.goesOn(shape)) return;
    if (!this.last || this.count >= most) {
      this.begin();
      this.last = new Lines();
      this.last.tint = this.tint;
      this.object.addChild(this.last);
    }
    const lines = this.last;
    this.count++;
    this.line = undefined;
    if (shape.kind === 'fill') {
      this.draw(() => fill(lines, shape.pieces, shape.color, shape.alpha));
      return;
    }
    const { pen, pieces } = shape;
    // One open line of its own may grow with the next stroke.
    if (pieces.length === 1 && !pieces[0].closed) {
      const { points } = pieces[0];
      const line = { pen, points: [...points] };
      this.line = line;
      this.draw(() => stroke(lines, line.points, false, pen));
    } else
      this.draw(() => {
        for (const { points, closed } of pieces) stroke(lines, points, closed, pen);
      });
  }

  private draw(fn: () => void): void {
    this.drawn.push(fn);
    fn();
  }

  /** Joins a stroke that begins where the last one ended. */
  private goesOn({ pieces, pen }: Shape & { kind: 'stroke' }): boolean {
    const { line, last } = this;
    if (!line || !last || this.count >= most || pieces.length !== 1 || pieces[0].closed) return false;
    const { points } = pieces[0];
    if (points[0] !== line.points.at(-2) || points[1] !== line.points.at(-1) || !samePen(pen, line.pen)) return false;
    line.points.push(...points.slice(2));
    this.count++;
    last.clear();
    for (const fn of this.drawn) fn();
    return true;
  }
}

const samePen = (a: Readonly<Pen>, b: Readonly<Pen>) =>
  a.width === b.width && a.color === b.color && a.alpha === b.alpha && a.cap === b.cap && a.join === b.join;

const upright = (points: readonly number[]) => points.map((value, i) => (i % 2 ? -value : value));

function stroke(lines: Lines, points: readonly number[], closed: boolean, pen: Readonly<Pen>): void {
  const { width, color, alpha, cap, join } = pen;
  const [x, y] = points;
  if (points.every((value, i) => value === (i % 2 ? y : x))) {
    // A touch without a way leaves a dot.
    if (cap === 'round') lines.circle(x, -y, width / 2).fill({ color, alpha });
    return;
  }
  lines.poly(upright(points), closed).stroke({ width, color, alpha, cap, join });
}

function fill(lines: Lines, pieces: readonly Piece[], color: string, alpha: number): void {
  for (const { outline, holes } of filledAreas(pieces)) {
    lines.poly(upright(outline.points), true).fill({ color, alpha });
    if (!holes.length) continue;
    for (const { points } of holes) lines.poly(upright(points), true);
    lines.cut();
  }
}
