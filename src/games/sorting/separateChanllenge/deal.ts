/*
 * Splits a list of colours into stacks of given sizes, mixed enough to need sorting. It fills them
 * one after another from shared lists, one for each colour, then breaks up stacks of a single
 * colour by trades. All chance comes from the given random source.
 */
import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import { runLength, type Stacks } from '../../../kits/stackSort/model';

/** Deals colours into mixed stacks, a few of one colour at a time. */
export class CoinDealer {
  constructor(
    private readonly random: Random,
    /** The step at which a stack is finished from one colour. */
    private readonly maxLayerNum: number,
  ) {}

  deal(colors: readonly number[], sizes: readonly number[]): Stacks {
    // The stacks splice from these lists, so each finds what the earlier ones left. The last stack
    // takes the whole rest, hence the sizes have to add up to the number of colours.
    const lists = [...new Set(colors)].sort((a, b) => a - b).map((color) => colors.filter((one) => one === color));
    const groupArr = sizes.map((size, k) => {
      const left = this.shuffle(lists.filter(({ length }) => length));
      return k < sizes.length - 1 ? this.getOneGroup(left, size) : left.flat();
    });
    this.checkGroup(groupArr);
    return groupArr;
  }

  /** The numbers of some stacks. */
  choose(count: number, minNum: number, maxNum: number): number[] {
    return this.shuffle([...Array(count).keys()]).slice(0, this.between(minNum, maxNum));
  }

  private getOneGroup(lists: number[][], size: number): number[] {
    const stack: number[] = [];
    let [lo, hi] = [1, 4];
    for (let step = 0; stack.length < size; step++) {
      const list = lists[step % lists.length];
      const need = size - stack.length;
      let count = 0;
      if (step === 0) {
        // The first layer is 1 to 4 coins, or 4 to 8 from a list of at least 24. A list of five or
        // fewer is skipped in this step.
        if (list.length >= 24) [lo, hi] = [4, 8];
        if (list.length > 5) count = this.between(lo, hi);
      } else if (step === this.maxLayerNum - 1) count = list.length >= need ? need : 0;
      else {
        lo = Math.min(lo, need);
        count = list.length <= lo ? list.length : this.between(lo, need);
      }
      stack.push(...list.splice(0, Math.min(count, need)));
    }
    return stack;
  }

  /** Stacks of one colour trade with mixed ones. Few items may not allow it, so the tries are counted. */
  private checkGroup(groupArr: number[][]): void {
    for (let tries = 0; tries < 50; tries++) {
      const pure = groupArr.find((stack) => runLength(stack) === stack.length);
      const mixed = groupArr.filter((stack) => runLength(stack) < stack.length);
      if (!pure || groupArr.length < 2) return;
      const [other] = this.shuffle(mixed.length ? mixed : groupArr.filter((stack) => stack !== pure));
      // A one-coloured stack of 5 gives at most 4, so it keeps a coin of its own. Both sides give
      // equally many, so the sizes stay.
      const count = Math.min(this.between(2, 8), Math.max(1, pure.length - 1), other.length);
      const given = pure.splice(0, count);
      pure.push(...other.splice(0, count));
      other.push(...given);
    }
  }

  private between(min: number, max: number): number {
    // Both ends are included: between(2, 8) has seven outcomes.
    return min + Math.floor(this.random() * (max - min + 1));
  }
  private shuffle<T>(list: T[]): T[] {
    return new Draws(this.random).shuffle(list);
  }
}
