import type { Dice } from '../../../../kits/makers/Dice';
import type { Stacks } from '../../../../kits/stackSort/model';
import { search } from '../../../../kits/stackSort/solve';
import { type ChainLevel, type ChainMove, chainPuzzle, writeChainMove } from '../chains/model';
import { readStacks, writeStacks } from '../stacks/board';
import { choose, type Draft, mixedRuns, spread, upTo } from './choose';

interface Idea {
  name: string;
  /** Columns that begin bare, and kinds that have a second sign. */
  bare?: number;
  twins?: number;
  holds?: (columns: Stacks) => boolean;
}

const noneAtHome = (columns: Stacks) => columns.every(([sign, first]) => sign !== first);

const ideas = {
  middle: { name: 'take a chain from the middle, mixed as it is' },
  bare: { name: 'a bare sign takes its own kind', bare: 1 },
  signs: { name: 'every sign has to be cleared first', holds: noneAtHome },
  same: {
    name: 'all ends are of one or two kinds: each move must open a new one',
    holds: (columns) => new Set(columns.map((column) => column.at(-1))).size <= columns.length / 2,
  },
  twins: { name: 'two signs of one kind', twins: 1 },
  long: { name: 'long chains beside two bare signs', bare: 2 },
} satisfies Record<string, Idea>;

function deal({ bare = 0, twins = 0 }: Idea, count: number, each: number, choice: number, dice: Dice): Stacks {
  const kinds = dice.mix(upTo(choice)).slice(0, count - twins);
  const signs = [...kinds, ...kinds.slice(0, twins)];
  const items = mixedRuns(
    signs.map((kind) => [kind, each]),
    1,
    dice,
  );
  const chains = spread(items, count - bare, Math.ceil(items.length / (count - bare)) + 1, dice);
  return dice.mix(dice.mix(signs).map((sign, i) => [sign, ...(chains[i] ?? [])]));
}

/** A board for a plan such as "bare 4×5": the idea, columns × items of each sign. */
export function makeChains(seed: string, plan: string, hardness: number, choice: number, effort = 1): ChainLevel {
  const [name, count, each] = plan.split(/[ ×]/);
  const idea: Idea = ideas[name as keyof typeof ideas];
  const { start, moves } = choose<ChainMove, Draft<ChainMove>>({
    seed,
    hardness,
    effort,
    // Long chains have so many moves that each deal takes its time.
    sample: Number(count) * Number(each) > 20 ? 1 : 8,
    deal(dice) {
      const start = deal(idea, Number(count), Number(each), choice, dice);
      return (idea.holds?.(start) ?? true) ? { puzzle: chainPuzzle, start } : undefined;
    },
    fits: (_, solution) => solution.length > 0.55 * Number(count) * Number(each),
  });
  return { idea: idea.name, chains: writeStacks(start), solution: moves.map(writeChainMove) };
}

/** A board that was laid out by hand. */
export const chainLesson = (idea: string, ...chains: string[]): ChainLevel => ({
  idea,
  chains,
  solution: search(chainPuzzle, readStacks(chains), { haste: 1 })!.map(writeChainMove),
});
