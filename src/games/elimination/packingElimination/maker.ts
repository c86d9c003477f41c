/*
 * Turns the hand-written plans into level data and attaches the seeds with which each level can be
 * won. For each candidate seed it plays a whole game without nodes, with the same dealer and map
 * rules as the level and quickPlacement choosing the moves. Only seeds that end in a win are kept.
 */
import { seeded } from '../../../engine/random';
import type { Carton } from './Carton';
import { dealer, PackingEliminationMap } from './PackingEliminationMap';
import { placeAtOnce, quickPlacement } from './quickPlayer';
import type { PackingLevel } from './things';

const box = (boxPrefabId: number, ...itemIds: number[]) => ({ boxPrefabId, itemIds });
/**
 * Row 0 is the bottom row, the last one in the map string.
 */
const at = (column: number, row: number, cfg: ReturnType<typeof box>) => ({ ...cfg, column, row });
/**
 * open(2, 3) gives "... ...", the space-separated form that levelOf splits into rows.
 */
const open = (rows: number, columns: number) => Array(rows).fill('.'.repeat(columns)).join(' ');

/**
 * Targets pair with the first items by position, so ordered kinds come first and any extra kinds
 * are never asked for. A prefab listed twice in boxes is drawn twice as often: in 1, 2, 2, 3, 4, 5
 * it comes 2 times in 6.
 */
type Plan = [
  idea: string,
  map: string,
  boxes: number[],
  items: number[],
  targets: number[],
  steps: number,
  more?: Partial<PackingLevel>,
];

/**
 * The position sets the level number and the first seed tried, so new plans belong at the end if
 * the existing levels are to stay the same.
 */
const plans: Plan[] = [
  [
    'neighbours gather one kind',
    open(4, 4),
    [1, 2, 3],
    [1, 2],
    [4, 4],
    8,
    {
      presets: [at(0, 0, box(3, 1, 1, 1))],
      startBoxCfgs: [box(1, 1), box(3, 2, 2), box(3, 2, 2, 1)],
    },
  ],
  [
    'mixed boxes sort each other',
    open(5, 5),
    [1, 2, 3],
    [1, 2, 3],
    [6, 6, 6],
    20,
    { presets: [at(0, 3, box(3, 1, 3)), at(3, 0, box(3, 2, 2, 3))] },
  ],
  [
    'one box between two',
    open(5, 5),
    [1, 2, 3, 4],
    [4, 5, 6],
    [6, 6, 4],
    18,
    {
      presets: [at(0, 1, box(3, 4, 4, 4)), at(3, 1, box(3, 5, 5, 5))],
      startBoxCfgs: [box(4, 4, 5)],
    },
  ],
  [
    'a hole in the middle',
    '..... ..... ..#.. ..#.. ..... .....',
    [1, 2, 3, 4],
    [4, 5, 6],
    [10, 10, 10],
    26,
    { presets: [at(0, 2, box(3, 4, 6)), at(4, 3, box(4, 5, 6))] },
  ],
  [
    'big crates score six',
    open(5, 5),
    [1, 2, 3, 5],
    [7, 8, 1],
    [8, 8, 6],
    21,
    { presets: [at(0, 0, box(5, 7, 7, 7, 7))] },
  ],
  [
    'a fourth kind that nobody ordered',
    open(6, 5),
    [1, 2, 3, 4],
    [7, 8, 1, 2],
    [8, 8, 8],
    28,
    { presets: [at(0, 4, box(3, 2, 2, 7)), at(3, 0, box(3, 8, 1))] },
  ],
  [
    'no corners',
    '#...# ..... ..... ..... ..... #...#',
    [1, 2, 3, 4],
    [3, 6, 8],
    [8, 8, 8],
    23,
    { presets: [at(2, 2, box(2, 3))] },
  ],
  [
    'two rooms and a waist',
    '..... ..... #...# #...# ..... .....',
    [1, 2, 3, 4],
    [3, 6, 8, 5],
    [6, 6, 6, 6],
    26,
    { presets: [at(0, 4, box(3, 3, 3, 5)), at(3, 0, box(3, 6, 8, 8))] },
  ],
  [
    'clear the cluttered store',
    open(6, 5),
    [1, 2, 3, 4],
    [1, 4, 7, 2],
    [6, 6, 6, 6],
    21,
    {
      presets: [
        at(0, 0, box(3, 1, 4, 4)),
        at(3, 0, box(3, 7, 2, 2)),
        at(0, 4, box(3, 7, 7, 1)),
        at(3, 4, box(3, 2, 1, 1)),
      ],
    },
  ],
  [
    'four orders, all sizes',
    '....# ..... ..... ..... ..... #....',
    [1, 2, 2, 3, 4, 5],
    [1, 4, 7, 2],
    [8, 8, 8, 8],
    32,
    { presets: [at(0, 3, box(5, 4, 4, 4, 7))] },
  ],
];

function wins(level: PackingLevel, seed: number): boolean {
  const map = new PackingEliminationMap(level).addPresets();
  const deal = dealer(level, seeded(seed));
  let tray: (Carton | undefined)[] = [];
  // One step is one placed box. The win is tested before each step, so a win with the very last
  // box is found only by the return below.
  for (let step = 0; step < level.remainStep && !map.isWin(); step++) {
    // A new tray is dealt only once all boxes of the old one are placed, and a tray in which
    // nothing fits loses the game.
    if (!tray.some(Boolean)) tray = deal();
    const chosen = quickPlacement(map, tray);
    if (!chosen) return false;
    placeAtOnce(map, tray[chosen.slot]!, chosen.rect);
    tray[chosen.slot] = undefined;
  }
  return map.isWin();
}

/** The boxes come by plain chance; only deals that the quick player can't win are left out. */
function levelOf([idea, map, levelBoxCfg, levelItemCfg, targets, remainStep, more]: Plan, stage: number) {
  // Takes the kind from the same position in the item list: items 7, 8, 1, 2 with targets 8, 8, 8
  // order 7, 8 and 1, while 2 only gets in the way.
  const levelTarget = targets.map((num, i) => ({ itemId: levelItemCfg[i], num }));
  const level: PackingLevel = {
    map: map.split(' '),
    presets: [],
    startBoxCfgs: [],
    levelBoxCfg,
    levelItemCfg,
    levelTarget,
    remainStep,
    seeds: [],
    ...more,
  };
  // Stage 2 starts at seed 2000, stage 3 at 3000. The search goes on until 30 seeds are found, so
  // a plan has to be winnable for the quick player; tighter targets or fewer steps make it run
  // longer.
  for (let seed = 1000 * stage; level.seeds.length < 30; seed++) if (wins(level, seed)) level.seeds.push(seed);
  return { ...level, idea, solution: [{ bot: 20 }] };
}

/**
 * Keys count from 1, like the stage numbers.
 */
export const make = (): Record<number, PackingLevel> =>
  Object.fromEntries(plans.map((plan, i) => [i + 1, levelOf(plan, i + 1)]));
