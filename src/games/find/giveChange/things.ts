import type { Point } from '../../../engine';
import { MoneyUnit, worthOf } from './MoneyNodeLogic';

export const noteSize = [136, 72] as const;
export const receiptPitch = 35;
/** The home of the customer's notes, in the drag layer. */
export const till: Point = { x: -125, y: -370 };

interface Denomination {
  moneyNum: number;
  moneyUnit: MoneyUnit;
  fen: number;
}

const worth = (moneyUnit: MoneyUnit) => (moneyNum: number) => ({
  moneyNum,
  moneyUnit,
  fen: worthOf(moneyNum, moneyUnit),
});

/** In the order of the slots. */
export const denominations: readonly Denomination[] = [
  ...[1, 5].map(worth(MoneyUnit.毛)),
  ...[1, 5, 10, 20, 50, 100].map(worth(MoneyUnit.元)),
];

/** Where the n-th of the customer's notes lies on the desk: up to nine in one row, more in rows of ten. */
export const notePlace = (n: number, count: number, w: number, h: number): Point =>
  count >= 10
    ? { x: w / 2 - 127 + (n % 10) * (w - 100), y: 240 - h / 2 - Math.floor(n / 10) * (h - 20) }
    : { x: 178 - ((w - 20) * count) / 2 + w / 2 + n * (w - 100), y: 100 - h / 2 };

export interface ChangeLevel {
  goods: readonly number[];
  payMoneyNum: number;
  /** Which of the customers comes. */
  customer: number;
  guide?: boolean;
  /** Seconds for which the scanner rests after a scan. */
  scannerTime?: number;
}
