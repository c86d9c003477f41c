import type { Random } from '../../../engine/random';

/** Draws for makers: numbers on a grid, one of a list, a chance. */
export class Dice {
  constructor(readonly random: Random) {}
  between(from: number, to: number, step = 5): number {
    return from + step * Math.floor(this.random() * (Math.floor((to - from) / step) + 1));
  }
  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)];
  }
  chance(share: number): boolean {
    return this.random() < share;
  }
}
