import type { Cell } from '../common/grid/shapes';
import { touchWord } from '../common/table/Table';

/** A stem with arms, and at its foot the mouth that swallows it. */
export interface Item {
  mouth: Cell;
  /** From the mouth along the stem, in columns and rows. */
  way: Cell;
  /** For each cell of the stem after the mouth, how far its arms reach to the one side and to the other. */
  arms: (readonly [number, number])[];
}

export interface CleanStage {
  columns: number;
  rows: number;
  items: Item[];
  seconds: number;
  /** The hand shows this item. */
  guide?: number;
}

export const pitch = 88;

const cellOf = ({ mouth: [x, y], way: [dx, dy] }: Item, along: number, aside = 0): Cell => [
  x + along * dx - aside * dy,
  y + along * dy + aside * dx,
];
const across = ([one, other]: Item['arms'][number]) => Array.from({ length: one + other + 1 }, (_, i) => i - one);

export const cellsOf = (item: Item): Cell[] => [
  item.mouth,
  ...item.arms.flatMap((arm, i) => across(arm).map((aside) => cellOf(item, i + 1, aside))),
];

/** Whether the other one lies where the arms have to pass. */
export function isHeldBy(item: Item, other: Item): boolean {
  const taken = new Set(cellsOf(other).map(String));
  const meets = (far: number, aside: number) =>
    Array.from({ length: far }, (_, along) => cellOf(item, along, aside)).some((cell) => taken.has(`${cell}`));
  return item !== other && item.arms.some((arm, i) => across(arm).some((aside) => meets(i + 1, aside)));
}

/** What can be cleared at once, then what can be after that, and so on; nothing where items hold each other. */
export function rounds(items: Item[]): Item[][] | undefined {
  if (!items.length) return [];
  const free = items.filter((item) => !items.some((other) => isHeldBy(item, other)));
  const later = free.length ? rounds(items.filter((item) => !free.includes(item))) : undefined;
  return later && [free, ...later];
}

export const middleOf = ({ columns, rows }: Pick<CleanStage, 'columns' | 'rows'>, [x, y]: Cell) => ({
  x: (x - (columns - 1) / 2) * pitch,
  y: ((rows - 1) / 2 - y) * pitch,
});
export const tapWord = (stage: CleanStage, item: Item) => touchWord(middleOf(stage, item.mouth));
