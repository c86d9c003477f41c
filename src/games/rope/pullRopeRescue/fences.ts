import { cellsOf, cornersOf, type Ends, type innerSides, type Plan } from '../common/stakes/plan';
import { FindPos } from './PRRDef';

export type Side = ReturnType<typeof innerSides>[number];

/** The sides round a set of cells, which are given as bits. */
export const rimOf = (bits: number, sides: Side[]) =>
  sides.filter(({ cells: [a, b] }) => ((bits >> a) ^ (bits >> b)) & 1);
export const bitsOf = (cells: readonly number[]) => cells.reduce((bits, cell) => bits | (1 << cell), 0);

/** Tries every way to share the empty cells between wolves and prey. */
export function shortestFences(wolves: number, empty: number, open: Side[]): Side[][] {
  let best: number[] = [];
  let least = open.length;
  for (let part = empty; ; part = (part - 1) & empty) {
    const bits = part | wolves;
    let count = 0;
    for (let i = 0; i < open.length && count <= least; i++)
      count += ((bits >> open[i].cells[0]) ^ (bits >> open[i].cells[1])) & 1;
    if (count < least) [best, least] = [[], count];
    if (count === least) best.push(bits);
    if (!part) return best.map((one) => rimOf(one, open));
  }
}

/** Into how many pens the yard falls. */
export function pensOf(cells: number[], open: Side[]): number {
  let pen = cells;
  for (const {
    cells: [a, b],
  } of open)
    pen = pen.map((one, _, now) => (one === now[a] ? now[b] : one));
  return new Set(pen).size;
}

/** The cells where a single piece has to be carried, if `count` ropes are then enough, and one way to lay them. */
export function refuges(one: number, friends: number[], foes: number[], cells: number[], open: Side[], count: number) {
  const empty = cells.filter((cell) => cell !== one && !friends.includes(cell) && !foes.includes(cell));
  return empty.flatMap((cell) => {
    const free = bitsOf([one, ...empty]) & ~(1 << cell);
    const fences = shortestFences(bitsOf([cell, ...friends]), free, open);
    return fences[0].length <= count ? [{ cell, fence: fences[0] }] : [];
  });
}

/**
 * All ways to part wolves from prey by so many ropes, some of them across a cell; none if fewer are enough. Places are
 * quarters of cells, counted four by four.
 */
export function slantedFences(plan: Plan, open: Side[], wolves: number[], prey: number[], count: number) {
  const { Up, Left, Down, Right } = FindPos;
  const ropes: { ends: Ends; shuts: [number, number][] }[] = [
    ...open.map(({ ends, cells: [a, b] }) => {
      const [from, to] = b > a ? [Right, Left] : [Up, Down];
      return { ends, shuts: [[4 * a + from, 4 * b + to]] as [number, number][] };
    }),
    ...cellsOf(plan).flatMap((cell) => {
      const corners = cornersOf(plan, cell);
      const inside = (pairs: FindPos[][]) => pairs.map(([a, b]): [number, number] => [4 * cell + a, 4 * cell + b]);
      return [
        {
          ends: [corners[0], corners[2]] as const,
          shuts: inside([
            [Up, Left],
            [Right, Down],
          ]),
        },
        {
          ends: [corners[1], corners[3]] as const,
          shuts: inside([
            [Up, Right],
            [Left, Down],
          ]),
        },
      ];
    }),
  ];
  const isParted = (laid: typeof ropes) => {
    const reached = new Set(wolves);
    const ways = ropes.filter((rope) => !laid.includes(rope)).flatMap(({ shuts }) => shuts);
    for (let size = 0; size < reached.size; ) {
      size = reached.size;
      for (const way of ways) if (way.some((end) => reached.has(end))) for (const end of way) reached.add(end);
    }
    return !prey.some((one) => reached.has(one));
  };
  const choose = (many: number, from = 0): (typeof ropes)[] =>
    many ? ropes.slice(from).flatMap((rope, i) => choose(many - 1, from + i + 1).map((rest) => [rope, ...rest])) : [[]];
  return choose(count - 1).some(isParted) ? [] : choose(count).filter(isParted);
}
