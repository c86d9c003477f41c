import { seeded, seedOf } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { Dice } from '../../../kits/makers/Dice';
import { cellSpot, cellsOf, cornerSpot, type Ends, innerSides } from '../common/stakes/plan';
import { bitsOf, pensOf, refuges, rimOf, shortestFences, slantedFences } from './fences';
import { cageSpot, type PullRopeLevel, planOf, shown } from './level';
import { FindPos } from './PRRDef';
import { pairOf } from './texts';

const seed = 100;

type Wish = [
  idea: string,
  columns: number,
  rows: number,
  wolves: number,
  prey: number,
  ropes: number,
  /** Who may be carried to another cell, or whether ropes reach across one. */
  special?: 'prey' | 'wolf' | 'slanted',
];
const [fence, gaps, across, both, pens, caged, rescued, removed, slanted] = [
  'fence one in',
  'use what hangs',
  'a line across',
  'one fence for several',
  'several pens',
  'the cage',
  'carry the prey away',
  'carry the beast away',
  'a rope across a cell',
];
const wishes: Wish[] = [
  [fence, 2, 2, 1, 1, 1],
  [fence, 3, 3, 1, 1, 2],
  [gaps, 3, 3, 1, 1, 1],
  [rescued, 3, 3, 1, 1, 1, 'prey'],
  [across, 3, 4, 1, 2, 2],
  [pens, 3, 4, 2, 2, 3],
  [both, 3, 4, 2, 3, 3],
  [removed, 3, 4, 2, 2, 2, 'wolf'],
  [slanted, 3, 3, 1, 1, 1, 'slanted'],
  [pens, 4, 4, 2, 3, 4],
  [across, 3, 4, 2, 3, 4],
  [both, 4, 4, 2, 3, 3],
  [rescued, 4, 4, 2, 3, 3, 'prey'],
  [slanted, 3, 4, 2, 1, 2, 'slanted'],
  [both, 4, 5, 2, 3, 4],
  [removed, 4, 4, 3, 3, 3, 'wolf'],
  [pens, 4, 5, 2, 3, 4],
  [slanted, 3, 4, 2, 2, 3, 'slanted'],
  [caged, 3, 3, 1, 2, 2],
  [pens, 4, 5, 3, 3, 5],
  [rescued, 4, 4, 3, 4, 4, 'prey'],
  [pens, 4, 5, 3, 4, 6],
  [both, 4, 5, 4, 4, 6],
  [caged, 3, 3, 1, 4, 3],
  [pens, 4, 5, 4, 4, 7],
];
const grounds = ['meadow', 'beach', 'autumn', 'dusk', 'snow'] as const;

function makeLevel(wish: Wish, level: number): PullRopeLevel & Solved {
  const [idea, columns, rows, wolfCount, preyCount, count, special] = wish;
  const dice = new Dice(seeded(seedOf(seed, 'board', level)));
  const size = { columns, rows };
  const plan = planOf(size);
  const [sides, cells] = [innerSides(plan), cellsOf(plan)];
  const pair = pairOf(level);
  const ground = grounds[Math.floor((level - 1) / 2) % grounds.length];
  const ways = (fence: { ends: Ends }[]) =>
    fence.map(({ ends }) => ends.map((corner) => shown(size, cornerSpot(plan, corner))));
  const isNew = wishes.findIndex(([one]) => one === idea) === level - 1;
  for (let tries = 0; tries < 200000; tries++) {
    const mixed = dice.mix(cells);
    const [wolves, prey] = [mixed.splice(0, wolfCount), mixed.splice(0, preyCount)];
    const hung = dice.mix(sides).slice(0, level === 2 ? 0 : Math.round(sides.length * (0.18 + 0.14 * dice.random())));
    const open = sides.filter((side) => !hung.includes(side));
    // What a player tries first: a fence right round every wolf, or round every prey.
    const obvious = Math.min(rimOf(bitsOf(wolves), open).length, rimOf(bitsOf(prey), open).length);
    if (
      pensOf(cells, open) > 1 ||
      (idea !== fence && obvious <= count + Number(level > 11 && !special && idea !== caged))
    )
      continue;
    const board = { idea, ground, pair, ...size, wolves, prey, ropes: hung.map(({ ends }) => ends), count } as const;
    if (special === 'slanted') {
      const quarters = [...wolves, ...prey].map(() =>
        dice.pick([FindPos.Up, FindPos.Left, FindPos.Down, FindPos.Right]),
      );
      const spots = [...wolves, ...prey].map((cell, i) => 4 * cell + quarters[i]);
      const found = slantedFences(plan, open, spots.slice(0, wolfCount), spots.slice(wolfCount), count);
      if (found.length !== 1 || !found[0].some(({ shuts }) => shuts.length > 1)) continue;
      const drags = ways(found[0]);
      return { ...board, quarters, guide: isNew ? drags[0] : undefined, solution: drags.map((drag) => ({ drag })) };
    }
    const fences = shortestFences(bitsOf(wolves), bitsOf(mixed), open);
    if (idea === caged) {
      if (fences[0].length <= count) continue;
      const way = [cageSpot, cellSpot(plan, wolves[0])].map((spot) => shown(size, spot));
      return { ...board, trick: 'cage', guide: isNew ? way : undefined, solution: [{ drag: way }] };
    }
    if (special) {
      if (fences[0].length <= count) continue;
      const [[carried, ...friends], foes] = special === 'wolf' ? [wolves, prey] : [prey, wolves];
      const found = refuges(carried, friends, foes, cells, open, count);
      if (!found.length || found.length > 2 || found[0].fence.length < count) continue;
      const way = [carried, found[0].cell].map((cell) => shown(size, cellSpot(plan, cell)));
      const solution = [way, ...ways(found[0].fence)].map((drag) => ({ drag }));
      return { ...board, carried: [carried], guide: isNew ? way : undefined, solution };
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
    const drags = ways(fences[0]);
    // The main line begins with the second.
    return { ...board, guide: level <= 2 ? drags[0] : undefined, solution: drags.map((drag) => ({ drag })) };
  }
  throw new Error(`Level ${level}: no board was found.`);
}

export const make = () => Object.fromEntries(wishes.map((wish, i) => [83001 + i, makeLevel(wish, i + 1)]));
