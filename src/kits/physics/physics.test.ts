/*
 * Checks the drag joint and the thick-line outline on the engine's stage, which is stepped by
 * hand. The drag tests press, step, move and run on, then read where the blocks ended up. The
 * stage is shared, so it is reset before each test.
 */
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
  // The shape spans x 280 to 360, so a press at 270 lies on the node but misses the body, and the
  // block just falls.
  drag(270, 600).up();
  stage.run(0.2);
  expect(block.y).toBeLessThan(600);
  const finger = drag(300, block.y);
  stage.run(1);
  // Another finger that joins in spoils nothing.
  stage.finger(1).down(block.x, block.y).up();
  stage.run(1);
  // `touchPos` is in the node's space, so converting it back gives the gripped spot even if the
  // block has turned.
  const grip = block.toWorld(block.get(MouseJoint)!.touchPos);
  expect(Math.hypot(grip.x - 400, grip.y - 800)).toBeLessThan(15);
  finger.up();
  stage.run(0.5);
  expect(block.y).toBeLessThan(790);
});

test('while one piece is held, another finger moves none', () => {
  // Without gravity, a block that nobody drags stays at 600.
  const blocks = [200, 500].map((x) =>
    node('block', { x, y: 600, size: [80, 80] }, [
      component(RigidBody, { gravityScale: 0 }),
      component(BodyBox, { size: { width: 80, height: 80 } }),
      component(MouseJoint),
    ]),
  );
  for (const block of blocks) stage.root.add(block);
  stage.step();
  const fingers = blocks.map(({ x, y }, i) => stage.finger(i).down(x, y));
  stage.step();
  for (const [i, finger] of fingers.entries()) finger.move(blocks[i].x, 900);
  stage.run(1);
  expect(blocks.map(({ y }) => y > 800)).toEqual([true, false]);
  for (const finger of fingers) finger.up();
  // Once both fingers are up, the second one may lead.
  stage.step();
  const later = stage.finger(1).down(blocks[1].x, blocks[1].y);
  stage.step();
  later.move(blocks[1].x, 900);
  stage.run(1);
  expect(blocks[1].y).toBeGreaterThan(800);
});

test('a thick line gets an outline with two corners for each point', () => {
  const line = node('line');
  const points = [0, 50, 90].map((x) => ({ x, y: 0 }));
  PhysicsUtil.drawPhysicsBox(points, line, 20);
  // Half the width is 10, so the outline runs along y = -10 and returns along y = 10.
  expect(line.get(BodyPolygon)!.points.map(({ x, y }) => [x, y])).toEqual([
    [0, 10],
    [0, -10],
    [50, -10],
    [90, -10],
    [90, 10],
    [50, 10],
  ]);
});
