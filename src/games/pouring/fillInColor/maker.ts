/*
 * Makes the colour maps of all levels from a table of plans. A ware is cut at random until the
 * pieces can be coloured with the paints meant for it but not with fewer, and among the cuts found
 * the one that careless players fail most is kept. The dice are seeded by level number, so a
 * further run of the same code gives the same maps.
 */
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import type { Paint } from '../common/painting/paints';
import { fromFeatures, outlineOf, type Ware } from '../common/painting/wares';
import { colouring } from './colouring';
import { besideFace, type Cut, courses, panes, regionsOf, rings } from './cuts';
import { FillInColorLevelConfigJson } from './FillInColorLevelConfig.json';
import { type ColourMap, mapScale, type Region } from './maps';

/**
 * `extra` is either a paint hidden in region 0, which calls for a cut that puts the middle first,
 * as `rings` does, or `mix` for green out of two pots.
 */
type Plan = [idea: string, ware: Ware, cut: Cut, palette: Paint[], extra?: Paint | 'mix'];

const [plain, forced, secret, mix, corners, chequered, ahead] = [
  'neighbours differ',
  'two neighbours leave one colour for the third',
  'the middle hides one more colour',
  'mix the missing colour',
  'regions that meet in a point are no neighbours',
  'two colours are enough, as on a chessboard',
  'begin where most regions meet, and look ahead',
];

/**
 * Rows pair up with the level list by position, and the position is also the seed, so moving a row
 * changes its id and its map.
 */
const plans: Plan[] = [
  [plain, 'heart', courses([2, 1]), ['red', 'yellow', 'blue']],
  [forced, 'egg', courses([1, 2, 2]), ['purple', 'yellow', 'green']],
  [secret, 'star', rings([5]), ['red', 'blue', 'purple'], 'yellow'],
  [forced, 'house', courses([2, 3, 2]), ['orange', 'blue', 'green']],
  [corners, 'ball', rings([4, 4]), ['orange', 'cyan', 'purple']],
  [ahead, 'kite', panes(2, 3), ['red', 'yellow', 'blue']],
  [mix, 'apple', courses([2, 3, 2]), ['blue', 'yellow'], 'mix'],
  [chequered, 'cushion', courses([3, 3, 3], true), ['red', 'cyan']],
  [secret, 'flower', rings([6]), ['yellow', 'purple'], 'red'],
  [forced, 'mug', courses([2, 3, 2, 3]), ['red', 'green', 'yellow']],
  [ahead, 'cat', panes(3, 4), ['orange', 'purple', 'cyan']],
  [`${secret}, and ${corners}`, 'ball', rings([6, 6]), ['red', 'green'], 'yellow'],
  [ahead, 'balloon', panes(4, 4), ['red', 'yellow', 'blue']],
  [mix, 'bell', panes(2, 4), ['blue', 'yellow'], 'mix'],
  [ahead, 'lantern', panes(3, 5), ['red', 'yellow', 'purple']],
  [ahead, 'bag', courses([3, 4, 3, 4]), ['cyan', 'orange', 'purple']],
  [ahead, 'lolly', panes(4, 5), ['brown', 'yellow', 'cyan']],
  [secret, 'cushion', rings([7, 7]), ['blue', 'yellow', 'red'], 'green'],
  [ahead, 'egg', panes(3, 6), ['green', 'red', 'yellow']],
  [ahead, 'ball', panes(4, 6), ['blue', 'orange', 'purple']],
];

/** Of 200 players who take any region and any colour that fits it, those who never get stuck. */
function carelessWins(regions: readonly Region[], count: number, first: number, dice: Dice): number {
  const all = Array.from({ length: count }, (_, i) => i);
  // `Array.from` makes real entries; `filter` would skip the holes of a bare array.
  return Array.from({ length: 200 }).filter(() => {
    const colours: number[] = [];
    // A hidden region is left out, and its unset colour rules out nothing for its neighbours.
    return dice.mix([...regions.keys()].slice(first)).every((i) => {
      // When the neighbours have used up all colours the list is empty, and the next line takes an
      // undefined pick as being stuck.
      colours[i] = dice.pick(all.filter((colour) => regions[i].near.every((other) => colours[other] !== colour)));
      return colours[i] !== undefined;
    });
  }).length;
}

function mapOf([idea, ware, cut, palette, extra]: Plan, level: number): ColourMap {
  const dice = new Dice(seeded(seedOf('fillInColor', level)));
  const mixes = extra === 'mix';
  const secret = mixes ? undefined : extra;
  const paints: Paint[] = mixes ? [...palette, 'green'] : palette;
  // Region 0 gets its hidden colour by a double tap, so the search for colours starts behind it
  // and leaves it at −1.
  const first = secret ? 1 : 0;
  const found: { regions: Region[]; colours: number[]; wins: number }[] = [];
  // Looks for five cuts in the first 600 tries and then makes do with what it has; if that is
  // nothing, it goes on to 6000 for a single one.
  for (let tries = 0; tries < 6000 && found.length < (tries < 600 ? 5 : 1); tries++) {
    const regions = regionsOf(outlineOf(ware, mapScale), cut(dice));
    // For the star, regions 1 to 5 must manage with three paints while all six must not: a ring of
    // five already needs three, and the middle touches each of them.
    const colours = regions && colouring(regions, paints.length, first);
    // One colour fewer must not do.
    if (!colours || colouring(regions, extra ? palette.length : palette.length - 1)) continue;
    found.push({ regions, colours, wins: carelessWins(regions, paints.length, first, dice) });
  }
  if (!found.length) throw new Error(`No map for level ${level}.`);
  // Fewest careless wins first, so the hardest cut is taken.
  const [{ regions, colours }] = found.sort((a, b) => a.wins - b.wins);
  // Writes the words that `fillInColorWords` reads: −1 at region 0 gives `0`, and colour 2 at
  // region 4 gives the third paint followed by `>4`.
  const moves = colours.map((colour, i) => (colour < 0 ? String(i) : `${paints[colour]}>${i}`));
  // The first mixing move names blue and yellow outright, so a plan with `mix` needs these two as
  // its palette.
  return {
    idea,
    ware,
    palette,
    secret,
    ...(mixes && { mixes }),
    solution: mixes ? ['blue>yellow', ...moves] : moves,
    regions: regions.map((region) => besideFace(region, (point) => fromFeatures(ware, mapScale, point))),
  };
}

export const make = (): Record<number, ColourMap> =>
  Object.fromEntries(plans.map((plan, i) => [FillInColorLevelConfigJson[i].prefabId, mapOf(plan, i + 1)]));
