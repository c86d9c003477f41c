/*
 * Runs the path finder on small grids drawn as text, then on random ones. The drawn grids pin
 * exact ways and the treatment of the ends; the random ones compare reachability and length with a
 * plain ring search that shares only the grid.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../engine/random';
import { AStartOpt } from './AStartOpt';
import { GridData } from './GridData';

/** "S" start, "E" end, "#" blocked; one text for each x. */
function search(lines: string[], finder = new AStartOpt()) {
  const grid = new GridData(lines.length, lines[0].length);
  lines.forEach((line, x) => {
    [...line].forEach((cell, y) => {
      if (cell === 'S') grid.setStartNode(x, y);
      if (cell === 'E') grid.setEndNode(x, y);
      if (cell === '#') grid.setWalkable(x, y, false);
    });
  });
  return { grid, finder, found: finder.findPath(grid) };
}

/**
 * Writes each node as x then y without a separator, which is clear only for one-digit coordinates.
 */
const way = (finder: AStartOpt) => finder.path.map(({ x, y }) => `${x}${y}`).join(' ');

test('finds the way round walls, and none where there is none', () => {
  const { finder } = search(['S#..', '.#.E', '....']);
  // From 22 the way over 23 is just as long, so this also pins which of two equal ways wins.
  expect(way(finder)).toBe('00 10 20 21 22 12 13');
  const { found } = search(['S#E'], finder);
  expect(found).toBe(false);
  // A failed search builds no path, so the finder still holds the earlier one.
  expect(way(finder)).toBe('00 10 20 21 22 12 13');
});

test('the ends are special', () => {
  const { grid, finder } = search(['S.E']);
  grid.clearNodeFlag();
  // With start and end the same the loop never runs, and the path is that one node.
  expect(finder.findPathOnce(grid, grid.startNode, grid.startNode)).toBe(true);
  expect(way(finder)).toBe('00');
  grid.clearNodeFlag();
  grid.setWalkable(0, 0, false);
  // Only neighbours are tested for being walkable, so a blocked start still works while a blocked
  // end is never reached.
  expect(finder.findPath(grid)).toBe(true);
  grid.clearNodeFlag();
  grid.setWalkable(0, 2, false);
  expect(finder.findPath(grid)).toBe(false);
});

test('ways are shortest on random grids', () => {
  const random = seeded(11);
  for (let run = 0; run < 300; run++) {
    const lines = Array.from({ length: 9 }, () =>
      Array.from({ length: 12 }, () => (random() < 0.3 ? '#' : '.')).join(''),
    );
    lines[0] = `S${lines[0].slice(1)}`;
    lines[8] = `${lines[8].slice(0, -1)}E`;
    const { grid, finder, found } = search(lines);
    // Rings of equal distance round the start.
    let ring = [grid.startNode];
    const seen = new Set(ring);
    let steps = 0;
    // Ends with an empty ring if the end is cut off. Adding to `seen` inside the filter keeps a
    // node from entering a ring twice.
    while (ring.length && !seen.has(grid.endNode)) {
      ring = ring.flatMap(({ x, y }) =>
        [grid._nodes[x - 1]?.[y], grid._nodes[x + 1]?.[y], grid._nodes[x][y - 1], grid._nodes[x][y + 1]].filter(
          (node) => node?.walkable && !seen.has(node) && seen.add(node),
        ),
      );
      steps++;
    }
    expect(found).toBe(seen.has(grid.endNode));
    // A path counts nodes, including the start, so it is one longer than the steps.
    if (found) expect(finder.path).toHaveLength(steps + 1);
  }
});
