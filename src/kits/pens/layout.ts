import type { ToneName } from '../../art/drawing/palette';
import type { Point } from '../../engine';

/** The room in which pieces lie, round (0, 0). */
export const table = { width: 702, height: 1160 };

/** The middle of a long piece, and where it points. */
export interface Lying {
  x: number;
  y: number;
  angle: number;
}

export interface Pen extends Lying {
  length: number;
  tone: ToneName;
  /** Along the pen from its middle: where the clip sits, and a spot that no other pen covers. */
  clip: number;
  grip?: number;
  /** Bars that lie on the table until the pen takes them along. */
  locks?: Lying[];
}

export const penSize = { body: 46, touch: 80, clipLength: 72, clipWidth: 80, lockLength: 108, lockWidth: 44 };

/** A point of a piece's own space on the table. */
export function onTable({ x, y, angle }: Lying, along: number, across = 0): Point {
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  return { x: x + along * cos - across * sin, y: y + along * sin + across * cos };
}

export const strip = (from: number, to: number, width: number): Point[] => [
  { x: from, y: -width / 2 },
  { x: to, y: -width / 2 },
  { x: to, y: width / 2 },
  { x: from, y: width / 2 },
];

export const laid = (piece: Lying, points: readonly Point[]): Point[] => points.map(({ x, y }) => onTable(piece, x, y));

export const isOnTable = (points: readonly Point[], margin = 0): boolean =>
  points.every(({ x, y }) => Math.abs(x) <= table.width / 2 - margin && Math.abs(y) <= table.height / 2 - margin);

/** Clips slide towards the blunt end, until they drop off it. Along that line a stopped clip never spoils a board. */
export const clipEnd = ({ length }: Pen): number => -length / 2 - 20;

/** How far a pen slides until it is out of sight on a phone. */
export function exitDistance(pen: Pen): number {
  for (let far = 0; ; far += 20) {
    const { x, y } = onTable(pen, far - pen.length / 2);
    if (Math.abs(x) > 470 || Math.abs(y) > 860) return far;
  }
}
