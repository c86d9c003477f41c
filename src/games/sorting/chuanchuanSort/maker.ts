import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { dealStacks } from '../../../kits/makers/stackSort';
import { type Stacks, writeMove } from '../../../kits/stackSort/model';
import { solve } from '../../../kits/stackSort/solve';
import { type ChuanchuanSortLevel, rulesFor, writeStacks } from './board';
import { ChuanchuanSortLevelConfigJson } from './ChuanchuanSortLevelConfig.json';
import { lookOf } from './looks';
import { themeOf } from './themes';

interface Size {
  kinds: number;
  capacity: number;
  empty: number;
}

const candidates = 12;

/** The first levels: one thing to do, then two, then a place to park what is in the way. */
const lessons: readonly Stacks[] = [
  [[1, 1, 2], [2, 2, 1], []],
  [[2, 4, 4], [4, 2, 2], []],
  [[3, 3, 1], [5, 5, 3], [1, 1, 5], []],
  [[2, 6, 2, 6], [6, 2, 6, 2], [], []],
];

/** Moves that a level should take: more and more, with a breather in each five and where a theme begins. */
function lengthFor(index: number): number {
  // Many meet this one before all others, in the midst of other games.
  if (index === 107) return 9;
  const place = index / (themeOf.length - 1);
  const steady = 5 + 26 * place ** 0.72;
  const isNew = themeOf[index] !== themeOf[index - 1];
  const breather = isNew ? 0.66 : [0.86, 0.94, 1, 1.08, 0.78][index % 5];
  return Math.max(6, Math.round(steady * breather));
}

/** Boards that take about so many moves. One free stack makes a few of them tight. */
function sizesFor(length: number, index: number, most: number): Size[] {
  const sizes: Size[] = [];
  for (let kinds = 3; kinds <= Math.min(7, most); kinds++)
    for (let capacity = 3; capacity <= 8; capacity++) {
      const likely = 0.86 * capacity * (kinds - 1) + 1;
      if (Math.abs(likely - length) > 0.16 * length + 0.5) continue;
      // A few long rows of three kinds are work, not thought.
      if (capacity > kinds + 2) continue;
      sizes.push({ kinds, capacity, empty: 2 });
      if (index > 30 && index % 3 === 2 && kinds < 6 && capacity < 6) sizes.push({ kinds, capacity, empty: 1 });
    }
  return sizes;
}

/** A deal of that size whose solution comes nearest to the wanted length. */
function bestDeal({ kinds, capacity, empty }: Size, length: number, index: number): [Stacks, string[]] | undefined {
  const rules = rulesFor(capacity);
  let best: { stacks: Stacks; solution: string[]; off: number } | undefined;
  for (let seed = 0, found = 0; found < candidates && seed < 6 * candidates; seed++) {
    const random = seeded(seedOf('chuanchuanSort', index, seed));
    const all = Array.from({ length: lookOf(themeOf[index], index).kinds }, (_, i) => i + 1);
    const stacks = dealStacks(new Dice(random).mix(all).slice(0, kinds), capacity, empty, random);
    const moves = solve(rules, stacks, { most: 30_000 });
    if (!moves) continue;
    found++;
    const off = Math.abs(moves.length - length);
    if (!best || off < best.off) best = { stacks, solution: moves.map(writeMove), off };
  }
  return best && [best.stacks, best.solution];
}

export function make(): Record<number, ChuanchuanSortLevel> {
  let before: Size | undefined;
  const levels = ChuanchuanSortLevelConfigJson.map(({ prefabId }, index): [number, ChuanchuanSortLevel] => {
    if (index < lessons.length) {
      const stacks = lessons[index];
      const solution = solve(rulesFor(stacks[0].length), stacks, { haste: 1 })!.map(writeMove);
      return [prefabId, { stacks: writeStacks(stacks), solution }];
    }
    const length = lengthFor(index);
    const dice = new Dice(seeded(seedOf('chuanchuanSort sizes', index)));
    const sizes = dice.mix(sizesFor(length, index, lookOf(themeOf[index], index).kinds));
    // Neighbours differ in the number of kinds or in the height of the stacks.
    sizes.sort((a, b) => likeness(a, before) - likeness(b, before));
    for (const size of sizes) {
      const deal = bestDeal(size, length, index);
      if (!deal) continue;
      before = size;
      return [prefabId, { stacks: writeStacks(deal[0]), solution: deal[1] }];
    }
    throw new Error(`No board for level ${index + 1} with ${length} moves.`);
  });
  return Object.fromEntries(levels);
}

const likeness = (a: Size, b?: Size) => Number(a.kinds === b?.kinds) + Number(a.capacity === b?.capacity);
