/*
 * Brings the card nodes back in line with the piles after the rules have changed them. It first
 * strips each board of the cards that no longer fit, and only then hands them out again, so that a
 * card taken from one board can serve any other.
 */
import type { Node } from '../../../../engine';
import type { MergeBoardCom } from './MergeBoardCom';
import { MergeCardCom } from './MergeCardCom';
import type { MergeLevelCom } from './MergeLevelCom';
import { join, pop } from './motions';

const idOf = (card: Node) => card.get(MergeCardCom)!.pokerId;

/** Lets the cards fly to where the rules have them now. What is left over goes back into the deal key. */
export function rearrange(level: MergeLevelCom, seconds: number): void {
  const spare: Node[] = [];
  for (const { pile, curPokerList } of level.broadList) {
    // Cards before the first mismatch stay put. With 5, 5, 7 shown and 5, 6 in the pile, place 1
    // differs, so the second 5 and the 7 both become spare. Places beyond the pile's end differ
    // too.
    const moved = curPokerList.findIndex((card, place) => idOf(card) !== pile.cards[place]?.id);
    if (moved >= 0) spare.push(...curPokerList.splice(moved));
  }
  for (const board of level.broadList) fill(level, board, spare, seconds);
  const home = level.dealPlace;
  for (const card of spare) join(card, home, seconds, () => level.cachePoker(card));
}

function fill(level: MergeLevelCom, board: MergeBoardCom, spare: Node[], seconds: number): void {
  const { cards } = board.pile;
  for (const [place, { id, hidden }] of cards.entries()) {
    const kept = board.curPokerList[place];
    const found = kept ? -1 : spare.findIndex((card) => idOf(card) === id);
    // Where no spare card has this value, index -1 yields undefined and a new card pops up
    // instead.
    const card = kept ?? spare[found];
    if (!card) {
      pop(board.getPoker({ id, hidden }));
      continue;
    }
    if (card.get(MergeCardCom)!.isHidePoker !== hidden) card.get(MergeCardCom)!.init(level, id, hidden);
    if (kept) continue;
    spare.splice(found, 1);
    board.moveIn(card, 0, place === cards.length - 1, false, seconds);
  }
  board.refreshProgress();
}
