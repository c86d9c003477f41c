/*
 * Drives the drawing classes with simulated fingers on a stage and compares the points that reach
 * their Graphics. Each test of a drawing class builds a node through `board`, moves fingers, steps
 * the stage and reads the result through `lines`. The last test calls the pen directly, without
 * touches.
 */
import { beforeEach, expect, test } from 'vitest';
import { component, Graphics, node, type Point, stage } from '../../engine';
import { DrawLogicBase } from './DrawLogicBase';
import { LookLine } from './LookLine';
import { MultiLineDrawLogic } from './MultiLineDrawLogic';

/**
 * `onLoad` looks up a Graphics and a child named "touchNode", so both have to be there when the
 * node joins the stage.
 */
const board = <D extends DrawLogicBase>(type: new () => D): D => {
  const draw = component(type);
  const touch = node('touchNode', { x: 375, y: 600, size: [750, 1200] });
  stage.root.add(node('draw', {}, [draw, component(Graphics), touch]));
  return draw;
};
const lines = (draw: DrawLogicBase) =>
  draw.lineGraphicsCom.shapes.flatMap(({ pieces }) => pieces.map(({ points }) => points));

beforeEach(() => stage.reset());

// Each move strokes its own piece, hence two pieces of two points instead of one of three. After
// `closeTouch` no listener is left, so the count stays at 2.
test('one finger draws a line that stays; another one spoils nothing', () => {
  class Line extends DrawLogicBase {}
  const draw = board(Line);
  const finger = stage.finger(1).down(100, 100).move(110, 100);
  stage.step();
  stage.finger(2).down(500, 500).move(510, 500).up();
  finger.move(120, 100);
  stage.step();
  finger.up();
  stage.step();
  expect(lines(draw)).toEqual([
    [100, 100, 110, 100],
    [110, 100, 120, 100],
  ]);
  draw.closeTouch();
  stage.finger(1).down(100, 100).move(200, 100).up();
  stage.step();
  expect([draw.canTouch, lines(draw).length]).toEqual([false, 2]);
});

test('a line of corners goes on from the last one that was accepted', () => {
  /** Takes the corners of a grid of 100. */
  class Corners extends MultiLineDrawLogic {
    private snap(point: Point, accept: (world: Point) => void): void {
      const corner = { x: 100 * Math.round(point.x / 100), y: 100 * Math.round(point.y / 100) };
      if (Math.hypot(point.x - corner.x, point.y - corner.y) < 15) accept(corner);
    }
    checkTouchStart(): void {
      this.snap(this.touchStartData!.point, this.touchStartData!.sucFn);
    }
    checkTouchMove(): void {
      this.snap(this.touchMoveData!.point, this.touchMoveData!.sucFn);
    }
    checkTouchEnd(): void {}
  }
  const draw = board(Corners);
  const drag = (...points: [number, number][]) => {
    const [first, ...others] = points;
    const finger = stage.finger(1).down(...first);
    for (const point of others) {
      finger.move(...point);
      stage.step();
    }
    return finger;
  };
  // (150, 150) rounds to the corner (200, 200), about 71 away, and is refused. Moves are heard
  // only after a start was accepted, so nothing is fixed and the end clears the line.
  drag([150, 150], [200, 200]).up();
  stage.step();
  expect(lines(draw)).toEqual([]);
  // The start snaps to (100, 100) and the first move fixes (200, 100). (250, 140) is too far from
  // a corner, so it is only the loose end that follows the finger.
  const finger = drag([105, 100], [205, 100], [250, 140]);
  expect(lines(draw)).toEqual([[100, 100, 200, 100, 250, 140]]);
  finger.up();
  stage.step();
  // The second drag keeps `firstPoint`, because corners are already fixed. Accepting (200, 200)
  // redraws without the loose end, so (250, 140) is gone.
  drag([200, 105], [200, 195]);
  expect(lines(draw)).toEqual([[100, 100, 200, 100, 200, 200]]);
});

// The dash count runs on through the corner: the first side ends 2 into a dash of 6, so the second
// begins with the remaining 4, then leaves its gap of 2.
test('dashes go on round the corners of a line', () => {
  const looks = new Map([['#000000', [{ width: 4, colour: '#FFFFFF', dashed: [6, 2] as const }]]]);
  const pen = component(LookLine, { strokeColor: '#000000', looks });
  stage.root.add(node('pen', {}, [pen]));
  pen.moveTo(0, 0);
  pen.lineTo(10, 0);
  pen.lineTo(10, 10);
  pen.stroke();
  const dashes = pen.node.children[0].get(Graphics)!.shapes.flatMap(({ pieces }) => pieces.map(({ points }) => points));
  expect(dashes).toEqual([
    [0, 0, 6, 0],
    [8, 0, 10, 0],
    [10, 0, 10, 4],
    [10, 6, 10, 10],
  ]);
});
