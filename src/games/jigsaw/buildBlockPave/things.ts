import type { Point } from '../../../engine';
import { type Spot, signedArea } from '../../../engine/geometry';

/** Gaps are measured in cells: seven columns between the banks, and rows from `roadY` down. */
export const pitch = 72;
export const columns = 7;
export const roadY = 240;
export const columnX = (column: number) => (column - columns / 2) * pitch;
/** Below this the ground is only painted, so that blocks may lie in the tray. */
export const landBottom = -30;
export const trayY = -282;
export const bankX = 314;
export const titleSize = [4 * pitch, pitch] as const;
export const titleY = 420;

/** What the walker can do besides, in the levels that blocks alone don't solve. */
export type Trick = 'carry' | 'turn' | 'title';

export interface Block {
  /** x, y, x, y … round the middle of its box. */
  outline: number[];
  /** The middles of its cells; a finger takes it by the first. */
  studs: number[];
  at: Spot;
  turns?: boolean;
}

/** All places are in the level's space. */
export interface PaveLevel {
  /** Its place in the list. */
  place: number;
  /** The upper edge of the ground from left to right: x, y, x, y … */
  land: number[];
  /** The height of the road that is to be, at the borders of the columns. */
  road: number[];
  pools: (readonly [left: number, right: number, surface: number])[];
  blocks: Block[];
  from: Spot;
  to: Spot;
  /** Blocks drop at the start. */
  falls?: boolean;
  /** A wasps' nest hangs down to here. */
  nest?: Spot;
  trick?: Trick;
  /** Where the title fits. */
  gap?: Spot;
  /** A wolf waits at the goal, and is chased off. */
  wolf?: boolean;
  guide?: Spot[];
}

/** After so many quarter turns, anticlockwise. */
export const turned = (points: readonly Point[], quarters: number): readonly Point[] =>
  quarters
    ? turned(
        points.map(({ x, y }) => ({ x: -y, y: x })),
        quarters - 1,
      )
    : points;

/** Every edge moved inwards; corners stay sharp, so bodies keep their few points. */
export function shrunk(points: readonly Point[], by: number): Point[] {
  const side = Math.sign(signedArea(points));
  const inwards = (a: Point, b: Point) => {
    const length = side * Math.hypot(b.x - a.x, b.y - a.y);
    return { x: (a.y - b.y) / length, y: (b.x - a.x) / length };
  };
  return points.map((point, i) => {
    const [a, b] = [inwards(points.at(i - 1)!, point), inwards(point, points[(i + 1) % points.length])];
    const far = by / (1 + a.x * b.x + a.y * b.y);
    return { x: point.x + far * (a.x + b.x), y: point.y + far * (a.y + b.y) };
  });
}
