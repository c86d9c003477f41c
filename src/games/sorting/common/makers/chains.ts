import type { Dice } from '../../../../kits/makers/Dice';
import type { Stacks } from '../../../../kits/stackSort/model';
import { search } from '../../../../kits/stackSort/solve';
import { type ChainLevel, type ChainMove, chainPuzzle, writeChainMove } from '../chains/model';
import { readStacks, writeStacks } from '../stacks/board';
import { choose, chooseRefined, type Draft, mixedRuns, spread, upTo } from './choose';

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

interface Size {
  columns: number;
  each: number;
  /** The longest run of one kind that is hung up on purpose. */
  run?: number;
}

function deal(idea: Idea, { columns, each, run = 1 }: Size, choice: number, dice: Dice): Stacks | undefined {
  const { bare = 0, twins = 0, holds } = idea;
  const kinds = dice.mix(upTo(choice)).slice(0, columns - twins);
  const signs = [...kinds, ...kinds.slice(0, twins)];
  const items = mixedRuns(
    signs.map((kind) => [kind, each]),
    run,
    dice,
  );
  const chains = spread(items, columns - bare, Math.ceil(items.length / (columns - bare)) + 1, dice);
  const start = dice.mix(dice.mix(signs).map((sign, i) => [sign, ...(chains[i] ?? [])]));
  return (holds?.(start) ?? true) ? start : undefined;
}

/** Plans are written as "bare 4×5": the idea, columns × items of each sign. */
function readPlan(plan: string): { idea: Idea; columns: number; each: number } {
  const [name, columns, each] = plan.split(/[ ×]/);
  return { idea: ideas[name as keyof typeof ideas], columns: Number(columns), each: Number(each) };
}

const written = ({ name }: Idea, start: Stacks, moves: ChainMove[]): ChainLevel => ({
  idea: name,
  chains: writeStacks(start),
  solution: moves.map(writeChainMove),
});

/** A board for a plan. */
export function makeChains(seed: string, plan: string, hardness: number, choice: number, effort = 1): ChainLevel {
  const { idea, ...size } = readPlan(plan);
  const count = size.columns * size.each;
  const { start, moves } = choose<ChainMove, Draft<ChainMove>>({
    seed,
    hardness,
    effort,
    // Long chains have so many moves that each deal takes its time.
    sample: count > 20 ? 1 : 8,
    deal(dice) {
      const start = deal(idea, size, choice, dice);
      return start && { puzzle: chainPuzzle, start };
    },
    fits: (_, solution) => solution.length > 0.55 * count,
  });
  return written(idea, start, moves);
}

/** A board for a plan that takes a thought: with single items any chain will do, so some hang in runs. */
export function refineChains(seed: string, plan: string, luck: number, choice: number): ChainLevel {
  const { idea, ...size } = readPlan(plan);
  const made = chooseRefined<ChainMove, Draft<ChainMove>>({
    seed,
    hardness: 1 - luck,
    rounds: 3,
    deal(dice) {
      const start = deal(idea, { ...size, run: dice.between(1, 3, 1) }, choice, dice);
      return start && { puzzle: chainPuzzle, start };
    },
    fits: ({ start }) => chainPuzzle.estimate(start) > 0.55 * size.columns * size.each,
  });
  if (!made) throw new Error(`No fair board for ${seed}.`);
  return written(idea, made.start, made.moves);
}

/** A board that was laid out by hand. */
export const chainLesson = (idea: string, ...chains: string[]): ChainLevel => ({
  idea,
  chains,
  solution: search(chainPuzzle, readStacks(chains), { haste: 1 })!.map(writeChainMove),
});
