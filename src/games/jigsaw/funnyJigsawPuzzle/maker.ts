/*
 * Makes the levels by cutting the planned shapes into pieces, and adds to each a solution that
 * drags its pieces to their goals.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { cutRows } from '../common/makers/regions';
import { dragWord } from '../common/table/Table';
import { piecesOf } from './level';

// biome-ignore format: one level to a line
const plans = [
  ['stairs', 'steps down', 4, 60, -129, '#... ##.. ###. #### ####'],
  ['magpies', 'two thin legs', 5, 0, -120, '###### ###### ##..## ##..##'],
  ['launch', 'a tall tower', 5, -50, -87, '...# ..## .### #### #### ####'],
  ['bridge', 'round an arch', 6, 0, -100, '###### ###### ###### ##..## ##..##'],
  ['boat', 'tips and notches', 7, 16, 20, '...#... ..###.. ..####. .#####. ####### .#####.'],
] as const;

export function make() {
  const levels = plans.map(([story, idea, count, x, y, shape], i) => {
    // The dice are seeded from the plan's index, so reordering the plans changes both their seeds
    // and their level numbers.
    const rows = cutRows(new Dice(seeded(seedOf('funnyJigsawPuzzle', i))), shape.split(' '), count);
    const level = { story, rows, at: { x, y }, guide: i === 0 || undefined };
    return [51001 + i, { idea, ...level, solution: piecesOf(level).map(({ goal }, n) => dragWord(`p${n}`, goal)) }];
  });
  return Object.fromEntries(levels);
}
