import { stage } from '../../engine';
import type { Point } from '../../engine/math';

/** "07", as clocks and dates show it. */
export const twoDigits = (value: number) => String(value).padStart(2, '0');

function clockParts(seconds: number): string[] {
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits);
}

/** Small operations that games of every kind call instead of writing their own. */
export class DataUtil {
  static _gid = 0;
  static randomTempArr: number[] = [];

  /** A running id: 0 on the first reading, then 1, 2 … */
  static get GID(): number {
    return DataUtil._gid++;
  }

  static resetGID(): void {
    DataUtil._gid = 0;
  }

  /** Every whole number from min to max, each as likely as the others. */
  static randomMinToMax(min: number, max: number): number {
    return Math.floor(stage.random() * (max - min + 1) + min);
  }

  /** An index with the chance weight ÷ sum of the weights; nothing when every weight is 0. */
  static randomByWeight(weights: readonly number[]): number | undefined {
    const drawn = DataUtil.randomTempArr;
    weights.forEach((weight, index) => {
      for (let i = 0; i < weight; i++) drawn.push(index);
    });
    const index = drawn[DataUtil.randomMinToMax(0, drawn.length - 1)];
    drawn.length = 0;
    return index;
  }

  static radToAngle(radians: number): number {
    return (180 * radians) / Math.PI;
  }

  static angleToRad(degrees: number): number {
    return (degrees * Math.PI) / 180;
  }

  /** `x` is the row and `y` the column of a cell in a flat list. */
  static getMatrixXY(rowLength: number, index: number): Point {
    return { x: Math.floor(index / rowLength), y: index % rowLength };
  }

  static getMatrixIJ(_rows: number, columns: number, index: number): Point {
    return DataUtil.getMatrixXY(columns, index);
  }

  static getIndexFormMatrix(columns: number, row: number, column: number): number {
    return row * columns + column;
  }

  /** "<mm>:<ss>", from an hour on "<hh>:<mm>:<ss>". */
  static convertTime(seconds: number): string {
    return clockParts(seconds)
      .slice(seconds < 3600 ? 1 : 0)
      .join(':');
  }

  static convertTime2(seconds: number): string {
    const [hours, minutes, rest] = clockParts(seconds);
    return `${seconds < 3600 ? '' : `${hours}小时`}${minutes}分${rest}秒`;
  }

  /** The bounds may come in either order. */
  static clamp(boundA: number, boundB: number, value: number): number {
    return Math.min(Math.max(value, Math.min(boundA, boundB)), Math.max(boundA, boundB));
  }

  /** 0 when both are equal within a millionth, else 1 or −1. */
  static dblcmp(a: number, b: number): -1 | 0 | 1 {
    if (Math.abs(a - b) <= 1e-6) return 0;
    return a > b ? 1 : -1;
  }

  /** x0, y0, x1, y1 … */
  static formatVertexArr(points: readonly Point[]): number[] {
    return points.flatMap(({ x, y }) => [x, y]);
  }

  static isArray(value: unknown): value is unknown[] {
    return Array.isArray(value);
  }

  /** All values that occur most often, in the order in which they got there. */
  static getArrayMost<T>(values: readonly T[]): T[] {
    const counts = new Map<T, number>();
    let best = 0;
    let most: T[] = [];
    for (const value of values) {
      const count = (counts.get(value) ?? 0) + 1;
      counts.set(value, count);
      if (count > best) {
        best = count;
        most = [value];
      } else if (count === best) most.push(value);
    }
    return most;
  }
}
