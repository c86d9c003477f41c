/*
 * Makes the data of the stages from fixed seeds. For each plan it drafts twenty boards of random
 * items, keeps the one with the highest worth, sorts its items by place and writes down an order
 * of taps that clears them.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { Cell } from '../common/grid/shapes';
import { type CleanStage, cellsOf, type Item, isHeldBy, rounds, tapWord } from './things';

/** Columns and rows, how many ways stems may point, how far arms reach, and seconds. */
const plans: readonly (readonly [idea: string, number, number, ways: number, reach: number, seconds: number])[] = [
  ['an arm catches its neighbour', 4, 4, 2, 1, 60],
  ['chains', 6, 7, 2, 1, 45],
  ['all four ways', 5, 6, 4, 1, 40],
  ['all four ways', 7, 9, 4, 1, 45],
  ['long arms', 6, 7, 4, 2, 30],
  ['long arms', 8, 10, 4, 2, 40],
  ['few loose ends', 7, 8, 4, 2, 30],
  ['few loose ends', 8, 12, 4, 2, 45],
  ['against the clock', 7, 9, 4, 1, 35],
  ['against the clock', 9, 13, 4, 2, 50],
];

/**
 * The first two are horizontal, so a plan with two ways has only lying stems.
 */
const ways: readonly Cell[] = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
];

function draft(dice: Dice, columns: number, rows: number, wayCount: number, reach: number): Item[] {
  const items: Item[] = [];
  const taken = new Set<string>();
  const isFree = ([x, y]: Cell) => x >= 0 && x < columns && y >= 0 && y < rows && !taken.has(`${x},${y}`);
  for (let attempt = 0; attempt < 6000; attempt++) {
    const arm = () => (dice.chance(0.55) ? 0 : dice.between(1, reach, 1));
    // Long ones first; short ones fill what they leave.
    const length = attempt < 2500 ? dice.pick([2, 2, 3]) : dice.pick([1, 1, 2]);
    const item: Item = {
      mouth: [dice.between(0, columns - 1, 1), dice.between(0, rows - 1, 1)],
      way: dice.pick(ways.slice(0, wayCount)),
      arms: Array.from({ length }, (_, i) => (i === length - 1 || dice.chance(0.2) ? [arm(), arm()] : [0, 0])),
    };
    if (!item.arms.flat().some(Boolean) || !cellsOf(item).every(isFree)) continue;
    const isLinked = items.some((other) => isHeldBy(item, other) || isHeldBy(other, item));
    // After the first item, a new one has to hold another or be held by one until attempt 4500,
    // which builds chains; later, loose ones may fill gaps. A board where items lock each other
    // has no rounds, so an item that would cause this is dropped.
    if ((items.length && !isLinked && attempt < 4500) || !rounds([...items, item])) continue;
    items.push(item);
    for (const cell of cellsOf(item)) taken.add(`${cell}`);
  }
  return items;
}

export function make() {
  const stages = plans.map(([idea, columns, rows, wayCount, reach, seconds], i) => {
    // The seed depends on the index alone, so another run gives the same stages.
    const dice = new Dice(seeded(seedOf('cleanMaster', i)));
    // Four rounds with 3 items free at the start and 10 in all give 8 - 3 + 10 = 15.
    const worth = (all: Item[][]) => 2 * all.length - all[0].length + all.flat().length;
    const drafts = Array.from({ length: 20 }, () => rounds(draft(dice, columns, rows, wayCount, reach))!);
    const order = drafts.sort((a, b) => worth(b) - worth(a))[0].flat();
    // Colours go by this order, so it must not be that of the answer.
    const items = [...order].sort((a, b) => a.mouth[1] - b.mouth[1] || a.mouth[0] - b.mouth[0]);
    // Only the first stage has a guide: the place, after sorting, of the item that opens the
    // answer.
    const stage: CleanStage = { columns, rows, items, seconds, guide: i ? undefined : items.indexOf(order[0]) };
    return [i + 1, { idea, ...stage, solution: order.map((item) => tapWord(stage, item)) }];
  });
  return Object.fromEntries(stages);
}
