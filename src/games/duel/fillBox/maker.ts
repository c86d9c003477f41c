/*
 * Builds the settings of the whole list of levels, keyed by prefab id. `make` walks the config
 * list, gives each level number its own seeded dice, and takes one of three ways: `pen` for a
 * level with an overhang, `stroke` for those in `strokeLevels`, or `circleBoardFor` with a wish
 * made from the level's rank. Within a level the dice are drawn in sequence, so an added or moved
 * draw changes what comes after it there.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { circleBoardFor, type Feature } from '../common/circleCat/drafts';
import { HexGrid } from '../common/circleCat/hex';
import { FillBoxLevelConfigJson } from './FillBoxLevelConfig.json';
import { type PenPlan, penFor } from './pen/drafts';
import { penLayout } from './pen/level';
import { isGirlAt, overhangOf, strokeLevels } from './runs';

/**
 * Taken in turn by place in the list: level 1 gets meadow, level 5 dusk, level 6 meadow again.
 */
const grounds = ['meadow', 'beach', 'autumn', 'snow', 'dusk'] as const;

const wall = 'close the gaps, and the way round above';
const corner = 'the way round the corner';
/**
 * Keyed by level number. A level for which `overhangOf` gives a value needs an entry here, since
 * `pen` destructures it without a check. The stock is also the exact size of the cut that `penFor`
 * looks for, so a plan that no map fits makes it throw once its tries are used up.
 */
const pens: Readonly<Record<number, PenPlan>> = {
  1: { idea: 'wall in, also from above', columns: 5, rows: 6, stock: 3, ring: true },
  2: { idea: 'wall in, also from above', columns: 6, rows: 7, stock: 3, ring: true },
  3: { idea: wall, columns: 6, rows: 7, stock: 2 },
  4: { idea: wall, columns: 6, rows: 7, stock: 3 },
  5: { idea: 'shut both attackers in', columns: 7, rows: 8, stock: 3, movers: 2, wide: 'all' },
  6: { idea: 'three gaps far apart', columns: 7, rows: 8, stock: 3, wide: 'all', places: 3 },
  7: { idea: 'two to protect', columns: 7, rows: 8, stock: 4, movers: 2, targets: 2, wide: 'targets', places: 2 },
  8: { idea: 'four gaps far apart', columns: 7, rows: 9, stock: 4, movers: 3, targets: 2, wide: 'all', places: 4 },
  50: { idea: corner, columns: 6, rows: 7, stock: 3, ring: true },
  51: { idea: `${corner}, two attackers`, columns: 6, rows: 7, stock: 3, movers: 2 },
  52: { idea: `${corner}, two to protect`, columns: 6, rows: 7, stock: 4, movers: 2, targets: 2 },
  68: { idea: `${corner}, two attackers`, columns: 7, rows: 8, stock: 3, movers: 2 },
  69: { idea: `${corner}, three attackers`, columns: 7, rows: 8, stock: 3, movers: 3 },
  70: { idea: `${corner}, two to protect`, columns: 7, rows: 9, stock: 3, movers: 2, targets: 2 },
  71: { idea: `${corner}, two to protect`, columns: 8, rows: 9, stock: 4, movers: 2, targets: 2 },
  72: { idea: `${corner}, three attackers`, columns: 7, rows: 9, stock: 4, movers: 3, targets: 2 },
  73: { idea: `${corner}, three attackers`, columns: 8, rows: 10, stock: 4, movers: 3, targets: 2 },
};

/**
 * The cut that shows the stock to be just enough also serves as the solution: its cells become
 * taps at the spots of `penLayout`, which the level itself uses too. Level 1 gets the first of
 * them as its guide.
 */
function pen(level: number, dice: Dice) {
  const { idea, stock } = pens[level];
  const { map, cut } = penFor(pens[level], overhangOf(level) === 'corner', dice);
  const { spots } = penLayout(map);
  return {
    idea,
    map,
    stock,
    ...(level === 1 && { guide: cut[0] }),
    solution: cut.map((cell) => ({ tap: spots[cell] })),
  };
}

