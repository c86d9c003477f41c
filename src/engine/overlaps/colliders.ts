import { Component } from '../component';
import type { Point, Rect } from '../math';
import { apply, type Matrix } from '../matrix';
import { book } from './book';

/** A collider as it lies in the world. */
export interface WorldShape {
  /** Empty for a circle. */
  points: Point[];
  /** Where the collider's offset lies. */
  centre: Point;
  /** 0 for anything but a circle. */
  radius: number;
  /** Its bounds. */
  box: Rect;
}

/** What components may hear when colliders of their node overlap others. */
export interface OverlapListener {
  onCollisionEnter?(other: Collider, self: Collider): void;
  onCollisionStay?(other: Collider, self: Collider): void;
  onCollisionExit?(other: Collider, self: Collider): void;
}

/** An area that reports overlaps with others. It needs no body and stops nothing. */
export abstract class Collider extends Component {
  tag = 0;
  /** In the node's space. */
  offset: Point = { x: 0, y: 0 };
  /** What it overlaps, as far as it has been reported. */
  readonly touching = new Set<Collider>();

  override onEnable(): void {
    book.add(this);
  }
  override onDisable(): void {
    book.remove(this);
  }

  /** Right whenever it is asked for, also between two steps. */
  worldShape(): WorldShape {
    return this.place(this.node.worldMatrix());
  }

  protected abstract place(matrix: Matrix): WorldShape;
}

export class BoxCollider extends Collider {
  size: { width: number; height: number } = { width: 100, height: 100 };

  protected place(matrix: Matrix): WorldShape {
    const { x, y } = this.offset;
    const right = this.size.width / 2;
    const top = this.size.height / 2;
    const corners = [
      { x: -right, y: -top },
      { x: right, y: -top },
      { x: right, y: top },
      { x: -right, y: top },
    ];
    return polygon(matrix, corners, x, y);
  }
}

export class CircleCollider extends Collider {
  radius = 50;

  protected place(matrix: Matrix): WorldShape {
    const centre = apply(matrix, this.offset);
    const radius = Math.abs(this.radius) * Math.sqrt(matrix.a * matrix.a + matrix.b * matrix.b);
    const box = { x: centre.x - radius, y: centre.y - radius, width: 2 * radius, height: 2 * radius };
    return { points: [], centre, radius, box };
  }
}

/** Any outline, concave ones too. */
export class PolygonCollider extends Collider {
  points: readonly Point[] = [];

  protected place(matrix: Matrix): WorldShape {
    return polygon(matrix, this.points, this.offset.x, this.offset.y);
  }
}

function polygon(matrix: Matrix, corners: readonly Point[], dx: number, dy: number): WorldShape {
  let [left, right, low, high] = [Infinity, -Infinity, Infinity, -Infinity];
  const points = corners.map((corner) => {
    const point = apply(matrix, { x: corner.x + dx, y: corner.y + dy });
    left = Math.min(left, point.x);
    right = Math.max(right, point.x);
    low = Math.min(low, point.y);
    high = Math.max(high, point.y);
    return point;
  });
  const box = { x: left, y: low, width: right - left, height: high - low };
  return { points, centre: apply(matrix, { x: dx, y: dy }), radius: 0, box };
}
