/*
 * Chooses the computer's cards and sends them to the table as a move. `aiSelect` works on bare
 * values, comparing the hand with `EMGameData.lastPoker`, and `selectPokers` turns the chosen
 * values back into card nodes. A pass is sent too, with empty lists, because the turn goes on only
 * through that event.
 */
import { App } from '../../../core/app/App';
import { EMEventDef, EMGameData, type PokerMove, EMPokerCombinationType as Type } from './EMDef';
import { type EMPoker, getPokerValues } from './EMPoker';
import { EMPokerUtil } from './EMPokerUtil';

/** The computer: greedy and without chance, so that every level has a fixed winning line. */
export class EMAiLogic {
  static selectPokers(hand: readonly EMPoker[], onPlay: () => void): void {
    const pokerValue = EMAiLogic.aiSelect(getPokerValues(hand));
    // Each distinct value fetches all its cards, and the cut leaves as many as were chosen: a pair
    // taken from three alike yields the first two of them.
    const pokerNodes = [...new Set(pokerValue)]
      .flatMap((value) => hand.filter((card) => card.pokerRealValue === value))
      .slice(0, pokerValue.length)
      .map((card) => card.node);
    if (pokerNodes.length) onPlay();
    const move: PokerMove = { isAi: true, pokerValue, pokerNodes, lastPokerNum: hand.length - pokerNodes.length };
    App.inst.dispatchEventWith(EMEventDef.PlayerPutPoker, move);
  }

  /** The values to play on what lies on the table; none to pass. */
  static aiSelect(hand: readonly number[]): number[] {
    const values = EMPokerUtil.sortBig2Samll([...hand]);
    const { getSingle, getPair, getThree, getBomb } = EMPokerUtil;
    // Each kind with its lowest group first.
    const [singles, pairs, threes, bombs] = [getSingle, getPair, getThree, getBomb].map((get) => get(values).reverse());
    const { type, max = 0 } = EMPokerUtil.judgeCardType(EMGameData.lastPoker);
    const above = (groups: number[][]) => groups.find(([value]) => value > max);

    if (type === Type.无效手牌) return [...singles, ...pairs, ...threes, ...bombs][0] ?? [];
    if (type === Type.王炸) return [];
    // A single may break up a pair or three before a bomb is spent: against 5, with a lone 3 and a
    // pair of 7, one 7 is played.
    const single = type === Type.单张 && above([...singles, ...pairs, ...threes]);
    if (single) return [single[0]];
    // A bomb goes out before a fitting pair or three is even looked for.
    if (type !== Type.炸弹 && bombs.length) return bombs[0];
    const kinds: Partial<Record<Type, number[][]>> = {
      [Type.单张]: singles,
      [Type.对子]: pairs,
      [Type.三张]: threes,
      [Type.炸弹]: bombs,
    };
    const alike = kinds[type] ?? [];
    const jokers = EMPokerUtil.getKingBomb(values);
    // Both jokers answer only when the hand has no group of the wanted kind. A group that is
    // merely too low leads to a pass.
    if (!alike.length && jokers.length === 2) return jokers;
    return above(alike) ?? [];
  }
}
