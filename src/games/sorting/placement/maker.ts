/*
 * Makes the stages from the plans, with dice seeded by plan index, so moving a plan in the list
 * changes its stage. The digits of a plan are ItemType values, and its signs, in the same order,
 * say how each sleeve tells its colour.
 */
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { writeMove } from '../../../kits/stackSort/model';
import type { Clue } from './PlacementEvent';

const clues: Record<string, Clue> = { o: 'open', '?': 'hidden', f: 'food', t: 'thing', m: 'mix' };

/** The holders' colours row by row, and how each tells its own. */
const plans = [
  ['each crayon to its colour', '蜡笔放进同色的笔套', '124 612', 'ooo ooo'],
  ['things without their colour', '它们本来是什么颜色？', '127 635 261 753', 'fff fff fff fff'],
  ['one colour a row', '每一行是同一种颜色', '111 222 666 444', 'o?? ??o ?t? ???'],
  ['paints that mix', '两种颜料混成什么颜色？', '3162 7436 2714 6327', 'mtmt mttm tmtt tmfm'],
  ['left and right alike', '左右两边是对称的', '1441 6226 3773 2552 7117', 'o?t? ?f?m m?m? ?f?t ??fm'],
  ['no colour twice in a line', '每行每列，颜色都不重复', '1267 6712 7621 2176', 't??m ?m?f ??t? ?fm?'],
];

/** Fills the gap with a crayon that belongs there, or with any stray one when the gap is the spare holder. */
function solve(types: readonly number[], start: readonly number[]): string[] {
  const items = [...start];
  const moves: string[] = [];
  for (;;) {
    const gap = items.indexOf(0);
    // With sleeves 1, 2 and the spare holding 2, 1 and nothing, the 2 goes to the spare, then the
    // 1 home, then the 2 home. The search ends once the gap is the spare one and no crayon is
    // astray.
    const from = items.findIndex((item, i) => item && item !== types[i] && (!types[gap] || item === types[gap]));
    if (from < 0) return moves;
    [items[gap], items[from]] = [items[from], 0];
    moves.push(writeMove([from, gap]));
  }
}

export const make = () =>
  Object.fromEntries(
    plans.map(([idea, hint, colours, signs], n) => {
      const dice = new Dice(seeded(seedOf('placement', n)));
      const types = [...colours.replaceAll(' ', '')].map(Number);
      const shown = signs.replaceAll(' ', '');
      let items = types;
      // The unmixed row fails the test, so there is at least one mix, repeated until no more than
      // one crayon starts at home.
      while (items.filter((item, i) => item === types[i]).length > 1) items = dice.mix(types);
      // The spare holder lies past the end of items and shown, so the fallbacks make it empty and
      // open.
      const holders = [...types, 0].map((type, i) => ({ type, item: items[i] ?? 0, clue: clues[shown[i] ?? 'o'] }));
      return [
        n + 1,
        { idea, hint, cols: colours.indexOf(' '), holders, solution: solve([...types, 0], [...items, 0]) },
      ];
    }),
  );
