/*
 * Checks `CellLayout`'s arithmetic against the boxes of nodes placed by `middleOf`: for one
 * finger, both ways have to give the same cell and index.
 */
import { expect, test } from 'vitest';
import { node } from '../../engine';
import { CellLayout, indexUnder, nearestNode } from './underFinger';

test('layout and nodes agree on the cell under a finger, also on a moved and scaled board', () => {
  const layout = new CellLayout(2, 3, 100, 80);
  const cells = layout.cells.map((cell) => node('cell', { ...layout.middleOf(cell), size: [100, 80] }));
  const grid = node('grid', { x: 300, y: 500, scale: 2 }, cells);
  const finger = { x: 300 + 2 * 140, y: 500 - 2 * 70 };
  expect(layout.cellAt(grid.toLocal(finger))).toEqual({ x: 1, y: 2 });
  expect(indexUnder(grid, finger)).toBe(layout.indexOf({ x: 1, y: 2 }));
  // In the grid the finger is at (140, −70), the middle of cell 5 at (100, −40): exactly 50 apart,
  // so a reach includes its limit.
  expect([nearestNode(cells, finger, 50), nearestNode(cells, finger, 49)]).toEqual([cells[5], undefined]);

  // In the grid (50, 25), on the border that cells 1 and 2 share.
  const onEdge = { x: 400, y: 550 };
  expect([indexUnder(grid, onEdge, 'first'), indexUnder(grid, onEdge, 'last')]).toEqual([1, 2]);
  const beside = { x: -10, y: 500 };
  expect([indexUnder(grid, beside), layout.cellAt(grid.toLocal(beside))]).toEqual([-1, undefined]);
});
