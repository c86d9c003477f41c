/*
 * Builds a card's node from its code and keeps its strength and whether it is chosen. The chosen
 * state shows as height: `setSelect` raises the card and `reset` lowers it, so both must change
 * together.
 */
import { white } from '../../../art/drawing/palette';
import { joker, playingCard, type Suit } from '../../../art/panels/cards';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, component, type Node, pictureNode } from '../../../engine';
import { EMPokerType, readCard } from './EMDef';
import { EMPokerUtil } from './EMPokerUtil';
import { EndgameMasterGameLogic } from './EndgameMasterGameLogic';

/**
 * Indexed by `EMPokerType`, so the order must match it. Jokers have no entry and are drawn
 * separately.
 */
const suits: Suit[] = ['diamonds', 'spades', 'clubs', 'hearts'];
const markedColor = '#B9B2D0';

/** A card. It rests at height 0 of its hand. */
export class EMPoker extends Component {
  pokerRealValue = 0;
  isSelect = false;

  setSelect(): void {
    if (this.isSelect) {
      this.reset();
      return;
    }
    PlaySoundMgr.playSound('手牌弹起音效');
    this.isSelect = true;
    this.node.y = EndgameMasterGameLogic.inst.clickPokerUpDis;
  }
  /** Dims it while a finger marks it. */
  setTouchMask(on = true): void {
    this.node.color = on ? markedColor : white;
  }
  reset(): void {
    this.isSelect = false;
    this.node.y = 0;
  }
}

/**
 * For example, '2D' is suit 2 and face 13, the king of clubs.
 */
export function pokerNode(code: string, scale: number): Node {
  const { suit, face } = readCard(code);
  const picture = suit === EMPokerType.王 ? joker(face === 1) : playingCard(suits[suit], face);
  return pictureNode('Poker', picture, { scale }, [
    component(EMPoker, { pokerRealValue: EMPokerUtil.getPokerRealValue(face, suit) }),
  ]);
}

/**
 * Sorts a new list of values; the cards themselves keep their order.
 */
export const getPokerValues = (cards: readonly EMPoker[]): number[] =>
  EMPokerUtil.sortBig2Samll(cards.map((card) => card.pokerRealValue));
