/*
 * Builds the nodes of one fence piece. A fixed piece is a mere picture, a loose one is a body that
 * can be dragged but not turned, and gates and poles are a wing jointed to a pivot. The result
 * keeps the wing as node, for its line and ties, apart from whole, which also holds the pivot and
 * goes into the scene.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { component, type Node, node, type Pieces, pictureNode } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { BodyPolygon } from '../../../engine/physics';
import * as art from './art';
import { type Piece, pointsOf } from './board';
import { GCJoint, GCRigidBody } from './GCColliderMgr';
import { GCPoleHandle } from './GCDef';
import { GCDoublePoleMouseJoint } from './GCDoublePoleMouseJoint';
import type { Fence } from './GCFences';
import { GCMouseJoint } from './GCMouseJoint';

/**
 * Pieces lie flat, so nothing pulls them down, and the damping brings them to rest once they are
 * let go.
 */
const lying = { gravityScale: 0, damping: 8, angularDamping: 8 };

export interface FencePiece extends Fence {
  /** Holds it with its hinge or rail. */
  whole: Node;
}

export function pieceNode(piece: Piece, colour: ToneName): FencePiece {
  const { kind, at, angle, line, grip = [] } = piece;
  const [x, y] = at;
  // The ties sit on both ends of the line and start inactive; the level reads that flag to tell
  // which ends are still open.
  const ties = [line[0], line.at(-1)!].map(([tx, ty]) =>
    pictureNode('tie', art.tie(), { x: tx, y: ty, active: false }),
  );
  const rails = (pieces: Pieces) =>
    node(kind, { x, y, angle }, [pieces, art.fence(line, kind === 'fixed' ? 'wood' : colour), ties]);
  const made = (fence: Node, whole = fence) => ({ node: fence, line: pointsOf(line), ties, whole });
  if (kind === 'fixed') return made(rails([]));

  const shape = component(BodyPolygon, { points: pointsOf(grip), density: 1 });
  if (kind === 'loose') {
    const body = component(GCRigidBody, { ...lying, fixedRotation: true });
    return made(rails([body, shape, component(GCMouseJoint)]));
  }

  // The root stays at the origin, so wing and pivot can use the same x and y and the joint starts
  // with both in one place.
  const root = node(`${kind} root`);
  const pivot = component(GCRigidBody, { ...lying, type: kind === 'gate' ? 'static' : 'dynamic' });
  const turning =
    kind === 'gate' ? component(GCMouseJoint) : component(GCDoublePoleMouseJoint, { root, revoluteJoint: pivot });
  const wing = rails([component(GCRigidBody, lying), shape, component(GCJoint, { other: pivot }), turning]);
  if (kind === 'pole') root.add(pictureNode('rail', art.rail(), { y }));
  root.add(wing);
  root.add(
    node('pivot', { x, y }, [
      pivot,
      pictureNode('look', kind === 'gate' ? art.hinge() : art.slider()),
      kind === 'pole' && [
        // Much heavier than the wing, which would pull it off its rail otherwise.
        component(BodyPolygon, { points: rectCorners({ x: -52, y: -46, width: 104, height: 92 }), density: 200 }),
        component(GCDoublePoleMouseJoint, { root, selfType: GCPoleHandle.位移头, moveDir: { x: 0, y: 1 } }),
      ],
    ]),
  );
  return made(wing, root);
}
