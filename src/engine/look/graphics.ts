import type { Color } from '../color';
import type { Point } from '../math';
import { Drawable } from './drawable';

/** A line of points, x and y in turn. */
export interface Piece {
  points: number[];
  closed: boolean;
}

export interface Pen {
  width: number;
  color: Color;
  /** 0 to 1. */
  alpha: number;
  cap: 'round' | 'butt';
  join: 'round' | 'miter';
}

/** What has been drawn; the view appends what is new. */
export type Shape =
  | { kind: 'stroke'; pieces: readonly Piece[]; pen: Readonly<Pen> }
  | { kind: 'fill'; pieces: readonly Piece[]; color: Color; alpha: number };

/** Draws lines and areas in its node's space. What is drawn stays until `clear`, and so does the pen's place. */
export class Graphics extends Drawable {
  lineWidth = 4;
  strokeColor: Color = '#3B2B5C';
  strokeAlpha = 1;
  cap: Pen['cap'] = 'round';
  join: Pen['join'] = 'round';
  fillColor: Color = '#FFFFFF';
  fillAlpha = 1;
  /** Never shortened but by `clear`, which makes a new list. */
  shapes: Shape[] = [];

  private pieces: Piece[] = [];
  private pen: Point = { x: 0, y: 0 };
  /** The path has been drawn: the next line begins a new one at the pen. */
  private used = false;

  moveTo(x: number, y: number): void {
    this.freshPath();
    this.pieces.push({ points: [x, y], closed: false });
    this.pen = { x, y };
  }

  lineTo(x: number, y: number): void {
    this.current().points.push(x, y);
    this.pen = { x, y };
  }

  /** With one handle a quadratic curve, with two a cubic one; the last point is its end. */
  curveTo(...numbers: [number, number, number, number] | [number, number, number, number, number, number]): void {
    const { x: x0, y: y0 } = this.pen;
    const quadratic = numbers.length === 4;
    const [x1, y1, x2, y2] = numbers;
    const [x3, y3] = quadratic ? [x2, y2] : numbers.slice(4);
    const { points } = this.current();
    for (let i = 1; i <= 16; i++) {
      const t = i / 16;
      const u = 1 - t;
      if (quadratic) points.push(u * u * x0 + 2 * u * t * x1 + t * t * x2, u * u * y0 + 2 * u * t * y1 + t * t * y2);
      else
        points.push(
          u * u * u * x0 + 3 * u * u * t * x1 + 3 * u * t * t * x2 + t * t * t * x3,
          u * u * u * y0 + 3 * u * u * t * y1 + 3 * u * t * t * y2 + t * t * t * y3,
        );
    }
    this.pen = { x: x3, y: y3 };
  }

  /** Begins a piece of its own; angles in degrees from +x, anticlockwise when `to` is the larger one. */
  arc(x: number, y: number, radius: number, from: number, to: number): void {
    this.freshPath();
    const points: number[] = [];
    const parts = Math.max(4, Math.ceil((Math.abs(to - from) / 360) * segmentsOf(radius)));
    for (let i = 0; i <= parts; i++) {
      const angle = ((from + ((to - from) * i) / parts) * Math.PI) / 180;
      points.push(x + radius * Math.cos(angle), y + radius * Math.sin(angle));
    }
    this.pieces.push({ points, closed: false });
    this.pen = { x: points.at(-2)!, y: points.at(-1)! };
  }

  circle(x: number, y: number, radius: number): void {
    this.ellipse(x, y, radius, radius);
  }

  ellipse(x: number, y: number, rx: number, ry: number): void {
    const parts = segmentsOf(Math.max(rx, ry));
    const points: number[] = [];
    for (let i = 0; i < parts; i++) {
      const angle = (2 * Math.PI * i) / parts;
      points.push(x + rx * Math.cos(angle), y + ry * Math.sin(angle));
    }
    this.closedPiece(points);
  }

  /** (x, y) is the lower left corner. */
  rect(x: number, y: number, width: number, height: number, radius = 0): void {
    const r = Math.min(radius, width / 2, height / 2);
    if (r <= 0) {
      this.closedPiece([x, y, x + width, y, x + width, y + height, x, y + height]);
      return;
    }
    const points: number[] = [];
    const corners = [
      [x + width - r, y + r, -90],
      [x + width - r, y + height - r, 0],
      [x + r, y + height - r, 90],
      [x + r, y + r, 180],
    ];
    for (const [cx, cy, from] of corners)
      for (let i = 0; i <= 8; i++) {
        const angle = ((from + (90 * i) / 8) * Math.PI) / 180;
        points.push(cx + r * Math.cos(angle), cy + r * Math.sin(angle));
      }
    this.closedPiece(points);
  }

  polygon(points: readonly Point[]): void {
    this.closedPiece(points.flatMap(({ x, y }) => [x, y]));
  }

  close(): void {
    this.current().closed = true;
  }

  stroke(): void {
    const { lineWidth: width, strokeColor: color, strokeAlpha: alpha, cap, join } = this;
    this.draw({ kind: 'stroke', pieces: this.pieces, pen: { width, color, alpha, cap, join } });
  }

  fill(): void {
    this.draw({ kind: 'fill', pieces: this.pieces, color: this.fillColor, alpha: this.fillAlpha });
  }

  clear(): void {
    this.shapes = [];
    this.pieces = [];
    this.used = false;
    this.redraw();
  }

  override copyLook(from: Graphics): void {
    const { lineWidth, strokeColor, strokeAlpha, cap, join, fillColor, fillAlpha } = from;
    Object.assign(this, { lineWidth, strokeColor, strokeAlpha, cap, join, fillColor, fillAlpha });
    this.shapes = [...from.shapes];
    this.redraw();
  }

  private draw(shape: Shape): void {
    if (!this.pieces.length) return;
    this.shapes.push(shape);
    this.used = true;
    this.redraw();
  }

  private freshPath(): void {
    if (this.used) this.pieces = [];
    this.used = false;
  }

  private current(): Piece {
    this.freshPath();
    const last = this.pieces.at(-1);
    if (last && !last.closed) return last;
    const piece = { points: [this.pen.x, this.pen.y], closed: false };
    this.pieces.push(piece);
    return piece;
  }

  private closedPiece(points: number[]): void {
    this.freshPath();
    this.pieces.push({ points, closed: true });
    this.pen = { x: points[0], y: points[1] };
  }
}

const segmentsOf = (radius: number) => Math.max(12, Math.min(96, Math.ceil(4 * Math.sqrt(radius)) * 2));
