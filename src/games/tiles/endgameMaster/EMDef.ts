import type { Node } from '../../../engine';

export enum EMPokerType {
  方块,
  黑桃,
  梅花,
  红心,
  王,
}

/** A card's strength; suits never count. */
export enum EMPokerValue {
  三 = 1,
  四,
  五,
  六,
  七,
  八,
  九,
  十,
  J,
  Q,
  K,
  A,
  二,
  小王,
  大王,
}

export enum EMPokerCombinationType {
  无效手牌,
  单张,
  对子,
  三张,
  三带一,
  三带二,
  顺子,
  连对,
  飞机,
  飞机带翅膀,
  四带二,
  四带两对,
  炸弹,
  王炸,
}

export enum EMPutTip {
  不出,
  要不起,
}

export const EMEventDef = {
  SetOptionBtnsVisible: 'SetOptionBtnsVisible',
  ClickOptionBtn: 'ClickOptionBtn',
  CallPlayerPutPoker: 'CallPlayerPutPoker',
  PlayerPutPoker: 'PlayerPutPoker',
  ShowBtn: 'ShowBtn',
} as const;

/** What table, buttons and computer all look at; every level writes it anew. */
export const EMGameData: {
  /** The hand to beat; empty when the next mover leads. */
  lastPoker?: number[];
  /** The computer's latest move was a pass. */
  aiNoPut: boolean;
} = { aiNoPut: true };

/** What an option button asks of the player's hand. */
export interface OptionRequest {
  put: boolean;
  type?: EMPutTip;
  suc?: () => void;
  fail?: () => void;
}

/** A move for the table to judge; without cards it is a pass. */
export interface PokerMove {
  isAi: boolean;
  pokerValue: number[];
  pokerNodes: Node[];
  /** Cards left in the mover's hand after it. */
  lastPokerNum: number;
  type?: EMPutTip;
  callback?: () => void;
  noruleCallback?: () => void;
}

/** Two hexadecimal digits: the suit, and the face from 1 (ace, or big joker) to D (king). */
export function readCard(code: string): { suit: EMPokerType; face: number } {
  const number = Number.parseInt(code, 16);
  return { suit: number >> 4, face: number & 15 };
}
