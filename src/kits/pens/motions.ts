import { type Node, type Point, tween } from '../../engine';

/** In a straight line, at so many units a second. */
export const slide = (node: Node, { x, y }: Point, speed: number) =>
  tween(node).to(Math.hypot(x - node.x, y - node.y) / speed, { x, y });

/** There and back, so many times; it ends where it began. */
export const swing = (node: Node, x: number, y: number, seconds: number, count: number) =>
  tween(node).by(seconds, { x, y }).by(seconds, { x: -x, y: -y }).repeat(count);