/** From which level on each idea is there. It has that level and the next to itself, then takes turns with the others. */
const ideas: readonly (readonly [from: number, ...Feature[]])[] = [
  [9, 'open'],
  [12, 'broken ring'],
  [15, 'hole'],
  [19, 'narrow'],
  [25, 'off-centre'],
  [30, 'holes'],
  [35, 'bare'],
  [41, 'hole', 'broken ring'],
  [46, 'narrow', 'hole'],
  [53, 'off-centre', 'broken ring'],
  [60, 'off-centre', 'hole'],
  [74, 'holes', 'bare'],
  [79, 'narrow', 'holes'],
];
/**
 * A festival ends with these levels, whose players meet the game there: each is like one far earlier. They end this list,
 * too, so they climb fast.
 */
const firstMeetings: Readonly<Record<number, number | undefined>> = { 84: 9, 85: 10, 86: 15, 87: 30, 88: 41 };

/**
 * Looks at no more than the last five ideas reached. In level 14 there are two, 'open' and 'broken
 * ring'; the newer began two levels ago, so 14 % 2 picks 'open'. In level 40 the five begin with
 * 'hole', and 40 % 5 picks it. Below 9 there is no idea yet, and reading the newest would throw.
 */
function featuresAt(level: number): Feature[] {
  if (level === 9) return ['first steps'];
  const known = ideas.filter(([from]) => from <= level).slice(-5);
  const newest = known[known.length - 1];
  const [, ...features] = level - newest[0] < 2 ? newest : known[level % known.length];
  return features;
}

/** The runner stands so near the edge, among holes, that only a stroke round it is safe. */
function stroke(level: number, dice: Dice) {
  const nth = strokeLevels.indexOf(level);
  // For `nth` from 0 to 3 this gives 9 by 7, 11 by 7, 9 by 8 and 11 by 8.
  const [rows, cols] = [9 + 2 * (nth % 2), nth < 2 ? 7 : 8];
  const grid = new HexGrid(rows, cols);
  // Mixed once and read twice: the first fitting cell becomes the start, and the stones are the
  // first seven that are neither the start nor in its ring.
  const inner = dice.mix(grid.cells.filter((cell) => !grid.isEdge(cell)));
  const start = inner.find((cell) => grid.links[cell].filter((next) => grid.isEdge(next)).length >= 3)!;
  const [upLeft, upRight, left, right, downLeft, downRight] = grid.links[start];
  // Reordered so that each neighbour touches the next and the last touches the first: joined in
  // this order they make one stroke round the start.
  const ring = [left, downLeft, downRight, right, upRight, upLeft];
  // A hole is closed by passing over it; the stroke must not end on one.
  const holes = dice.mix(ring.slice(1, 5)).slice(0, Math.ceil(nth / 2));
  const stones = inner.filter((cell) => cell !== start && !ring.includes(cell)).slice(0, 7);
  // Paint flows once the finger has rested: the hand does so where it begins.
  const guide = nth === 0 && { guide: [left, ...ring] };
  return {
    idea: 'one stroke',
    rows,
    cols,
    start,
    obscaleCount: 0,
    stones,
    holes,
    strokes: true,
    ...guide,
    solution: [ring.join('~')],
  };
}

export function make(): Record<string, unknown> {
  const levels: Record<string, unknown> = {};
  // One set for all calls of `circleBoardFor`, so it has to outlive the single level.
  const used = new Set<string>();
  for (const [i, { prefabId }] of FillBoxLevelConfigJson.entries()) {
    // The first entry with a prefab id wins. A repeat is skipped but still counts, so a level's
    // number stays its place in the list.
    if (levels[prefabId]) continue;
    const level = i + 1;
    const dice = new Dice(seeded(seedOf(5810, level)));
    const ground = grounds[i % grounds.length];
    if (overhangOf(level)) {
      levels[prefabId] = { ground, ...pen(level, dice) };
      continue;
    }
    // Only the wish goes by the rank: level 86 asks for the features and rate of 15, yet keeps its
    // own dice and ground.
    const rank = firstMeetings[level] ?? level;
    // The rate falls in a straight line from 0.94 at rank 9; rank 41 gives about 0.77.
    const wish = {
      features: featuresAt(rank),
      rate: 0.94 - (0.42 * (rank - 9)) / 79,
      mostRows: rank < 11 ? 9 : 13,
    };
    const board = strokeLevels.includes(level) ? stroke(level, dice) : circleBoardFor(wish, dice, used);
    levels[prefabId] = {
      ground,
      isGirl: isGirlAt(level) || undefined,
      ...board,
    };
  }
  return levels;
}
