import { beforeEach, expect, test } from 'vitest';
import { component, node, stage } from '../../engine';
import { BodyCircle, RigidBody } from '../../engine/physics';
import { nudge } from './nudge';

beforeEach(() => stage.reset());

test.each([
  ['a plain piece', []],
  ['a body at rest', [component(RigidBody, { type: 'kinematic' }), component(BodyCircle)]],
])(
  '%s is seen to begin its move and comes back, also when it is tapped again on its way, and never leaves its place',
  (_, pieces) => {
    const piece = node('piece', { x: 300, y: 300 }, pieces);
    stage.root.add(piece);
    nudge(piece, { x: 20 });
    stage.run(0.1);
    expect(piece.behind!.x).toBeGreaterThan(10);
    nudge(piece, { angle: 20 });
    stage.run(0.1);
    expect(piece.behind).toEqual({ x: 0, y: 0, angle: expect.closeTo(20, -1) });
    expect([piece.x, piece.angle]).toEqual([300, 0]);
    stage.run(0.5);
    expect(piece.behind).toBeUndefined();
  },
);
