/*
 * Drives a route walker by direct calls of its update, and a board with its rider by the stage's
 * clock. At 100 units per second, an update of 0.1 walks 10 units. The log tells steps from the
 * end of the route, while the rounded place shows where leftovers went.
 */
import { beforeEach, expect, test } from 'vitest';
import { component, node, type Point, stage } from '../../engine';
import { RigidBody } from '../../engine/physics';
import { MoveNodeLogic } from './MoveNodeLogic';
import { RouteMove } from './RouteMove';

class Walker extends RouteMove {
  override moveSpeed = 100;
  log: string[] = [];
  beforeMoveCallback(): void {
    this.log.push('step');
  }
  moveAllCallback(): void {
    this.log.push('end');
  }
}

let walker: Walker;
const place = () => [walker.node.x, walker.node.y].map((value) => Math.round(value * 1000) / 1000);
const walk = (...points: [number, number][]) =>
  walker.setWayPoints(points.map(([x, y]) => ({ point: { x, y } as Point })));

beforeEach(() => {
  stage.reset();
  const board = node('board');
  stage.root.add(board);
  walker = board.addComponent(Walker);
});

test('what a step has left over at a point leads on, past several points too', () => {
  walk([10, 0], [10, 10]);
  walker.onUpdate(0.15);
  expect(place()).toEqual([10, 5]);
  walker.onUpdate(0.05);
  expect(place()).toEqual([10, 10]);
  expect(walker.isMoveAllWay).toBe(false);
  walker.onUpdate(0.05);
  // The update before this one reports the end; this one must add nothing to the log.
  walker.onUpdate(0.05);
  expect([walker.isMoveAllWay, walker.log]).toEqual([true, ['step', 'step', 'end']]);

  // Setting new points does not clear the end of a finished route, so the next case needs a fresh
  // walker.
  const other = node('other');
  stage.root.add(other);
  walker = other.addComponent(Walker);
  walk([10, 0], [10, 4], [30, 4]);
  // Of 20 units, 10 lead to the first point, 4 to the second, and 6 go into the last leg.
  walker.onUpdate(0.2);
  expect(place()).toEqual([16, 4]);
});

test('an empty route ends at once; a held one stands still', () => {
  walk([50, 0]);
  walker.onUpdate(0.1);
  walker.pauseMove();
  walker.onUpdate(0.1);
  expect([place(), walker.log]).toEqual([[10, 0], ['step']]);
  walker.resumeMove();
  walker.onUpdate(0.1);
  expect(place()).toEqual([20, 0]);
  // Between two legs there is none to go on with, only the next one to begin.
  walk([30, 0], [40, 0]);
  // New points leave a leg under way untouched: without this stop the walker would still head for
  // x = 50.
  walker.stopMove();
  walker.pauseMove();
  walker.resumeMove();
  walker.onUpdate(0.1);
  expect(place()).toEqual([30, 0]);
  const other = node('other');
  stage.root.add(other);
  walker = other.addComponent(Walker);
  // No points still make a list, an empty one, so the end comes without a step.
  walk();
  walker.onUpdate(0.1);
  expect(walker.log).toEqual(['end']);
});

test('a board goes to and fro and carries its rider', () => {
  const rider = node('rider', { x: 30 }, [component(RigidBody, { type: 'static' })]);
  const board = node('board', { y: 100 }, [component(MoveNodeLogic, { followNode: rider })]);
  stage.root.add(rider);
  stage.root.add(board);
  // Heights are read in tens: 100 to 300 in two thirds of a second, then 300 units in each full
  // second.
  const heights = [2 / 3, 1, 1, 1].map((seconds) => {
    stage.run(seconds);
    return Math.round(board.y / 10);
  });
  expect(heights).toEqual([30, 0, -30, 0]);
  expect([rider.parent, rider.y, rider.get(RigidBody)]).toEqual([board, 85, undefined]);
});
