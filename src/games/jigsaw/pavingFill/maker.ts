import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { touchWord } from '../common/table/Table';
import { cellsOf, layoutOf, type PavingFillLevel, type Plot } from './things';

/** Lines, columns, and the largest number. */
const plans: readonly (readonly [idea: string, line: number, row: number, most: number])[] = [
  ['strips', 3, 3, 3],
  ['squares', 4, 3, 4],
  ['squares', 4, 4, 4],
  ['six has two shapes', 5, 4, 6],
  ['six has two shapes', 5, 5, 6],
  ['a cell that only one can reach', 6, 5, 6],
  ['a cell that only one can reach', 6, 5, 8],
  ['large plots first', 7, 5, 9],
  ['large plots first', 7, 6, 10],
  ['many small plots', 7, 6, 4],
  ['chains of forced plots', 8, 6, 6],
  ['chains of forced plots', 8, 6, 8],
  ['chains of forced plots', 8, 7, 9],
  ['the whole garden', 9, 7, 8],
  ['the whole garden', 9, 7, 6],
];

function draft(dice: Dice, line: number, row: number, most: number): PavingFillLevel | undefined {
  const layout = layoutOf({ line, row });
  const taken = new Set<number>();
  const plots: Plot[] = [];
  for (const first of layout.cells) {
    if (taken.has(layout.indexOf(first))) continue;
    const ends = layout.cells.filter(({ x, y }) => {
      const cells = x >= first.x && y >= first.y ? cellsOf([first.x, first.y, x, y]) : [];
      return cells.length > 1 && cells.length <= most && cells.every((cell) => !taken.has(layout.indexOf(cell)));
    });
    if (!ends.length) return undefined;
    const end = dice.pick(ends);
    const [[a, c], [b, d]] = [dice.mix([first.x, end.x]), dice.mix([first.y, end.y])];
    plots.push([a, b, c, d]);
    for (const cell of cellsOf([a, b, c, d])) taken.add(layout.indexOf(cell));
  }
  return { line, row, plots };
}

/** How many wrong rectangles tempt at the start; −1 for a board with a second answer. */
function temptations(level: PavingFillLevel): number {
  const layout = layoutOf(level);
  const numbers = level.plots.map(([x, y]) => layout.indexOf({ x, y }));
  const choices = level.plots.map((plot, i) =>
    layout.cells
      .filter(({ x, y }) => (Math.abs(x - plot[0]) + 1) * (Math.abs(y - plot[1]) + 1) === cellsOf(plot).length)
      .map(({ x, y }) => cellsOf([plot[0], plot[1], x, y]).map((cell) => layout.indexOf(cell)))
      .filter((cells) => cells.every((cell) => cell === numbers[i] || !numbers.includes(cell))),
  );
  const answers = (i: number, taken: number[]): number =>
    choices[i]
      ?.filter((cells) => !cells.some((cell) => taken.includes(cell)))
      .reduce((sum, cells) => sum + answers(i + 1, [...taken, ...cells]), 0) ?? 1;
  return answers(0, []) === 1 ? choices.flat().length - choices.length : -1;
}

export function make() {
  const levels = plans.map(([idea, line, row, most], i) => {
    const dice = new Dice(seeded(seedOf('pavingFill', i)));
    const [{ level }] = Array.from({ length: i ? 1500 : 30 }, () => draft(dice, line, row, most))
      .flatMap((one) => (one ? [{ level: one, hardness: temptations(one) }] : []))
      .sort((a, b) => b.hardness - a.hardness);
    const layout = layoutOf(level);
    const solution = level.plots.map(([x, y, farX, farY]) =>
      touchWord(layout.middleOf({ x, y }), layout.middleOf({ x: farX, y: farY })),
    );
    return [62001 + i, { idea, ...level, guide: !i || undefined, solution }];
  });
  return Object.fromEntries(levels);
}
