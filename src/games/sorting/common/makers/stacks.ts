import type { Dice } from '../../../../kits/makers/Dice';
import { runLength, type StackMove, type Stacks, writeMove } from '../../../../kits/stackSort/model';
import { puzzleOf, solve } from '../../../../kits/stackSort/solve';
import { readStacks, rulesFor, type StackLevel, writeStacks } from '../stacks/board';
import { choose, type Draft, mixedRuns, spread, upTo } from './choose';

interface Idea {
  name: string;
  /** Holders beyond one for each kind, and how many holders begin empty. */
  spare: number;
  empty: number;
  /** The longest run that is dealt on purpose. */
  run?: number;
  /** Every stack stands on the same kind. */
  isBuried?: boolean;
  /** Kinds have different numbers of items, and fewer than a holder takes. */
  isUneven?: boolean;
}

const ideas = {
  two: { name: 'park on two free holders', spare: 2, empty: 2 },
  runs: { name: 'a run moves whole or not at all', spare: 1, empty: 1, run: 3 },
  one: { name: 'win the one free holder back', spare: 1, empty: 1 },
  room: { name: 'no holder is free: count the room on top', spare: 1, empty: 0, run: 2 },
  buried: { name: 'one kind lies under all others', spare: 2, empty: 1, isBuried: true },
  clear: { name: 'clear a short stack to gain a free holder', spare: 2, empty: 0 },
  half: { name: 'one free holder, and a second to be earned', spare: 2, empty: 1 },
  deep: { name: 'dig out the buried kind without a free holder', spare: 2, empty: 0, isBuried: true },
  uneven: { name: 'kinds differ in number: stacks need not be full', spare: 1, empty: 1, run: 2, isUneven: true },
  tight: { name: 'as many kinds as holders', spare: 0, empty: 0, run: 2, isUneven: true },
} satisfies Record<string, Idea>;
type StackIdea = keyof typeof ideas;

interface StackPlan {
  idea: StackIdea;
  kinds: number;
  capacity: number;
  hardness: number;
  effort?: number;
}

function deal(idea: Idea, { kinds, capacity }: StackPlan, choice: number, dice: Dice): Stacks | undefined {
  const counts = dice
    .mix(upTo(choice))
    .slice(0, kinds)
    .map((kind): [number, number] => [kind, capacity - (idea.isUneven ? dice.between(idea.spare ? 0 : 1, 3, 1) : 0)]);
  const filled = kinds + idea.spare - idea.empty;
  const under = idea.isBuried ? Math.min(filled, counts[0][1]) : 0;
  counts[0][1] -= under;
  // Tall stacks of single items are work, not thought.
  const items = mixedRuns(counts, (idea.run ?? 1) + Math.floor(capacity / 8), dice);
  const row = [...items, ...Array<number>(under).fill(0)];
  const heights = spread(row, filled, capacity, dice).map(({ length }) => length);
  const stacks = heights.map((height, i) =>
    i < under ? [counts[0][0], ...items.splice(0, height - 1)] : items.splice(0, height),
  );
  if (stacks.some((stack) => stack.length > 1 && runLength(stack) === stack.length)) return undefined;
  return [...dice.mix(stacks), ...Array.from({ length: idea.empty }, () => [])];
}

/** A board for a plan, its kinds taken from the theme's first `choice`. */
export function makeStacks(seed: string, plan: StackPlan, choice: number): StackLevel {
  const idea: Idea = ideas[plan.idea];
  const { capacity, hardness, effort } = plan;
  const puzzle = puzzleOf(rulesFor(capacity));
  const { start, moves } = choose<StackMove, Draft<StackMove>>({
    seed,
    hardness,
    effort,
    deal(dice) {
      const start = deal(idea, plan, choice, dice);
      return start && { puzzle, start };
    },
    fits: (_, solution) => solution.length >= 2 * plan.kinds,
  });
  return { idea: idea.name, stacks: writeStacks(start), capacity, solution: moves.map(writeMove) };
}

/** A board that was laid out by hand. */
export function stackLesson(idea: string, capacity: number, ...stacks: string[]): StackLevel {
  const solution = solve(rulesFor(capacity), readStacks(stacks), { haste: 1 })!.map(writeMove);
  return { idea, stacks, capacity, solution };
}

/** Plans written as "room 4×5": the idea, kinds × capacity. They get harder from `easiest` to `hardest`. */
export function stackPlans(text: string, easiest: number, hardest: number): StackPlan[] {
  return text.split(', ').map((one, i, all) => {
    const [idea, kinds, capacity] = one.split(/[ ×]/);
    const hardness = easiest + ((hardest - easiest) * i) / Math.max(1, all.length - 1);
    return { idea: idea as StackIdea, kinds: Number(kinds), capacity: Number(capacity), hardness };
  });
}
