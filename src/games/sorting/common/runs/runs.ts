import { assign, type Node, stopTweens } from '../../../../engine';
import { runLength } from '../../../../kits/stackSort/model';

/** The kinds in a column whose items are named after them, from its closed end on. */
export const kindsIn = (column: Node): number[] => column.children.map(({ name }) => Number(name));

/** The equal items at a column's open end, the outermost first. */
export const endRun = (column: Node, kinds = kindsIn(column)): Node[] =>
  column.children.slice(column.children.length - runLength(kinds)).reverse();

/** Makes items the next of a column, at rest in their places; `yOf` counts from the closed end. */
export function joinColumn(column: Node, items: readonly Node[], yOf: (index: number) => number): void {
  for (const item of items) {
    stopTweens(item);
    column.add(item);
    assign(item, { x: 0, y: yOf(column.children.length - 1), angle: 0, zIndex: 0 });
  }
}

/** Puts every item back where a snapshot has seen it. */
export function restoreColumns(
  columns: readonly Node[],
  snapshot: readonly Node[][],
  yOf: (index: number) => number,
): void {
  for (const item of snapshot.flat()) item.remove();
  for (const [i, items] of snapshot.entries()) joinColumn(columns[i], items, yOf);
}
