/*
 * Checks that a node keeps one speed along a bent line, whether its owner advances it or a tween
 * on the stage does. The stage is reset before each test, and both ways share the same three
 * points.
 */
import { beforeEach, expect, test } from 'vitest';
import { node, stage } from '../../engine';
import { Flight, flyAlong } from './Flight';

const points = [
  { x: 0, y: 0 },
  { x: 100, y: 0 },
  { x: 100, y: 100 },
];
beforeEach(() => stage.reset());

test('a flight carries its step round corners, follows a new end and lands once', () => {
  const piece = node('piece');
  const heard: (number | string)[] = [];
  const flight = new Flight(piece, points, 100, { onPoint: (i) => heard.push(i), done: () => heard.push('done') });
  flight.advance(1.5);
  // Of 150 units, 100 reach the corner and 50 go on down.
  expect([piece.x, piece.y]).toEqual([100, 50]);
  flight.end = { x: 130, y: 50 };
  flight.advance(1);
  flight.advance(1);
  // The new end is 30 units off, so one second lands it and the next reports nothing more.
  expect([piece.x, piece.y, ...heard]).toEqual([130, 50, 0, 1, 2, 'done']);
  expect(points[2]).toEqual({ x: 100, y: 100 });
});

test('a flight that is stopped at a point goes no further and never lands', () => {
  const piece = node('piece');
  const flight: Flight = new Flight(piece, points, 100, {
    onPoint: (i) => i === 1 && flight.stop(),
    done: () => expect.unreachable(),
  });
  // 500 units would cover the whole line, so only the stop holds it at the corner.
  flight.advance(5);
  expect([piece.x, piece.y]).toEqual([100, 0]);
});

test('the tween keeps the same pace', () => {
  const piece = node('piece');
  stage.root.add(piece);
  flyAlong(piece, points, 100);
  stage.run(1.5);
  expect([piece.x, piece.y]).toEqual([100, expect.closeTo(50)]);
});
