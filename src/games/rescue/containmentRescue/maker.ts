/*
 * Makes the fields of all levels, some from maps written by hand and some drawn at random to a
 * plan. For a drawn one, bestOf tries many drafts, keeps those whose smallest fence has exactly
 * the wanted length, and picks the one that worthOf rates highest and isOpen accepts. fieldOf then
 * adds the solution and the number of stakes. The dice are seeded, so a plan gives the same field
 * as long as it keeps its index.
 */
import { seeded, seedOf } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { cellsWith } from '../common/country/plan';
import { ContainmentRescueLevelConfigJson } from './ContainmentRescueLevelConfig.json';
import type { StakeField } from './level';
import { smallestFence } from './smallestFence';

/**
 * Lines and columns give the size in cells, the other numbers say how many of each thing are laid.
 */
interface Draft {
  lines: number;
  columns: number;
  catchers: number;
  captives: number;
  /** Short rows of old stakes, and of paving. */
  rows: number;
  paths?: number;
  /** The length of the shortest fence. */
  stakes: number;
}

const wide = { lines: 9, columns: 7 };
const large = { lines: 10, columns: 8 };

/** New things are shown on fields made by hand; "o" is where the hand shows a stake, and `spare` stakes are given beyond the need. */
const plans: readonly [idea: string, field: string | Draft, spare?: number][] = [
  ['close the gap', '..W.. ..... ..... ##o## ..... ..r.. .....'],
  ['a row in one stroke, then the mallet', '.W..W. ...... ...... #oooo# ...... .r..r. ...r.. ......', 1],
  ['nobody slips through a diagonal', '...... .W..W# ...... ...#.. W..... .#..r. ...r.. ....r.'],
  ['pen the catcher, not the captives', 'r....r ...... ...... .#W.r. ...... r..... ...#.. .r...r'],
  ['join the old stakes', { lines: 8, columns: 6, catchers: 2, captives: 2, rows: 4, stakes: 3 }],
  ['paving takes no stake', '..W.W.. ....... .#...#. ##===## ..===.. .#...#. ...#... .r...r. ...r...'],
  ['the narrowest place is far from both', { ...wide, catchers: 3, captives: 3, rows: 6, stakes: 3 }],
  ['round the paving', { ...wide, catchers: 2, captives: 3, rows: 5, paths: 2, stakes: 4 }],
  ['two small pens', 'W...... ..#..r. ....... .r..#.. ...r... ..#...r r...... ....#.. ..r...W'],
  ['a long fence with many gaps', { ...wide, catchers: 3, captives: 4, rows: 6, stakes: 5 }],
  ['paths lead through the fence', { ...wide, catchers: 3, captives: 3, rows: 5, paths: 3, stakes: 5 }],
  ['a wide field', { ...large, catchers: 4, captives: 4, rows: 8, stakes: 5 }],
  ['a wide field with paths', { ...large, catchers: 3, captives: 4, rows: 7, paths: 3, stakes: 6 }],
  ['a crowd on both sides', { ...large, catchers: 5, captives: 5, rows: 8, paths: 1, stakes: 7 }],
  ['everything at once', { ...large, catchers: 5, captives: 5, rows: 7, paths: 4, stakes: 8 }],
];

function draft({ lines, columns, catchers, captives, rows, paths = 0 }: Draft, dice: Dice): string[] {
  const grid = Array.from({ length: lines }, () => Array<string>(columns).fill('.'));
  const freeCells = () => dice.mix(cellsWith(written(), '.'));
  const written = () => grid.map((row) => row.join(''));
  const lay = (sign: string, length: number, slants: readonly number[]) => {
    // Starts on a random free cell and stops at the border or at the first cell that is taken, so
    // a row may come out shorter than its length.
    const [{ x, y }] = freeCells();
    const [dx, dy] = dice.pick([[0, 1], [1, 0], ...slants.map((slant) => [1, slant])]);
    for (let i = 0; i < length && grid[x + i * dx]?.[y + i * dy] === '.'; i++) grid[x + i * dx][y + i * dy] = sign;
  };
  for (let i = 0; i < paths; i++) lay('=', 3, []);
  for (let i = 0; i < rows; i++) lay('#', dice.between(1, 3, 1), [1, -1]);
  for (let i = 0; i < catchers + captives; i++) {
    // Heads would cover whatever stands right behind them.
    const { x, y } = freeCells().find(
      (c) => !/[Wr#]/.test(grid[c.x - 1]?.[c.y] ?? '') && !/[Wr]/.test(grid[c.x + 1]?.[c.y] ?? ''),
    )!;
    // Catchers come first: with 2 and 3 captives, numbers 0 and 1 become "W" and 2 to 4 become
    // "r".
    grid[x][y] = i < catchers ? 'W' : 'r';
  }
  return written();
}

/**
 * Counts steps along lines and columns; a distance of 1 means that two cells share a side.
 */
const apart = (a: Cell, b: Cell) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y);

