/*
 * Turns a level's written solution into a tip that plays its drags on the columns of the live
 * level.
 */
import type { Node } from '../../../../engine';
import { columnsTip } from '../../../../kits/tips/columnsTip';
import { spacingOf } from './ChainDrag';
import { room } from './level';
import { type ChainLevel, readChainMove } from './model';
import { holderOf, SpiderSolitaireGameLogic } from './SpiderSolitaireGameLogic';

/** The drags one after the other, each with the chains as those before have left them. */
export function chainTip(level: Node, { solution }: ChainLevel): Node {
  const columns = level.first(SpiderSolitaireGameLogic)!.sortNode.children.map(holderOf);
  // The first item's height stands for all, as they are built alike; a board without items would
  // fail here.
  const [{ height }] = columns.flatMap(({ children }) => children);
  return columnsTip(
    level,
    { columns, pitch: (count) => -height - spacingOf(count, height, room) },
    solution.map((move) => {
      const [from, depth, to] = readChainMove(move);
      // The sign isn't among the holder's children, so depth 1 is index 0.
      return { from, to, at: depth - 1 };
    }),
  );
}
