/*
 * Checks boxes worked out by hand against those `pathBox` finds, one short path for each way of
 * writing or bending an outline. Then reads one small picture into its tree and its ids.
 */
import { expect, test } from 'vitest';
import { pathBox } from './box';
import { parseMarkup } from './markup';

// In the curve's row both control points lie at y 8, yet the curve turns at t = 0.5, where y is
// 0.75 · 8 = 6.
test.each([
  ['relative lines after a move, and closing', 'm2 3 4 0 0 5zm10 0h1', [2, 3, 13, 8]],
  ['a curve bulges less than its control points', 'M0 0C0 8 10 8 10 0', [0, 0, 10, 6]],
  ['smooth curves mirror the last control point', 'M0 0c0 4 4 4 4 0s4-4 4 0', [0, -3, 8, 3]],
  ['quadratic curves', 'M0 0Q5 10 10 0T20 0', [0, -5, 20, 5]],
  ['a half circle', 'M0 0A5 5 0 0 1 10 0', [0, -5, 10, 0]],
  ['arcs with flags run together', 'M0 0a5 5 0 0010 0', [0, 0, 10, 5]],
  ['a radius too small for its ends grows', 'M0 0a.1.1 0 01.6.0', [0, -0.3, 0.6, 0]],
  ['numbers run together', 'M.5.5-1-1l1e1-.5', [-1, -1.5, 9, 0.5]],
])('the box of a path: %s', (_, d, expected) => {
  const { left, top, right, bottom } = pathBox(d);
  [left, top, right, bottom].forEach((value, i) => {
    expect(value).toBeCloseTo(expected[i], 5);
  });
});

test('markup is read with its ids, comments and both kinds of quotes', () => {
  // The `<g>` in the comment must not open an element, and the second "a" must not replace the
  // first.
  const { root, ids } = parseMarkup(
    `<?xml version="1.0"?><svg viewBox="0 0 1 1"><!-- <g> --><g id='a' fill="url(#b)"><path d="M0 0"/></g><rect id="a"/></svg>`,
  );
  expect(root.children.map(({ tag }) => tag)).toEqual(['g', 'rect']);
  expect(ids.get('a')).toMatchObject({ tag: 'g', children: [{ tag: 'path' }] });
});
