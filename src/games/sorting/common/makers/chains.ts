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

/** Kinds for the signs, of which the last ones may repeat the first. */
function signsFor({ twins = 0 }: Idea, columns: number, choice: number, dice: Dice): number[] {
  const kinds = dice.mix(upTo(choice)).slice(0, columns - twins);
  return [...kinds, ...kinds.slice(0, twins)];
}

const hangUp = (signs: readonly number[], chains: Stacks, dice: Dice): Stacks =>
  dice.mix(dice.mix(signs).map((sign, i) => [sign, ...(chains[i] ?? [])]));

function deal(idea: Idea, columns: number, each: number, choice: number, dice: Dice): Stacks {
  const signs = signsFor(idea, columns, choice, dice);
  const items = mixedRuns(
    signs.map((kind) => [kind, each]),
    1,
    dice,
  );
  const used = columns - (idea.bare ?? 0);
  return hangUp(signs, spread(items, used, Math.ceil(items.length / used) + 1, dice), dice);
}

/** Each kind hangs in so many runs of one item or two. */
function dealRuns(idea: Idea, columns: number, runs: number, choice: number, dice: Dice): Stacks {
  const signs = signsFor(idea, columns, choice, dice);
  const links = dice.mix(
    signs.flatMap((kind) => Array.from({ length: runs }, () => (dice.chance(0.5) ? [kind, kind] : [kind]))),
  );
  const chains = spread([...links.keys()], columns - (idea.bare ?? 0), 2 * runs + 1, dice);
  return hangUp(
    signs,
    chains.map((chain) => chain.flatMap((i) => links[i])),
    dice,
  );
}

function readPlan(plan: string): [idea: Idea, columns: number, each: number] {
  const [name, columns, each] = plan.split(/[ ×]/);
  return [ideas[name as keyof typeof ideas], Number(columns), Number(each)];
}

const written = ({ name }: Idea, start: Stacks, moves: ChainMove[]): ChainLevel => ({
  idea: name,
  chains: writeStacks(start),
  solution: moves.map(writeChainMove),
});

/** A board for a plan such as "bare 4×5": the idea, columns × items of each sign. */
export function makeChains(seed: string, plan: string, hardness: number, choice: number, effort = 1): ChainLevel {
  const [idea, columns, each] = readPlan(plan);
  const { start, moves } = choose<ChainMove, Draft<ChainMove>>({
    seed,
    hardness,
    effort,
    // Long chains have so many moves that each deal takes its time.
    sample: columns * each > 20 ? 1 : 8,
    deal(dice) {
      const start = deal(idea, columns, each, choice, dice);
      return (idea.holds?.(start) ?? true) ? { puzzle: chainPuzzle, start } : undefined;
    },
    fits: (_, solution) => solution.length > 0.55 * columns * each,
  });
  return written(idea, start, moves);
}

/**
 * A board that only `luck` of all hasty players win, for a plan such as "bare 6×2": the idea, columns × runs of each
 * sign. The more there is to move, the less one can do wrong, so hard boards have many signs and few runs.
 */
export function refineChains(seed: string, plan: string, luck: number, choice: number): ChainLevel {
  const [idea, columns, runs] = readPlan(plan);
  const made = chooseRefined<ChainMove, Draft<ChainMove>>({
    seed,
    hardness: 1 - luck,
    patience: 3000,
    rounds: 8,
    deal(dice) {
      const start = dealRuns(idea, columns, runs, choice, dice);
      return (idea.holds?.(start) ?? true) ? { puzzle: chainPuzzle, start } : undefined;
    },
    fits: ({ start }) => chainPuzzle.estimate(start) > 0.7 * columns * runs,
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
