import type { Random } from '../../engine/random';

/**
 * Random draws from one source. Games are balanced on their exact chances: `getRandomNum` rounds, so its two
 * ends come half as often as the numbers between them, and the weighted draw and the percentages build on it.
 */
export class Draws {
  constructor(protected readonly random: Random) {}

  getRandomNum(min: number, max: number): number {
    return Math.round(min + this.random() * (max - min));
  }

  isRandomSuccess(percent: number): boolean {
    return this.getRandomNum(0, 100) <= percent;
  }

  /** The first index whose running sum reaches a draw from 0 to the sum of all weights. */
  getWeight(weights: readonly number[]): number {
    const drawn = this.getRandomNum(
      0,
      weights.reduce((sum, weight) => sum + weight, 0),
    );
    let sum = 0;
    const index = weights.findIndex((weight) => (sum += weight) >= drawn);
    return Math.max(index, 0);
  }

  /** `pr` is a record's chance in percent; what the records leave over is shared by all of them. */
  randomPercentFromArray<T extends { pr: number | string }>(records: readonly T[]): T | undefined {
    const drawn = 100 * this.random();
    let sum = 0;
    return records.find(({ pr }) => (sum += Number(pr)) >= drawn) ?? this.getRandomFromArr(records);
  }

  getRandomFromArr<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.random() * list.length)];
  }

  getRandomFromArrExcept<T>(list: readonly T[], item: T): T | undefined {
    return this.getRandomFromArrExceptList(list, [item]);
  }

  getRandomFromArrExceptList<T>(list: readonly T[], excluded: readonly T[]): T | undefined {
    return this.getRandomFromArr(list.filter((item) => !excluded.includes(item)));
  }

  /** Leaves out the first element equal to the item; the first and last candidates come half as often. */
  randomArrayDiffItem<T>(list: readonly T[], item: T): T | undefined {
    const at = list.indexOf(item);
    const candidates = at < 0 ? list : list.toSpliced(at, 1);
    return candidates.length ? candidates[this.getRandomNum(0, candidates.length - 1)] : undefined;
  }

  /** In place; every order is equally likely. */
  shuffle<T>(list: T[]): T[] {
    for (let left = list.length; left > 0; ) {
      const at = Math.floor(this.random() * left--);
      [list[left], list[at]] = [list[at], list[left]];
    }
    return list;
  }

  newShuffle<T>(list: readonly T[]): T[] {
    return this.shuffle([...list]);
  }

  getShuffleFromArrExceptList<T>(list: readonly T[], excluded: readonly T[]): T[] {
    return this.shuffle(list.filter((item) => !excluded.includes(item)));
  }
}
