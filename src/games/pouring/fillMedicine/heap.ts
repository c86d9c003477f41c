import { ease, type Node, stopTweens, tween } from '../../../engine';

/** Places on the pan from the middle outwards, row by row. */
const places = [0, 1, 2].flatMap((row) =>
  (row === 1 ? [-0.5, 0.5, -1.5, 1.5] : [0, -1, 1, -2, 2]).map((column) => ({ x: 74 * column, y: 56 * row })),
);

function slide(portion: Node, to: { x: number; y: number }): void {
  const [look] = portion.children;
  stopTweens(look);
  tween(look).to(0.2, to, ease.backOut).start();
}

/** All portions land on one spot; their pictures then roll apart, so that each can be seen and taken. */
export function spread(portions: readonly Node[]): void {
  for (const [i, portion] of portions.entries()) slide(portion, places[i % places.length]);
}

export const gather = (portion: Node): void => slide(portion, { x: 0, y: 0 });
