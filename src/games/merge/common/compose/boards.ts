/** The members are named as the level's boards carry them. */
export enum PokerComposeBoardType {
  默认开启 = 0,
  临时槽位 = 1,
  等级解锁 = 2,
}

export interface MergeCard {
  id: number;
  /** Lies face down. */
  hidden: boolean;
}

export interface MergeBoard {
  readonly boardId: number;
  readonly boardType: PokerComposeBoardType;
  /** From the bottom up. */
  cards: MergeCard[];
}

/** Places on a board, and the equal cards that it takes to compose. */
export const boardPlaces = 10;

export const freePlaces = (board: MergeBoard): number => boardPlaces - board.cards.length;

/** The top card's id, face down or not; 0 for an empty board. */
export const topId = (board: MergeBoard): number => board.cards.at(-1)?.id ?? 0;

/** The equal face-up cards on top, the top one last. */
export function topRun({ cards }: MergeBoard): MergeCard[] {
  let start = cards.length;
  while (start > 0 && !cards[start - 1].hidden && cards[start - 1].id === cards.at(-1)!.id) start--;
  return cards.slice(start);
}

/** Ten face-up cards of one id. */
export const canCompose = (board: MergeBoard): boolean => topRun(board).length >= boardPlaces;
