/*
 * Draws squares with a node's `Graphics` and asks the `clip` that its `Mask` sets which points let
 * a touch through.
 */
import { expect, test } from 'vitest';
import { component, Graphics, Mask, node, stage } from '..';

/** From one corner to the opposite one; `back` runs the other way round. */
type Square = [low: number, high: number, back?: boolean];

test.each<[string, Square[][], boolean]>([
  ['two fills overlap', [[[0, 60]], [[40, 100]]], true],
  [
    'two pieces of one fill overlap',
    [
      [
        [0, 60],
        [40, 100],
      ],
    ],
    true,
  ],
  [
    'a hole is cut',
    [
      [
        [0, 100],
        [40, 60, true],
      ],
    ],
    false,
  ],
  [
    'a later fill covers a hole',
    [
      [
        [0, 100],
        [40, 60, true],
      ],
      [[30, 70]],
    ],
    true,
  ],
])('touches pass a drawn mask as the eye does where %s', (_, fills, passes) => {
  stage.reset();
  const pen = component(Graphics);
  const masked = node('mask', {}, [pen, component(Mask, { shape: 'graphics' })]);
  stage.root.add(masked);
  for (const squares of fills) {
    for (const [low, high, back] of squares) {
      // Swapping these two corners reverses the winding: a plain square runs anticlockwise, a
      // `back` one clockwise, so 40 to 60 cuts a hole in 0 to 100.
      const [x, y] = back ? [low, high] : [high, low];
      pen.moveTo(low, low);
      pen.lineTo(x, y);
      pen.lineTo(high, high);
      pen.lineTo(y, x);
    }
    pen.fill();
  }
  // 50 lies where the squares meet, 10 in the first square only, 110 outside all. The node stands
  // at the origin, so world and local points agree.
  expect([50, 10, 110].map((at) => masked.clip!({ x: at, y: at }))).toEqual([passes, true, false]);
});
