import { beforeEach, expect, test } from 'vitest';
import { component, node, stage } from '../../engine';
import { BodyBox, BodyPolygon, RigidBody } from '../../engine/physics';
import { MouseJoint } from './MouseJoint';
import { PhysicsUtil } from './PhysicsUtil';

beforeEach(() => stage.reset());

test('a finger pulls a block by its shape, not by its node, and lets it fall', () => {
  const block = node('block', { x: 300, y: 600, size: [300, 300] }, [
    component(RigidBody),
    component(BodyBox, { size: { width: 80, height: 80 }, offset: { x: 20, y: 0 } }),
    component(MouseJoint),
  ]);
  stage.root.add(block);
  stage.step();
  const drag = (x: number, y: number) => {
    const finger = stage.finger().down(x, y);
    stage.step();
    finger.move(400, 800);
    return finger;
  };
  drag(270, 600).up();
  stage.run(0.2);
  expect(block.y).toBeLessThan(600);
  const finger = drag(300, block.y);
  stage.run(1);
  // Another finger that joins in spoils nothing.
  stage.finger(1).down(block.x, block.y).up();
  stage.run(1);
  const grip = block.toWorld(block.get(MouseJoint)!.touchPos);
  expect(Math.hypot(grip.x - 400, grip.y - 800)).toBeLessThan(15);
  finger.up();
  stage.run(0.5);
  expect(block.y).toBeLessThan(790);
});

test('a thick line gets an outline with two corners for each point', () => {
  const line = node('line');
  const points = [0, 50, 90].map((x) => ({ x, y: 0 }));
  PhysicsUtil.drawPhysicsBox(points, line, 20);
  expect(line.get(BodyPolygon)!.points.map(({ x, y }) => [x, y])).toEqual([
    [0, 10],
    [0, -10],
    [50, -10],
    [90, -10],
    [90, 10],
    [50, 10],
  ]);
});
