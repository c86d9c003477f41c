import type { Color } from '../color';
import { Drawable, drawn } from './drawable';

/** The drops that a `Liquid` look shows; places and speeds in metres of the physics world. */
export interface DropSource {
  readonly radius: number;
  readonly count: number;
  /** Grows with every change. */
  readonly version: number;
  readonly x: ArrayLike<number>;
  readonly y: ArrayLike<number>;
  readonly vx: ArrayLike<number>;
  readonly vy: ArrayLike<number>;
  readonly kind: ArrayLike<number>;
}

/** All drops of a liquid as one smooth surface, wherever its own node stands. Soil and walls lie over it. */
export class Liquid extends Drawable {
  @drawn source?: DropSource;
  /** For each kind of drop, up to three: the surface and its light edge. */
  @drawn colors: Readonly<Record<number, readonly [base: Color, light: Color]>> = {};
  private seen = -1;

  override lateUpdate(): void {
    const version = this.source?.version ?? -1;
    if (version !== this.seen) this.redraw();
    this.seen = version;
  }
}

export interface CupLayer {
  color: Color;
  /** Its upper edge. */
  light: Color;
  /** Share of the node's height. */
  height: number;
}

/** Layers of liquid in a cup that tilts: their surfaces stay level. */
export class CupLiquid extends Drawable {
  /** From the bottom up, six at most. */
  @drawn layers: readonly CupLayer[] = [];
  /** Degrees anticlockwise by which the cup leans. */
  @drawn tilt = 0;
  @drawn wave: 'still' | 'in' | 'out' = 'still';
  /** The cup's inside: x from its middle, y down from its mouth. Without one, the node's box with round lower corners. */
  @drawn outline?: readonly (readonly [x: number, y: number])[];

  /** How high the surface of each layer stands over the middle of the tilted node, straight up. */
  surfaces(): number[] {
    const { width, height } = this.node;
    let share = 0;
    return this.layers.map((layer) => {
      share += layer.height;
      return surfaceOf(width, height, this.tilt, share);
    });
  }
}

/** The height below which a tilted rectangle holds this share of its area, counted from its middle. */
export function surfaceOf(width: number, height: number, tilt: number, share: number): number {
  const angle = (tilt * Math.PI) / 180;
  // Half of how far each pair of sides reaches up.
  const a = (Math.abs(Math.sin(angle)) * width) / 2;
  const b = (Math.abs(Math.cos(angle)) * height) / 2;
  const slope = Math.min(a, b);
  const top = a + b;
  /** Share below a level: its width grows over the lower corner, stays, and shrinks under the upper one. */
  const below = (level: number): number => {
    const full = 4 * a * b;
    if (!full) return (level + top) / (2 * top);
    const corner = (depth: number) =>
      (Math.min(depth, 2 * slope) ** 2 / 2 + Math.max(0, depth - 2 * slope) * 2 * slope) / full;
    return level < 0 ? corner(level + top) : 1 - corner(top - level);
  };
  let low = -top;
  let high = top;
  for (let i = 0; i < 24; i++) {
    const middle = (low + high) / 2;
    if (below(middle) < share) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}
