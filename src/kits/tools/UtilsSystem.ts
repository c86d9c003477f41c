import { DataUtil } from '../../core/services/DataUtil';
import { type Point, stage } from '../../engine';
import { type Atlas, floatMjong, floatPoker, floatText } from './floatingTips';
import { NodeTools } from './NodeTools';

/** The one service object for draws, nodes, lists, number texts and floating tips. */
export class _UtilsSystem extends NodeTools {
  _gid = 0;

  constructor() {
    super(() => stage.random());
  }

  get GID(): number {
    return this._gid++;
  }

  resetGID(): void {
    this._gid = 0;
  }

  removeFromArray<T>(list: T[], item: T): void {
    for (let i = list.length - 1; i >= 0; i--) if (list[i] === item) list.splice(i, 1);
  }

  getMapNum(record: object): number {
    return Object.keys(record).length;
  }

  lerp(a: number, b: number, t: number): number {
    return a + t * (b - a);
  }

  clamp(boundA: number, boundB: number, value: number): number {
    return DataUtil.clamp(boundA, boundB, value);
  }

  dblcmp(a: number, b: number): -1 | 0 | 1 {
    return DataUtil.dblcmp(a, b);
  }

  formatVertexArr(points: readonly Point[]): number[] {
    return DataUtil.formatVertexArr(points);
  }

  /** The area that two upright rectangles cover together, each given by its lower left and upper right corner. */
  computeArea(
    ax1: number,
    ay1: number,
    ax2: number,
    ay2: number,
    bx1: number,
    by1: number,
    bx2: number,
    by2: number,
  ): number {
    const width = Math.max(0, Math.min(ax2, bx2) - Math.max(ax1, bx1));
    const height = Math.max(0, Math.min(ay2, by2) - Math.max(ay1, by1));
    return (ax2 - ax1) * (ay2 - ay1) + (bx2 - bx1) * (by2 - by1) - width * height;
  }

  /** One character to a line, for upright labels. */
  addLineFeed(text: string): string {
    return [...text].join('\n');
  }

  /** A short text with 万 or 亿: 12345 is 1.2345万. Without decimals all digits stay. */
  numFormats(value: number, decimals = 0): string {
    const number = Math.abs(Math.round(value));
    const sign = Math.round(value) < 0 ? '-' : '';
    const digits = this.getDigit(number);
    if (digits <= 3) return sign + number;
    const hundredMillions = Math.floor(digits / 8);
    const shift = 8 * hundredMillions;
    const rest = hundredMillions ? Math.round(number / 10 ** shift) : number;
    return sign + this.addWan(rest, number, shift, decimals) + '亿'.repeat(hundredMillions);
  }

  /** `number` in units of 10^shift, and in 万 when `value`, the same rounded, has more than four digits. */
  addWan(value: number, number: number, shift: number, decimals = 0): string {
    const digits = this.getDigit(value);
    const unit = digits > 3 ? Math.min(digits % 8, 4) + shift : shift;
    const short = decimals ? Math.round(number / 10 ** (unit - decimals)) / 10 ** decimals : number / 10 ** unit;
    return digits > 3 ? `${short}万` : String(short);
  }

  /** Digits before the point, minus one; −1 below 1. */
  getDigit(number: number): number {
    let digits = -1;
    for (let rest = number; rest >= 1; rest /= 10) digits++;
    return digits;
  }

  /** A text that climbs over the middle of the screen; `state` chooses its look. */
  showTip(text: string, state = 0, delay = 0): void {
    floatText(text, state, delay);
  }
  /** The face of a card's value. */
  showPokerTip(atlas: Atlas, value: number, delay = 0): void {
    floatPoker(atlas, value, delay);
  }
  /** The face of a tile's value. */
  showMjongTip(atlas: Atlas, value: number, delay = 0): void {
    floatMjong(atlas, value, delay);
  }
}

export const UtilsSystem = new _UtilsSystem();
