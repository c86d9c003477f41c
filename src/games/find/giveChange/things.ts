import type { Point } from '../../../engine';
import { MoneyUnit, worthOf } from './MoneyNodeLogic';

export const noteSize = [136, 72] as const;
export const receiptPitch = 35;
/** The home of the customer's notes, in the drag layer. */
export const till: Point = { x: -125, y: -370 };

/** In fen, in the order of the slots; 0 where a slot is empty. */
export const fullDrawer: readonly number[] = [10, 50, 100, 500, 1000, 2000, 5000, 10000];

/** What a note or a coin says. */
export function denominationOf(fen: number): { moneyNum: number; moneyUnit: MoneyUnit } {
  const moneyUnit = fen < 100 ? MoneyUnit.毛 : MoneyUnit.元;
  return { moneyNum: fen / worthOf(1, moneyUnit), moneyUnit };
}
export const nameOf = (fen: number): string => {
  const { moneyNum, moneyUnit } = denominationOf(fen);
  return `${moneyNum}${MoneyUnit[moneyUnit]}`;
};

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
  /** What the drawer's slots hold, where that isn't the usual. The last are the notes with which customers pay. */
  drawer?: readonly number[];
  guide?: boolean;
  /** Seconds for which the scanner rests after a scan. */
  scannerTime?: number;
}
