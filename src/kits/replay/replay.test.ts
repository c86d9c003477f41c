import { beforeEach, expect, test } from 'vitest';
import { node, stage } from '../../engine';
import { replay } from './replay';
import type { Solution } from './solution';

beforeEach(() => stage.reset());

function touchesOf(solution: Solution, words?: (move: string) => Solution): string[] {
  const root = node('root', { x: 375, y: 667, size: [750, 1334] });
  stage.root.add(root);
  const log: string[] = [];
  const begun = stage.now;
  for (const type of ['start', 'end'] as const)
    root.on(
      type,
      ({ id, location }) => {
        const { x, y } = root.toLocal(location);
        log.push(`${type} ${id} ${Math.round(x)},${Math.round(y)} @${((stage.now - begun) / 1000).toFixed(1)}`);
      },
      log,
    );
  for (const _ of replay(solution, { root, words, heard: () => false })) stage.step();
  stage.step();
  return log;
}

test('drags end on their last point after the time given, whatever their legs', () => {
  expect(
    touchesOf([
      {
        drag: [
          [0, 0],
          [100, 0],
          [100, 50],
        ],
        for: 1,
      },
    ]),
  ).toEqual(['start 0 0,0 @0.0', 'end 0 100,50 @1.0']);
  expect(
    touchesOf([
      {
        drag: [
          [-320, 0],
          [320, 0],
        ],
      },
    ])[1],
  ).toBe('end 0 320,0 @0.8');
});

test('two fingers, double taps and own words', () => {
  const moves = touchesOf(
    [
      {
        drag: [
          [0, 0],
          [10, 0],
        ],
        with: [
          [50, 0],
          [60, 0],
        ],
      },
      'pair',
      { tap: [9, 9], at: 3 },
    ],
    () => [{ tap: [1, 2], times: 2 }],
  );
  expect(moves.map((line) => line.split(' @')[0])).toEqual([
    'start 0 0,0',
    'start 1 50,0',
    'end 0 10,0',
    'end 1 60,0',
    'start 0 1,2',
    'end 0 1,2',
    'start 0 1,2',
    'end 0 1,2',
    'start 0 9,9',
    'end 0 9,9',
  ]);
  expect(moves.at(-2)).toContain('@3.0');
});
