import { seeded, seedOf } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { Dice } from '../../../kits/makers/Dice';
import { cellSpot, cellsOf, cornerSpot, innerSides } from '../common/stakes/plan';
import { cageSpot, type PullRopeLevel, planOf, shown } from './level';

const seed = 100;

type Wish = [idea: string, columns: number, rows: number, wolves: number, prey: number, ropes: number];
const [fence, gaps, across, both, pens, caged] = [
  'fence one in',
  'use what hangs',
  'a line across',
  'one fence for several',
  'several pens',
  'the cage',
];
const wishes: Wish[] = [
  [fence, 2, 2, 1, 1, 1],
  [fence, 3, 3, 1, 1, 2],
  [gaps, 3, 3, 1, 1, 1],
  [gaps, 3, 4, 1, 1, 2],
  [across, 3, 4, 1, 2, 2],
  [across, 3, 4, 2, 2, 3],
  [gaps, 4, 4, 1, 1, 2],
  [both, 3, 4, 2, 3, 3],
  [both, 4, 4, 2, 2, 3],
  [gaps, 4, 5, 1, 2, 2],
  [across, 3, 4, 2, 3, 4],
  [both, 4, 4, 2, 3, 3],
  [both, 4, 5, 2, 2, 3],
  [both, 4, 4, 3, 3, 4],
  [both, 4, 5, 2, 3, 4],
  [pens, 4, 4, 2, 3, 4],
  [pens, 4, 5, 2, 3, 4],
  [both, 4, 5, 3, 3, 5],
  [caged, 3, 3, 1, 2, 2],
  [pens, 4, 5, 3, 3, 5],
  [both, 4, 5, 3, 4, 5],
  [pens, 4, 5, 3, 4, 6],
  [both, 4, 5, 4, 4, 6],
  [caged, 3, 3, 1, 4, 3],
  [pens, 4, 5, 4, 4, 7],
];

type Side = ReturnType<typeof innerSides>[number];

/** The sides round a set of cells, which are given as bits. */
const rimOf = (bits: number, sides: Side[]) => sides.filter(({ cells: [a, b] }) => ((bits >> a) ^ (bits >> b)) & 1);
const bitsOf = (cells: readonly number[]) => cells.reduce((bits, cell) => bits | (1 << cell), 0);

/** Tries every way to share the empty cells between wolves and prey. */
function shortestFences(wolves: number, empty: number, open: Side[]): Side[][] {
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
function pensOf(cells: number[], open: Side[]): number {
  let pen = cells;
  for (const {
    cells: [a, b],
  } of open)
    pen = pen.map((one, _, now) => (one === now[a] ? now[b] : one));
  return new Set(pen).size;
}

function makeLevel([idea, columns, rows, wolfCount, preyCount, count]: Wish, level: number): PullRopeLevel & Solved {
  const dice = new Dice(seeded(seedOf(seed, 'board', level)));
  const size = { columns, rows };
  const plan = planOf(size);
  const [sides, cells] = [innerSides(plan), cellsOf(plan)];
  const pair = level <= 10 ? 'ape' : level <= 15 ? 'tiger' : level <= 20 ? 'lamb' : 'rabbit';
  const ground = ({ ape: level <= 5 ? 'meadow' : 'dusk', tiger: 'snow', lamb: 'beach', rabbit: 'autumn' } as const)[
    pair
  ];
  for (let tries = 0; tries < 200000; tries++) {
    const mixed = dice.mix(cells);
    const [wolves, prey] = [mixed.splice(0, wolfCount), mixed.splice(0, preyCount)];
    const hung = dice.mix(sides).slice(0, level === 2 ? 0 : Math.round(sides.length * (0.18 + 0.14 * dice.random())));
    const open = sides.filter((side) => !hung.includes(side));
    // What a player tries first: a fence right round every wolf, or round every prey.
    const obvious = Math.min(rimOf(bitsOf(wolves), open).length, rimOf(bitsOf(prey), open).length);
    if (pensOf(cells, open) > 1 || (idea !== fence && obvious <= count + Number(level > 11 && idea !== caged)))
      continue;
    const fences = shortestFences(bitsOf(wolves), bitsOf(mixed), open);
    const board = { idea, ground, pair, ...size, wolves, prey, ropes: hung.map(({ ends }) => ends), count } as const;
    if (idea === caged) {
      if (fences[0].length <= count) continue;
      const way = [cageSpot, cellSpot(plan, wolves[0])].map((spot) => shown(size, spot));
      return { ...board, trick: 'cage', guide: level === 19 ? way : undefined, solution: [{ drag: way }] };
    }
    if (fences[0].length !== count || fences.length > (level < 7 ? 3 : 2)) continue;
    if (
      pensOf(
        cells,
        open.filter((side) => !fences[0].includes(side)),
      ) >
        2 !==
      (idea === pens)
    )
      continue;
    const ways = fences[0].map(({ ends }) => ends.map((corner) => shown(size, cornerSpot(plan, corner))));
    // The main line begins with the second.
    return { ...board, guide: level <= 2 ? ways[0] : undefined, solution: ways.map((drag) => ({ drag })) };
  }
  throw new Error(`Level ${level}: no board was found.`);
}

export const make = () => Object.fromEntries(wishes.map((wish, i) => [83001 + i, makeLevel(wish, i + 1)]));
