import { type Node, type Point, PolygonCollider } from '../../engine';
import { pointInPolygon, polygonsMeet, segmentMeetsPolygon } from '../../engine/geometry';

/** A piece's own shape, for rules that ask where a piece lies and what it covers. */
export class Outline {
  constructor(
    readonly node: Node,
    /** In the node's space. */
    readonly points: readonly Point[],
  ) {}

  /** Takes the points of the node's polygon collider; the collider itself goes, unless it shall report overlaps too. */
  static of(node: Node, keepCollider = false): Outline {
    const collider = node.get(PolygonCollider);
    if (!collider) throw new Error(`"${node.name}" has no polygon collider to take its outline from.`);
    const { x, y } = collider.offset;
    if (!keepCollider) node.removeComponent(collider);
    return new Outline(
      node,
      collider.points.map((point) => ({ x: point.x + x, y: point.y + y })),
    );
  }

  /** As it lies in the world now. */
  world(): Point[] {
    return worldPolygon(this.node, this.points);
  }
  holds(world: Point): boolean {
    return pointInPolygon(this.node.toLocal(world), this.points);
  }
  meets(other: Outline | readonly Point[]): boolean {
    return polygonsMeet(this.world(), other instanceof Outline ? other.world() : other);
  }
  /** Every corner of the other one lies inside. */
  contains(other: Outline | readonly Point[]): boolean {
    return (other instanceof Outline ? other.world() : other).every((corner) => this.holds(corner));
  }
}

export const worldPolygon = (node: Node, points: readonly Point[]): Point[] => points.map((p) => node.toWorld(p));

/** A stroke cuts when it crosses some outline and both its ends lie outside that one. */
export const strokeCuts = (a: Point, b: Point, outlines: readonly (readonly Point[])[]): boolean =>
  outlines.some((outline) => {
    const isOutside = !pointInPolygon(a, outline) && !pointInPolygon(b, outline);
    return isOutside && segmentMeetsPolygon(a, b, outline);
  });
