import type { Point } from '../../../engine';
import type { Entrant } from './entering';

export const sides = ['top', 'right', 'bottom', 'left'] as const;
export type Side = (typeof sides)[number];

/** Pigs behind one another at one gate: the side, its row or column from 0, and how long each is, the first one first. */
export type Queue = readonly [side: Side, line: number, ...cells: number[]];

export interface Pen {
  rows: number;
  cols: number;
  queues: readonly Queue[];
  /** A wolf lies in wait in the upper left corner. */
  wolf?: boolean;
}

/** Into the pen; y counts rows and so goes down. */
export const inward: Record<Side, Point> = {
  top: { x: 0, y: 1 },
  right: { x: -1, y: 0 },
  bottom: { x: 0, y: -1 },
  left: { x: 1, y: 0 },
};

export function gateOf({ rows, cols }: Pen, side: Side, line: number): Point {
  if (side === 'top') return { x: line, y: -1 };
  if (side === 'bottom') return { x: line, y: rows };
  return { x: side === 'left' ? -1 : cols, y: line };
}

/** All pigs, queue by queue. */
export const entrantsOf = (pen: Pen): Entrant[][] =>
  pen.queues.map(([side, line, ...cells]) =>
    cells.map((occupyGrid) => ({ initGridPos: gateOf(pen, side, line), moveDir: inward[side], occupyGrid })),
  );

/** Between the fence and who waits there, and beyond the fence where nobody does, in cells. */
export const gap = 0.3;
const rim = 0.4;
/** What the wolf needs of its corner, in cells. */
const lair = { left: 1.35, top: 1.6 };
const room = { left: -351, right: 351, bottom: -500, top: 486 };
const largest = 134;

export interface PenPlace {
  /** The size of a cell. */
  cell: number;
  /** The middle of the pen. */
  x: number;
  y: number;
  /** How far the queues reach beyond the fence, in cells. */
  outside: Record<Side, number>;
}

/** Puts the pen so that everybody round it has room. */
export function placeOf({ rows, cols, queues, wolf }: Pen): PenPlace {
  const outside = { top: rim, right: rim, bottom: rim, left: rim };
  for (const [side, , ...cells] of queues)
    outside[side] = Math.max(outside[side], gap + 0.05 + cells.reduce((sum, cell) => sum + cell, 0));
  if (wolf) {
    outside.left = Math.max(outside.left, lair.left);
    outside.top = Math.max(outside.top, lair.top);
  }
  const { top, right, bottom, left } = outside;
  const [wide, high] = [cols + left + right, rows + top + bottom];
  const cell = Math.min((room.right - room.left) / wide, (room.top - room.bottom) / high, largest);
  return {
    cell,
    x: (room.left + room.right) / 2 + ((left - right) / 2) * cell,
    y: (room.bottom + room.top) / 2 + ((bottom - top) / 2) * cell,
    outside,
  };
}

export interface Corner extends Point {
  /** Of what stands there: 1 is a person of common size. */
  scale: number;
}

/** Where no queue stands and no wolf: beside the pen's corners, the roomiest first. */
export function freeCorners({ rows, cols, wolf }: Pen, { cell, x, y }: PenPlace): Corner[] {
  const [width, height] = [cols * cell, rows * cell];
  const corner = (right: number, up: number): Corner => {
    const wide = Math.min(190, right * ((right > 0 ? room.right : room.left) - x) - width / 2);
    const high = Math.min(220, up * ((up > 0 ? room.top : room.bottom) - y) - height / 2);
    return {
      x: x + (right * (width + wide)) / 2,
      y: y + (up * (height + high)) / 2,
      scale: Math.min(wide / 120, high / 155),
    };
  };
  return [corner(1, 1), corner(1, -1), corner(-1, -1), ...(wolf ? [] : [corner(-1, 1)])]
    .filter(({ scale }) => scale > 0.8)
    .sort((a, b) => b.scale - a.scale);
}
