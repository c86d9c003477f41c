import type { Point } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';

/** A screw; x and y are the top of its head. */
export interface Nail extends Point {
  /** 0 leaves upwards, 90 to the left. */
  angle: number;
  length: number;
}

export interface NailLevel {
  nails: Nail[];
  /** Half the width and height of the wooden block. */
  half: Point;
  solution: Solution;
}

export const headHalf = 40;
export const headLength = 44;
export const shaftHalf = 22;
/** The middle of the block in the level. */
export const blockY = -50;

/**
 * The head's top is at the origin, the tip below it. That is blunter than it looks: off a sharp one a screw that only
 * just meets it would slip.
 */
export function outlineOf(length: number): Point[] {
  const right = [
    { x: 16, y: -length },
    { x: shaftHalf, y: 34 - length },
    { x: shaftHalf, y: -headLength },
    { x: headHalf, y: -headLength },
    { x: headHalf, y: 0 },
  ];
  return [...right, ...right.map(({ x, y }) => ({ x: -x, y })).reverse()];
}

/** A point of a screw's own space on the block. */
export function onBlock(nail: Nail, { x, y }: Point): Point {
  const [cos, sin] = [Math.cos((nail.angle * Math.PI) / 180), Math.sin((nail.angle * Math.PI) / 180)];
  return { x: nail.x + x * cos - y * sin, y: nail.y + x * sin + y * cos };
}

/** How far a screw goes until its head looks out of the block. */
export function wayOut(nail: Nail, half: Point): number {
  const ahead = onBlock(nail, { x: 0, y: 1 });
  const ways = (['x', 'y'] as const).map((k) => {
    const step = ahead[k] - nail[k];
    return Math.abs(step) < 0.01 ? Infinity : (Math.sign(step) * half[k] - nail[k]) / step;
  });
  return Math.round(Math.min(...ways)) + 20;
}
