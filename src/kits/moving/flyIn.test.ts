/*
 * Checks where a flown piece is seen in the world at chosen moments and that it ends at its own
 * local place. The tests advance the stage's clock themselves, and each builds its nodes on a
 * freshly reset stage.
 */
import { beforeEach, expect, test } from 'vitest';
import { node, stage } from '../../engine';
import { flyIn } from './flyIn';

beforeEach(() => stage.reset());

test('a piece is seen on its way round a corner to a place that sets off later, and lands there once', () => {
  const piece = node('piece', { x: 10 });
  const holder = node('holder', {}, [piece]);
  stage.root.add(holder);
  const heard: (number | string)[] = [];
  flyIn(piece, [piece.worldPlace, { x: 10, y: 100 }], {
    seconds: 1,
    wait: 0.5,
    onPoint: (corner) => heard.push(corner),
    done: () => heard.push('done'),
  });
  stage.run(0.4);
  expect(piece.worldPlace).toEqual({ x: 10, y: 0 });
  // The end of the way shifts from (10, 0) to (110, 100), so the way becomes 100 + 100 units; half
  // a second into the flight the eased share is 0.5, which is the corner.
  Object.assign(holder, { x: 100, y: 100 });
  stage.run(0.6);
  const { x, y } = piece.worldPlace;
  expect([Math.round(x / 10), Math.round(y / 10), ...heard]).toEqual([1, 10]);
  stage.run(1);
  expect([piece.x, piece.y, ...heard]).toEqual([10, 0, 1, 'done']);
});

test('nobody has to hear of the corners', () => {
  const piece = node('piece');
  stage.root.add(piece);
  flyIn(
    piece,
    [
      { x: 50, y: 0 },
      { x: 50, y: 50 },
      { x: 0, y: 50 },
    ],
    { speed: 1000 },
  );
  stage.run(0.3);
  expect([piece.x, piece.y]).toEqual([0, 0]);
});

test('who is turned round at a corner is seen nowhere but on the way, and lands', () => {
  const look = node('look');
  const walker = node('walker', { x: -200 }, [look]);
  stage.root.add(walker);
  const way = [
    { x: 200, y: 0 },
    { x: 200, y: -100 },
  ];
  let landings = 0;
  // Has to run before the place of that frame is set: a local x near 400 kept through the turn
  // would show the look near −600.
  const turn = () => {
    walker.scaleX = -1;
  };
  flyIn(look, way, { wait: 0.1, seconds: 0.2, onPoint: turn, done: () => landings++ });
  let farthest = 0;
  for (let step = 0; step < 30; step++) {
    stage.step();
    farthest = Math.max(farthest, Math.abs(look.worldPlace.x));
  }
  expect([Math.round(farthest), landings]).toEqual([200, 1]);
});
