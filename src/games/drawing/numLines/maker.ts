/*
 * Makes the level data from hand-written drafts by trying random numbers. For each draft it draws
 * tiles, lays the needed ones on random cells of the lines and takes what arrives as the targets.
 * It keeps the first draw whose sums stay easy and that has few enough answers, counted by trying
 * every way to lay the tiles. The dice are seeded by the draft's place in the table, so the same
 * drafts give the same levels.
 */
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { Scene } from './art';
import type { NumberLine } from './level';
import { calculate, isEqual, type Operation, operationOf } from './sums';

interface Draft {
  idea: string;
  size: readonly [lines: number, columns: number];
  /** The cells of each line, as line and column: "00 01 11". */
  ways: readonly string[];
  /** The signs of the tiles that are needed, and of those that are not. */
  needed: string;
  /**
   * The game doesn't tell them apart from the needed ones; they only lie on the shelf as well.
   */
  spare: string;
}

// biome-ignore format: a table
const drafts: Draft[] = [
  { idea: 'choose the tile', size: [3, 3], ways: ['10 11 12'], needed: '+', spare: '+-' },
  { idea: 'two tiles', size: [3, 4], ways: ['10 11 12 13'], needed: '+-', spare: '+-' },
  { idea: 'order matters', size: [4, 3], ways: ['01 11 21 31'], needed: '+x', spare: '-' },
  { idea: 'two lines share the tiles', size: [4, 4], ways: ['00 01 02 03', '20 21 31 32'], needed: 'x+-x', spare: '' },
  { idea: 'division', size: [4, 4], ways: ['01 11 12 22 32'], needed: '÷+x', spare: '-' },
  { idea: 'a crossing', size: [4, 4], ways: ['10 11 12 13', '01 11 21 31'], needed: 'x+-', spare: '+' },
  { idea: 'a fork', size: [4, 4], ways: ['01 11 21 31 30', '10 11 21 22 23'], needed: 'x+-÷', spare: '' },
  { idea: 'a cell stays empty', size: [5, 4], ways: ['00 01 02 12 13', '20 30 31 32 42'], needed: 'x+-x', spare: '' },
  { idea: 'a crossing in the middle', size: [5, 5], ways: ['20 21 22 23 24', '02 12 22 32 42'], needed: 'x+-÷+', spare: '' },
  { idea: 'the same tiles in both directions', size: [4, 5], ways: ['01 11 12 22 32 31', '34 33 32 22 12 13'], needed: 'x+-÷+', spare: '' },
  { idea: 'one line ties two others', size: [5, 5], ways: ['02 12 22 32 42', '10 11 12 13', '34 33 32 31'], needed: 'xx+-+', spare: '' },
  { idea: 'two lines meet twice', size: [4, 5], ways: ['10 11 12 13 23 24', '01 11 21 22 23 33'], needed: 'x÷++--', spare: '' },
  { idea: 'a ring of four', size: [4, 4], ways: ['10 11 12 13', '02 12 22 32', '23 22 21 20', '31 21 11 01'], needed: 'x+-x', spare: '+-÷+' },
  { idea: 'three lines and spare tiles', size: [5, 5], ways: ['10 11 12 13 14', '01 11 21 31 41', '03 13 23 33 32'], needed: 'xx÷++--', spare: '+' },
  { idea: 'a lattice', size: [5, 5], ways: ['10 11 12 13 14', '03 13 23 33 43', '34 33 32 31 30', '41 31 21 11 01'], needed: 'xx÷+++--', spare: '-x' },
];
/** The main line introduces the game with this board: a hand shows the gesture there, too. */
const mainLineFirst = 209208;
/**
 * Taken in turn, so the sixth level is in the school again.
 */
const scenes: Scene[] = ['school', 'park', 'library', 'beach', 'winter'];

