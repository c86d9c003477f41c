/*
 * Turns one word of a replay into a drag or a tap, in the coordinates of the running game's node.
 * It reads the tree at the moment of the call, so the answer holds for the game as it stands then.
 */
import type { Node } from '../../../engine';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { GiveChangeGameLogic } from './GiveChangeGameLogic';
import { GoodItemLogic } from './GoodItemLogic';
import { MoneyNodeLogic } from './MoneyNodeLogic';

/** "scan" the nearest item, "take" the top note of the customer's, "give 500" fen, "sure". */
export function changeWords(move: string): Solution {
  const { node, goodsNode, scannerNode, settlementDesk, moneyBox } = GiveChangeGameLogic.inst;
  const spotOf = (part: Node): Spot => {
    const { x, y } = node.toLocal(part.worldPlace);
    return [x, y];
  };
  const [verb, fen] = move.split(' ');
  if (verb === 'scan') {
    // The rightmost item not yet scanned. One must be left, since it is used unchecked.
    const [item] = goodsNode
      .all(GoodItemLogic)
      .filter(({ isSanner }) => !isSanner)
      .sort((a, b) => b.node.x - a.node.x);
    // The scanner's first child has to meet the item, not its middle: with the item at (100, 50)
    // and the child at (0, 40), the scanner goes to (100, 10).
    const [[x, y], head] = [spotOf(item.node), scannerNode.children[0]];
    return [{ drag: [spotOf(scannerNode), [x - head.x, y - head.y]] }];
  }
  if (verb === 'take') {
    const notes = settlementDesk.all(MoneyNodeLogic).filter(({ isPayMoney }) => isPayMoney);
    return [{ drag: [spotOf(notes[notes.length - 1].node), spotOf(moneyBox)] }];
  }
  if (verb === 'give') {
    const slot = moneyBox.children.find((one) => one.first(MoneyNodeLogic)?.getMoneyValue() === Number(fen))!;
    return [{ drag: [spotOf(slot), [spotOf(slot)[0], -200]] }];
  }
  return [{ tap: spotOf(node.child('btnSure')!) }];
}
