import type { Node, Point } from '../../../../engine';

/** What a double tap does to a piece. */
export enum ChangeType {
  None = 0,
  FlipX = 1,
  FlipY = 2,
  Rotation = 3,
  Division = 4,
}

export const JigsawPuzzleGameEvent = { NewNodeResitCallback: 'JigsawPuzzleNewNodeResitCallback' } as const;

/** For the child index of a piece's cell, the map cells on which it may land. */
export type CellTable = Map<number, Node[]>;

export interface Pose {
  angle: number;
  scaleX: number;
  scaleY: number;
}

/** How a piece lies in the tray at the start. */
export interface Change {
  type: ChangeType;
  /** Degrees a double tap. */
  by?: number;
  /** The double taps that put it right. */
  taps: number;
}

export function startPose(change?: Change): Pose {
  const mirror = (type: ChangeType) => (change?.type === type && change.taps % 2 ? -1 : 1);
  const angle = change?.type === ChangeType.Rotation ? -change.taps * (change.by ?? 90) : 0;
  return { angle, scaleX: mirror(ChangeType.FlipX), scaleY: mirror(ChangeType.FlipY) };
}

/** All poses that double taps give a piece, but the right one. */
export function wrongPoses(change?: Change): Pose[] {
  if (!change) return [];
  const count = change.type === ChangeType.Rotation ? 360 / (change.by ?? 90) - 1 : 1;
  return Array.from({ length: count }, (_, i) => startPose({ ...change, taps: i + 1 }));
}

export function posed(points: readonly Point[], { angle, scaleX, scaleY }: Pose): Point[] {
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  return points.map(({ x, y }) => ({ x: cos * scaleX * x - sin * scaleY * y, y: sin * scaleX * x + cos * scaleY * y }));
}