/** High where ringing everybody in takes far too many stakes, and the fence stands away from all. */
function worthOf(map: readonly string[], fence: readonly Cell[]): number {
  const beside = (signs: string, cell: Cell) => cellsWith(map, signs).some((one) => apart(one, cell) === 1);
  // For each side, the free or paved cells right next to its characters, which is about what it
  // would take to ring them in.
  const rings = ['W', 'r'].map((sign) => cellsWith(map, '.=').filter((cell) => beside(sign, cell)).length);
  // The same field with its paving made free: the difference shows how many stakes the paving
  // costs.
  const unpaved = smallestFence(map.map((row) => row.replaceAll('=', '.')))!;
  const hidden = fence.filter((cell) => !beside('Wr', cell)).length;
  // Sides of 9 and 7, three fence cells away from everybody and a fence of 5 against 4 unpaved
  // give 7 + 6 + 4 = 17. The paving adds 8 at most.
  return Math.min(...rings) + 2 * hidden + 4 * Math.min(2, fence.length - unpaved.length);
}

/** Nobody is safe, or harmless, before the first stake. */
const isOpen = (map: readonly string[]) =>
  cellsWith(map, 'Wr').every(({ x, y }) => {
    // Leaves this one alone of its kind against all of the other kind.
    const others = map.map((row, i) =>
      [...row].map((s, j) => (s === map[x][y] && (i !== x || j !== y) ? '.' : s)).join(''),
    );
    // An empty fence means that it is cut off already, undefined that no fence of up to 12 was
    // found. Both count as false and reject the map.
    return smallestFence(others)?.length;
  });

function bestOf(plan: Draft, dice: Dice): string[] {
  let best = { map: [] as string[], worth: 0 };
  for (let tries = 0; tries < 3000; tries++) {
    const map = draft(plan, dice);
    const fence = smallestFence(map, plan.stakes);
    // The search gives up beyond plan.stakes, but it may find a shorter fence, so the length is
    // compared as well.
    const worth = fence?.length === plan.stakes ? worthOf(map, fence) : 0;
    // isOpen runs a search for every character, so it comes last and only for a draft that beats
    // the best so far. On a tie the earlier one stays.
    if (worth > best.worth && isOpen(map)) best = { map, worth };
  }
  if (!best.worth) throw new Error(`No field needs ${plan.stakes} stakes.`);
  return best.map;
}

function fieldOf([idea, field, spare = 0]: (typeof plans)[number], index: number): StakeField & { idea: string } {
  // The index is part of the seed, so moving a drafted plan within the list changes its field.
  const plan =
    typeof field === 'string' ? field.split(' ') : bestOf(field, new Dice(seeded(seedOf(178, 'field', index))));
  const map = plan.map((row) => row.replaceAll('o', '.'));
  const shown = cellsWith(plan, 'o');
  const moves = (shown.length ? shown : smallestFence(map)!).map(({ x, y }) => `${x},${y}`);
  // With stakes to spare the count does not reach 0 by itself, so the solution has to strike: four
  // shown and one spare make 5 stakes and end with "mallet".
  const solution = spare ? [...moves, 'mallet'] : moves;
  return { idea, map, stakes: moves.length + spare, guide: index < 2 || undefined, solution };
}

/**
 * Records and plans are paired by position, so there must be a plan for every record.
 */
export const make = () =>
  Object.fromEntries(ContainmentRescueLevelConfigJson.map(({ prefabId }, i) => [prefabId, fieldOf(plans[i], i)]));
