import type { Random } from '../../engine/random';

/** Draws a maker's choices from its seed. */
export class Dice {
  constructor(readonly random: Random) {}
  /** A number on a grid that begins with `low`. */
  between(low: number, high: number, step = 10): number {
    return low + step * Math.floor(this.random() * (Math.floor((high - low) / step) + 1));
  }
  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)];
  }
  mix<T>(list: readonly T[]): T[] {
    const mixed = [...list];
    for (let i = mixed.length - 1; i > 0; i--) {
      const j = Math.floor(this.random() * (i + 1));
      [mixed[i], mixed[j]] = [mixed[j], mixed[i]];
    }
    return mixed;
  }
  chance(share: number): boolean {
    return this.random() < share;
  }
}
