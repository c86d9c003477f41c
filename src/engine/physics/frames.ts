import { identity, type Matrix, multiply } from '../matrix';
import type { Node } from '../node';

/** How a node's space lies in the world. */
export interface Frame {
  matrix: Matrix;
  /** Degrees, never wrapped. */
  angle: number;
  /** −1 where the space is mirrored. */
  side: number;
}

export interface Pose {
  x: number;
  y: number;
  angle: number;
}

/**
 * World places of many nodes, each parent worked out once. Good for one pass in which no node but those at the
 * ends of the tree moves. Angles are added up along the tree and not read from matrices: a node that is mirrored
 * to face the other way must not turn its body round.
 */
export class Frames {
  private readonly known = new Map<Node, Frame>();

  of(node: Node | undefined): Frame {
    if (!node) return world;
    const known = this.known.get(node);
    if (known) return known;
    const up = this.of(node.parent);
    const frame = {
      matrix: multiply(up.matrix, node.localMatrix()),
      angle: up.angle + up.side * node.angle,
      side: node.scaleX * node.scaleY < 0 ? -up.side : up.side,
    };
    this.known.set(node, frame);
    return frame;
  }

  poseOf(node: Node): Pose {
    const { matrix: m, angle, side } = this.of(node.parent);
    return {
      x: m.a * node.x + m.c * node.y + m.tx,
      y: m.b * node.x + m.d * node.y + m.ty,
      angle: angle + side * node.angle,
    };
  }

  /** From a node's own space to that of its body, which is neither scaled nor mirrored. */
  bodySpace(node: Node): Matrix {
    const { matrix: m, angle } = this.of(node);
    const cos = Math.cos((angle * Math.PI) / 180);
    const sin = Math.sin((angle * Math.PI) / 180);
    return {
      a: cos * m.a + sin * m.b,
      b: cos * m.b - sin * m.a,
      c: cos * m.c + sin * m.d,
      d: cos * m.d - sin * m.c,
      tx: 0,
      ty: 0,
    };
  }
}

const world: Frame = { matrix: identity(), angle: 0, side: 1 };
