/*
 * Works out by plain arithmetic where pieces hang, without running the physics. `settle` moves
 * copies of the starting places, so the caller's points stay as they were.
 */
import type { Point } from '../../../../engine';
import type { Tie } from './RopeDef';

export const far = (a: Point, b: Point) => Math.sqrt((a.x - b.x) ** 2 + (a.y - b.y) ** 2);
/**
 * For a piece this answers the very object in `places`, not a copy; `settle` needs that, since it
 * moves upper pieces through it.
 */
export const upperOf = ([from]: Tie, places: readonly Point[]): Point =>
  typeof from === 'number' ? places[from] : { x: from[0], y: from[1] };

/** Where pieces come to rest on these ropes: they sink and are pulled back, by ever smaller steps. */
export function settle(start: readonly Point[], ties: readonly Tie[]): Point[] {
  const places = start.map(({ x, y }) => ({ x, y }));
  const ropes = ties.map((one) => ({
    a: upperOf(one, places),
    b: places[one[1]],
    length: one[2] * one[3],
    share: typeof one[0] === 'number' ? 0.5 : 0,
  }));
  for (let round = 0; round < 90; round++) {
    // A piece that no rope holds sinks 60 * 24 + 20 * 8 + 10 * 1 = 1610 in all.
    for (const place of places) place.y -= round < 60 ? 24 : round < 80 ? 8 : 1;
    for (let pass = 0; pass < 3; pass++)
      for (const { a, b, length, share } of ropes) {
        // The part of the distance that is too much: a rope of 100 stretched to 125 gives 0.2, so
        // 25 is taken back. Below a peg the piece moves all of it; two pieces move half each. A
        // slack rope gives 0 or less and pulls nothing.
        const over = 1 - length / far(a, b);
        if (over <= 0) continue;
        const dx = (b.x - a.x) * over;
        const dy = (b.y - a.y) * over;
        a.x += dx * share;
        a.y += dy * share;
        b.x -= dx * (1 - share);
        b.y -= dy * (1 - share);
      }
  }
  return places;
}
