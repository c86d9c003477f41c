/*
 * Builds small trees of nodes and checks which scales firstScales picks for painting them, from
 * the scales, turns, tweens and growsTo on the way up to the root.
 */
import { expect, test } from 'vitest';
import { type NodeProps, node, tween } from '../engine';
import { firstScales, type Sides } from './sharpness';

const within = (outer: NodeProps, inner: NodeProps) => {
  const made = node('', inner);
  node('', outer, [made]);
  return made;
};

// Columns: outer node, inner node, stretch, and the expected scales as multiples of the stage's.
// In "nearly alike", 1.3 rounds up to √2 and 1 stays; 1 × 1.5 exceeds √2, so both sides take √2.
test.each<[string, NodeProps, NodeProps, Sides, Sides]>([
  ['as it is', {}, {}, [1, 1], [1, 1]],
  ['a ground that is stretched over the screen', {}, {}, [8, 1], [8, 1]],
  ['one whose node is stretched', { scaleX: 4 }, {}, [1, 1], [4, 1]],
  ['stretched, then turned', {}, { angle: 30 }, [1, 4], [1, 4]],
  ['turned, then stretched', { scaleX: 4 }, { angle: 30 }, [1, 1], [4, 4]],
  ['nearly alike', {}, {}, [1.3, 1], [2 ** 0.5, 2 ** 0.5]],
  ['a card on its edge', {}, { scaleX: 0.05 }, [1, 1], [1, 1]],
  ['a bar that begins to fill', {}, {}, [0, 1], [1, 1]],
  ['half as large', { scale: 0.5 }, {}, [1, 1], [0.5, 0.5]],
])('%s is painted as large as it is shown each way', (_name, outer, inner, stretch, scales) => {
  const found = firstScales(within(outer, inner), 2, stretch);
  expect(found.map((scale) => scale / 2)).toEqual([expect.closeTo(scales[0]), expect.closeTo(scales[1])]);
});

test('what grows is painted for its end', () => {
  const popping = within({}, { scale: 0.3 });
  tween(popping).to(1, { scale: 1 }).start();
  const prepared = within({ scale: 0.4 }, {});
  // growsTo stands in for the parent's own 0.4, while the unfinished tween above counts 0.3 as 1.
  prepared.parent!.growsTo = 2;
  expect([popping, prepared].map((one) => firstScales(one, 1)[0])).toEqual([1, 2]);
});
