import { assign, type Point, type Tween, tween } from '../../engine';
import { distance } from '../../engine/geometry';
import { direction } from './MoveBase';

interface Hooks {
  /** When it has reached the point of that index. */
  onPoint?: (index: number) => void;
  /** Once, on the last point. */
  done?: () => void;
}

/** Takes a node along points of its parent's space at a steady speed. Its owner advances it, so a pause holds it. */
export class Flight {
  private readonly points: Point[];
  private next = 0;
  private isOver = false;

  constructor(
    readonly node: Point,
    points: readonly Point[],
    /** Units a second. */
    public speed: number,
    private readonly hooks: Hooks = {},
  ) {
    this.points = points.map(({ x, y }) => ({ x, y }));
  }

  get isFlying(): boolean {
    return !this.isOver;
  }
  /** May be changed on the way, as when the slot that it flies to moves up. */
  get end(): Point {
    const { x, y } = this.points.at(-1) ?? this.node;
    return { x, y };
  }
  set end({ x, y }: Point) {
    this.points.splice(-1, 1, { x, y });
  }

  advance(dt: number): void {
    let step = this.speed * dt;
    while (!this.isOver && this.next < this.points.length) {
      const point = this.points[this.next];
      const far = distance(this.node, point);
      if (far > step) {
        const { x, y } = direction(this.node, point);
        this.node.x += step * x;
        this.node.y += step * y;
        return;
      }
      step -= far;
      assign(this.node, point);
      const reached = this.next++;
      this.hooks.onPoint?.(reached);
    }
    if (this.isOver) return;
    this.isOver = true;
    this.hooks.done?.();
  }
  /** Leaves the node where it is; nothing is reported. */
  stop(): void {
    this.isOver = true;
  }
}

/** The same flight as a tween of the node: it needs no owner, and goes on under a pause. */
export function flyAlong(node: Point, points: readonly Point[], speed: number, { onPoint, done }: Hooks = {}): Tween {
  const chain = tween(node);
  for (const [i, { x, y }] of points.entries())
    chain.to(distance(points[i - 1] ?? node, { x, y }) / speed, { x, y }).call(() => onPoint?.(i));
  return chain.call(() => done?.()).start();
}
