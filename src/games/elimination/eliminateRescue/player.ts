/*
 * Searches a grid of kinds for the next swap to play and leaves the grid itself untouched. One
 * search pulls distant cells step by step into a single line; the other tries neighbouring swaps
 * on copies and scores what they clear. Both answer in [line, column] slots.
 */
import { type Kinds, runsOf, type Slot, transposed } from './model';

export type Swap = readonly [from: Slot, to: Slot];

export const swapWord = (swap: Swap): string => swap.join('>');

export function swapped(kinds: Kinds, [[a, b], [c, d]]: Swap): Kinds {
  const next = kinds.map((line) => [...line]);
  [next[a][b], next[c][d]] = [next[c][d], next[a][b]];
  return next;
}

/** The next swap towards the whole line, or column, that is nearest to done. */
export function gatherLine(kinds: Kinds, columns: boolean): Swap | undefined {
  const grid = columns ? transposed(kinds) : kinds;
  let best: { cost: number; swap?: Swap } = { cost: Number.POSITIVE_INFINITY };
  for (const [l, line] of grid.entries())
    for (const kind of new Set(grid.flat())) {
      // Cells already in line `l` are not spare, and `shift` below uses each spare up, so none
      // fills two gaps.
      const spare = grid.flatMap((other, a) => other.flatMap((k, b) => (k === kind && a !== l ? [[a, b]] : [])));
      let cost = 0;
      let swap: Swap | undefined;
      for (const c of line.keys()) {
        if (line[c] === kind) continue;
        const far = ([a, b]: number[]) => Math.abs(a - l) + Math.abs(b - c);
        const near = spare.sort((p, q) => far(p) - far(q)).shift();
        cost += near ? far(near) : Number.POSITIVE_INFINITY;
        if (!near) break;
        const [a, b] = near;
        swap ??= [[a, b], b === c ? [a + Math.sign(l - a), b] : [a, b + Math.sign(c - b)]];
      }
      // A kind with too few cells costs Infinity, which is not below the starting cost, so it is
      // never chosen.
      if (swap && cost < best.cost) best = { cost, swap };
    }
  if (!best.swap || !columns) return best.swap;
  const [[a, b], [c, d]] = best.swap;
  return [
    [b, a],
    [d, c],
  ];
}

/** One or two swaps within reach that clear something of worth: the best single one, or else the first pair. */
export function findRun(
  kinds: Kinds,
  worth: (cleared: Slot[], kinds: Kinds) => number,
  inReach: (slot: Slot) => boolean = () => true,
): Swap[] {
  // A neighbour beyond the edge reads as undefined, which fails the comparison and drops the swap.
  const holds = (slot: Slot) => kinds[slot[0]]?.[slot[1]] >= 0 && inReach(slot);
  const swaps = kinds
    .flatMap((line, l) =>
      line.flatMap((_, c): Swap[] => [
        [
          [l, c],
          [l + 1, c],
        ],
        [
          [l, c],
          [l, c + 1],
        ],
      ]),
    )
    .filter((swap) => swap.every(holds));
  const judge = (from: Kinds, swap: Swap) => {
    const next = swapped(from, swap);
    const cleared = runsOf(next).filter(([l, c]) => next[l][c] >= 0);
    return { swap, next, clears: cleared.length > 0, worth: cleared.length ? worth(cleared, next) : 0 };
  };
  const firsts = swaps.map((swap) => judge(kinds, swap)).sort((a, b) => b.worth - a.worth);
  if (firsts[0]?.worth > 0) return [firsts[0].swap];
  for (const { swap, next, clears } of firsts) {
    const [[l, c]] = swap;
    const near = swaps.filter(([[a, b]]) => Math.abs(a - l) + Math.abs(b - c) < 4);
    // A first swap that clears something is passed over, since `next` shows the board before the
    // cleared cells go.
    const second = !clears && near.find((other) => judge(next, other).worth > 0);
    if (second) return [swap, second];
  }
  return [];
}
