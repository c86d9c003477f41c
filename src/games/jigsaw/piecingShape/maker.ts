/*
 * Makes the records of levels 214901 to 214920 from a table of plans. Each plan names a shape, a
 * number of pieces and the twists; cellsOf looks the shape's marks up in the comb, and cellPuzzle
 * makes a puzzle of those cells. A plan's place in the table gives both its level id and the seed
 * of its dice, so moving or inserting a plan changes the levels behind it too.
 */
import { type Point, seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { cellPuzzle, firstOf, type Twist } from '../common/makers/changes';
import { pitch } from '../common/pieces/cellBoard';
import { JigsawPuzzleMapLogic } from '../common/pieces/JigsawPuzzleMapLogic';
import { boundsOf, seenFrom } from '../common/table/layout';

/** With these measures all six neighbours of a cell are equally far. */
const comb = new JigsawPuzzleMapLogic({ width: 99, height: pitch }, 15, 5, -40, -48.4).places();

/**
 * Shapes are the same left and right, so their columns are told from the middle outwards, each from the top, "#" for
 * a cell. Every second column hangs half a cell lower.
 */
const shapes = {
  diamond: '.####. .###.. ..##..',
  heart: '..####. .####.. .####.. .##....',
  drop: '###### .####. ...##.',
  flower: '.#####. .####.. ..###..',
  ring: '.##.##. .####.. ..###.. ..##...',
  mushroom: '###### ###.#. .###.. .##...',
  crown: '.##### ..###. .##### ####..',
  bowl: '..##... ..###.. .###... .##....',
  tree: '####### #####.. ..###.. ...##..',
  cup: '...#### ...#.#. .####.. ###....',
  butterfly: '..###. .###.. ###### ##.##.',
  arch: '###.... ###.... .###### .#####.',
  cat: '..##### .#####. ###.### .####..',
  rocket: '###.### ######. ...###. ....###',
  mask: '.###### ##.###. .##.##. .####..',
  wreath: '##...## ##..##. .#####. .####..',
  shield: '####### ######. ######. ####...',
  crab: '..####. .####.. ##.#### ##.#.#.',
  snowflake: '####### .####.. .#####. .#..#..',
  owl: '.###### ######. ##.#### #####..',
  hive: '###.### ######. .#####. .####..',
};

// biome-ignore format: one level to a line
const plans: readonly (readonly [idea: string, shape: keyof typeof shapes, pieces: number, twists?: Twist[]])[] = [
  ['fill the comb', 'diamond', 3],
  ['the tips first', 'heart', 4],
  ['a double tap turns', 'drop', 4, [180]],
  ['round a hole', 'ring', 5],
  ['a double tap mirrors', 'bowl', 4, ['flipX']],
  ['some turn once, some twice', 'mushroom', 5, [120, 180]],
  ['a double tap splits', 'butterfly', 6, ['split']],
  ['six ways to lie', 'crown', 6, [60]],
  ['two ways to mirror', 'cup', 5, ['flipX', 'flipY']],
  ['split, then turn', 'arch', 6, ['split', 120]],
  ['no corner to begin at', 'flower', 6, [60, 180]],
  ['six ways to lie', 'snowflake', 6, [60, 120]],
  ['turn and mirror', 'wreath', 6, [60, 'flipX', 180]],
  ['turn and mirror', 'rocket', 7, [120, 'flipY', 'flipX']],
  ['two pairs', 'crab', 7, ['split', 'split', 180]],
  ['holes tell the places', 'cat', 7, [60, 120, 'flipX']],
  ['holes tell the places', 'mask', 7, [60, 'flipY', 'split', 120]],
  ['few edges to go by', 'hive', 8, [120, 'flipX', 180, 'split']],
  ['few edges to go by', 'owl', 8, [60, 'flipX', 120, 'split', 'flipY']],
  ['few edges to go by', 'shield', 8, [60, 120, 'flipX', 'split', 60]],
];

/**
 * Reads a shape word by word: word 0 is column 4, the middle, and word n stands for columns 4 − n
 * and 4 + n. More than five words would leave the comb's nine columns, and more than seven marks
 * in a word its fifteen rows.
 */
function cellsOf(shape: string): Point[] {
  // The comb is stored in rows of five, and even and odd columns take turns by row, so a cell's
  // row is 2 * down + column % 2 and its place in it column >> 1. The second mark of word 1 is
  // thus 5 * 3 + 1 = 16 in column 3 and 17 in column 5. The Set keeps the middle column from being
  // taken twice, as 4 − 0 and 4 + 0 are the same.
  const cells = shape
    .split(' ')
    .flatMap((marks, out) =>
      [...new Set([4 - out, 4 + out])].flatMap((column) =>
        [...marks].flatMap((mark, down) => (mark === '#' ? [comb[5 * (2 * down + (column % 2)) + (column >> 1)]] : [])),
      ),
    );
  return seenFrom(boundsOf(cells), cells);
}

export function make() {
  const levels = plans.map(([idea, shape, count, twists = []], i) => {
    // Each level has dice of its own, so a change to one plan's pieces or twists leaves the rolls
    // of the others alone.
    const dice = new Dice(seeded(seedOf('piecingShape', i)));
    const puzzle = firstOf(shape, () => cellPuzzle(dice, cellsOf(shapes[shape]), count, twists));
    // These are the first level of all and the ones where turning, mirroring and splitting first
    // appear.
    const guide = [0, 2, 4, 6].includes(i) || undefined;
    // Every piece and every twist gives 20 seconds: three pieces without a twist get 60, eight
    // pieces with five twists 260.
    return [214901 + i, { idea, seconds: 20 * count + 20 * twists.length, guide, ...puzzle }];
  });
  return Object.fromEntries(levels);
}
