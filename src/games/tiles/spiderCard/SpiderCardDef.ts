import type { Solution } from '../../../kits/replay/solution';

export enum SpiderCardColor {
  Heitao,
  Hongtao,
  Meihua,
  Fangkuai,
}

export interface SpiderCardCardInfo {
  color: SpiderCardColor;
  /** From 1, the ace, to 13, the king. */
  num: number;
}

export const SpiderCardEvent = {
  CreateCradComplete: 'CreateCradComplete',
  SpiderCardEliminate: 'SpiderCardEliminate',
  SpiderCardEliminateSuc: 'SpiderCardEliminateSuc',
} as const;

export interface SpiderLevel {
  /** Each from the bottom of its pile to the top, as "s13 h1". */
  columns: readonly string[];
  /** Empty columns at the right that a video opens. */
  locked: number;
  /** "2>5" drags the whole run of column 2 onto column 5. */
  solution: Solution;
}

export const fullRun = 13;
const suitLetters = 'shcd';

export const readCards = (column: string): SpiderCardCardInfo[] =>
  column ? column.split(' ').map((card) => ({ color: suitLetters.indexOf(card[0]), num: Number(card.slice(1)) })) : [];
export const writeCards = (cards: readonly SpiderCardCardInfo[]): string =>
  cards.map(({ color, num }) => suitLetters[color] + num).join(' ');

/** Whether a card may lie on another. */
export const fits = (card: SpiderCardCardInfo, below: SpiderCardCardInfo): boolean =>
  below.color === card.color && below.num === card.num + 1;
