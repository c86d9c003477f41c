import type { Node } from '../../engine';
import type { Solution } from '../replay/solution';
import { columnsTip } from '../tips/columnsTip';
import { FoodQueueGameLogic } from './FoodQueueGameLogic';
import { readMove } from './model';

/** The moves one after the other, each with the items where those before have left them. */
export function stacksTip(level: Node, solution: Solution): Node {
  const { foodLayout, isShowNum, numNode, maxFoodName } = level.first(FoodQueueGameLogic)!;
  const columns = foodLayout.children;
  const [{ height }] = columns.flatMap(({ children }) => children);
  // Queues hang down from their heads.
  const pitch = columns[0].anchorY ? -height : height;
  const text = (count: number) => `${count}/${maxFoodName}`;
  const counts = isShowNum && numNode ? { places: numNode.children, text } : undefined;
  const moves = solution.flatMap((move) => (typeof move === 'string' ? [readMove(move)] : []));
  return columnsTip(
    level,
    { columns, pitch: () => pitch, isTapped: true, counts },
    moves.map(([from, to]) => ({ from, to })),
  );
}