/** The number of ways to lay the tiles that win; it stops counting beyond `most`. */
function answers(lines: readonly NumberLine[], tiles: readonly Operation[], most: number): number {
  // Which tile lies on which cell. Lines that cross share it, so a tile laid for one line counts
  // for the next.
  const laid = new Map<number, number>();
  const free = new Set(tiles.keys());
  // An empty cell is a choice like any other and passes the value on unchanged.
  const empty = -1;
  let count = 0;
  const go = (line: number, place: number, value: number): void => {
    const { cells, target } = lines[line];
    // Once there are too many the exact number doesn't matter, so the result is at most one above
    // the limit.
    if (count > most) return;
    if (place === cells.length - 1) {
      // A line that misses its target ends this branch before the next line is tried.
      if (!isEqual(value, target)) return;
      if (line === lines.length - 1) count++;
      else go(line + 1, 1, lines[line + 1].start);
      return;
    }
    const over = (tile: number) => go(line, place + 1, tile === empty ? value : calculate(value, tiles[tile]));
    const known = laid.get(cells[place]);
    // Compared with undefined because 0 is a valid tile.
    if (known !== undefined) {
      over(known);
      return;
    }
    // The list is a copy, so the set can lose and regain tiles during the loop.
    for (const tile of [empty, ...free]) {
      laid.set(cells[place], tile);
      free.delete(tile);
      over(tile);
      if (tile !== empty) free.add(tile);
    }
    // Forgets the cell, so that the next attempt further up finds it open again.
    laid.delete(cells[place]);
  };
  go(0, 1, lines[0].start);
  return count;
}

function board({ idea, size, ways, needed, spare }: Draft, index: number, dice: Dice) {
  // Two digits are line and column: with 4 columns "11" becomes 1 x 4 + 1 = 5.
  const cellsOf = ways.map((way) => way.split(' ').map(([line, column]) => Number(line) * size[1] + Number(column)));
  // A cell where lines cross is listed once, so it gets one tile at most.
  const slots = [...new Set(cellsOf.flatMap((cells) => cells.slice(1, -1)))];
  // The largest number allowed on the way, from 12 in the first level to 68 in the fifteenth.
  const highest = 12 + 4 * index;
  for (let attempt = 0; attempt < 2e5; attempt++) {
    // Sums may be swapped and an empty cell may lie anywhere, so some layouts always have several answers.
    const most = 1 + Math.floor(attempt / 20000);
    const drawn = [...needed, ...spare].map(
      (sign) => sign + ('x÷'.includes(sign) ? dice.between(2, 4, 1) : dice.between(1, 9, 1)),
    );
    // Equal tiles could be swapped, which would double the answers, and indexOf below couldn't
    // tell them apart.
    if (new Set(drawn).size < drawn.length) continue;
    // The needed tiles come first in the draw, so the tile at index i belongs on the home at index
    // i.
    const homes = dice.mix(slots).slice(0, needed.length);
    let isEasy = true;
    const lines = cellsOf.map((cells) => {
      const start = dice.between(2, Math.min(12, 4 + index), 1);
      let target = start;
      // Goes along the line's way, as the game does, so the order of the steps matters.
      for (const cell of cells.filter((one) => homes.includes(one))) {
        target = calculate(target, operationOf(drawn[homes.indexOf(cell)]));
        // Holds for each step and not just the target, so there are no fractions or negative
        // numbers on the way.
        isEasy &&= Number.isInteger(target) && target > 0 && target <= highest;
      }
      // A line that ended at its start number would be right without tiles. This also rejects a
      // line that got none.
      isEasy &&= target !== start;
      return { start, target, cells };
    });
    if (!isEasy || answers(lines, drawn.map(operationOf), most) > most) continue;
    const tiles = dice.mix(drawn);
    // Shuffling has moved the tiles, so their new index is looked up by the writing.
    const answer = homes.map((cell, i) => [tiles.indexOf(drawn[i]), cell]);
    // The pause outlasts the 0.4 seconds before the tiles are let go and the 0.36 seconds of the
    // longest way, 6 cells at 0.06, while the cover takes the touches.
    const solution = answer.flatMap((move) => [{ wait: 0.6 }, move.join('>')]);
    const scene = scenes[index % scenes.length];
    // True for the first level and the eighth; otherwise undefined, which JSON leaves out.
    const teaches = [209201, mainLineFirst].includes(209201 + index) || undefined;
    return { idea, scene, size, lines, tiles, answer, teaches, solution };
  }
  throw new Error(`No numbers fit "${idea}".`);
}

/**
 * A draft's place sets its number, seed, scene and limits, so inserting one changes all that
 * follow.
 */
export const make = () =>
  Object.fromEntries(drafts.map((draft, i) => [209201 + i, board(draft, i, new Dice(seeded(i + 1)))]));
