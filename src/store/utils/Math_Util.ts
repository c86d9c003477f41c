import { stage } from '../../engine';

/** Whole numbers by chance, from `min` up to, but without, `max`. */
export class Math_Util {
  static Create_Random(min: number, max: number): number {
    return min + Math.floor(stage.random() * (max - min));
  }

  /** So many different ones, in any order. */
  static Create_Random_Array_NotRepeat(min: number, max: number, count: number): number[] {
    const left = Array.from({ length: Math.max(0, max - min) }, (_, i) => min + i);
    return Array.from({ length: Math.min(count, left.length) }, () => {
      const [taken] = left.splice(Math_Util.Create_Random(0, left.length), 1);
      return taken;
    });
  }

  /** None of the list; if nothing is left, `min`. */
  static Create_Random_Except(min: number, max: number, except: readonly number[]): number {
    const left = Array.from({ length: Math.max(0, max - min) }, (_, i) => min + i).filter((n) => !except.includes(n));
    return left.length ? left[Math_Util.Create_Random(0, left.length)] : min;
  }
}
