import { stage } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { EMOptionBtns } from './EMOptionBtns';

const faces = ['3', '4', '5', '6', '7', '8', '9', '10', 'J', 'Q', 'K', 'A', '2', '小王', '大王'];

/** The values of a move as tips write it: "55", "对Q", "王炸"; none for "不出". */
export function valuesOf(move: string): number[] {
  const written = move.replace('王炸', '大王小王').replace(/对(.+)/, '$1$1');
  return (written.match(/10|.王|[2-9JQKA]/g) ?? []).map((face) => faces.indexOf(face) + 1);
}

/** Taps the cards of a move, then the button; all three buttons stand in one place. */
export function endgameWords(move: string): Solution {
  const options = stage.root.first(EMOptionBtns)!;
  const { cards } = options.selfMgr;
  const taps = valuesOf(move).map((value) => {
    const [card] = cards.splice(
      cards.findIndex(({ pokerRealValue }) => pokerRealValue === value),
      1,
    );
    return { tap: spotOf(card.node, { x: -38, y: 0 }) };
  });
  return [...taps, { tap: spotOf(options.node) }];
}
