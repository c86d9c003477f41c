/*
 * Makes the five levels, either from a fixed shape or from shapes drawn at random until one is
 * hard enough. In both cases seated marks a largest possible set of cells with no two side by
 * side, and those marks become the solution's taps. A drawn shape is kept if its answer beats both
 * colours of a chessboard by the gain asked for, so that simply filling every other cell falls
 * short.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { firstOf } from '../common/makers/changes';
import { touchWord } from '../common/table/Table';
import { neighboursOf, seatsOf } from './things';

/** A shape, or by how many seats a drawn one shall beat both patterns of a chessboard. */
const plans: readonly (readonly [idea: string, plan: string | number])[] = [
  ['corners may touch', '### ### ###'],
  ['the better of two patterns', '.###. ##### .###. ##### .###.'],
  ['dead ends come first', '.#..#. ###### .#..#. .#..#. ###### .#..#.'],
  ['two rooms, two patterns', 1],
  ['the pattern changes on the way', 2],
];

/** As many of the free cells as can be taken with no two side by side. */
function mostSeats(free: number[], beside: (cell: number) => number[]): number[] {
  // Ends the recursion; with no cell left there would be no fewest to branch on.
  if (!free.length) return [];
  const rivals = (cell: number) => [cell, ...beside(cell).filter((other) => free.includes(other))];
  // Of a cell and its neighbours one is always taken.
  const [fewest] = free.map(rivals).sort((a, b) => a.length - b.length);
  const without = (cell: number) => free.filter((other) => !rivals(cell).includes(other));
  // Each branch takes one cell, drops it and its neighbours, and solves the rest; the longest
  // result wins. A full 3 by 3 square gives 5, the corners and the middle.
  return fewest.map((cell) => [cell, ...mostSeats(without(cell), beside)]).sort((a, b) => b.length - a.length)[0];
}

function seated(shape: string[]): string[] {
  const [line, row] = [shape.length, shape[0].length];
  const free = [...shape.join('')].flatMap((mark, cell) => (mark === '#' ? [cell] : []));
  const seats = mostSeats(free, (cell) => neighboursOf(cell, line, row));
  return shape.map((marks, r) => [...marks].map((mark, c) => (seats.includes(r * row + c) ? 'o' : mark)).join(''));
}

/** Six by six, in one piece. */
function draft(dice: Dice, gain: number): string[] | undefined {
  const shape = Array.from({ length: 6 }, () => '######'.replace(/#/g, () => (dice.chance(0.72) ? '#' : '.')));
  const marks = shape.join('');
  const reached = new Set([marks.indexOf('#')]);
  // A Set's loop also visits members added while it runs, so this spreads from the first cell to
  // all that are connected to it.
  for (const cell of reached) for (const next of neighboursOf(cell, 6, 6)) if (marks[next] === '#') reached.add(next);
  // Refused if some cell was not reached, or if the shape is small: a gain of 1 needs 24 cells of
  // the 36, a gain of 2 needs 26.
  if (reached.size < marks.replaceAll('.', '').length || reached.size < 22 + 2 * gain) return undefined;
  const rows = seated(shape);
  // The row number is added because rows are six wide: cells 0 and 6 are both even, yet lie one
  // above the other and need different colours (0 and 7).
  const black = [...reached].filter((cell) => (cell + Math.floor(cell / 6)) % 2).length;
  return seatsOf(rows).length >= Math.max(black, reached.size - black) + gain ? rows : undefined;
}

export function make() {
  const levels = plans.map(([idea, plan], i) => {
    // The seed depends on the folder and index alone, so each plan has its own repeatable dice.
    const dice = new Dice(seeded(seedOf('reasonablePlanning', i)));
    const rows =
      typeof plan === 'string'
        ? seated(plan.split(' '))
        : firstOf(idea, () => Array.from({ length: 200 }, () => draft(dice, plan)).find(Boolean));
    return [71001 + i, { idea, rows, guide: !i || undefined, solution: seatsOf(rows).map((seat) => touchWord(seat)) }];
  });
  return Object.fromEntries(levels);
}
