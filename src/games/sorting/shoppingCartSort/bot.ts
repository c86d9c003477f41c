/*
 * Turns the state of the running stage into one drag and a pause. It yields nothing when no stage
 * runs or when no cart has a matching cup within the seen columns.
 */
import { runningStage } from '../../../kits/replay/onStage';
import type { Bot } from '../../../kits/replay/solution';
import { findCups } from './deal';
import { seenColumns } from './ShoppingCartSortDef';
import ShoppingCartSortGameLogic from './ShoppingCartSortGameLogic';

const dragSeconds = 0.5;

/** Serves the oldest cart that has a cup in sight, about one cup a second. */
export const cartBot: Bot = () => {
  const logic = runningStage(ShoppingCartSortGameLogic);
  if (!logic) return;
  for (const { color, node, moveVec, speed } of logic.cartComs) {
    const [found] = findCups(logic.cupComs, (cup) => cup.color === color, seenColumns);
    if (!found) continue;
    // The cart rolls on during the drag, so the drop is aimed ahead: with a moveVec of length 1,
    // speed 90 gives 45 units.
    const ahead = { x: node.x + moveVec.x * speed * dragSeconds, y: node.y + moveVec.y * speed * dragSeconds };
    const way = [logic.cupComs[found[0]][found[1]].node, ahead].map((point) =>
      logic.node.toLocal(logic.cupRoot.toWorld(point)),
    );
    return [{ drag: way.map(({ x, y }) => [x, y]), for: dragSeconds }, { wait: 0.5 }];
  }
};
