import { type StackMove, writeMove } from '../../../../kits/stackSort/model';
import { puzzleOf, solve } from '../../../../kits/stackSort/solve';
import { readStacks, rulesFor, type StackLevel, writeStacks } from '../stacks/board';
import { choose, type Draft, upTo } from './choose';
import { isSolid, type Mix, mixedStacks } from './mixed';

interface Idea extends Mix {
  name: string;
}

/** One kind lies below as many stacks as it has items. */
const buried = { layers: ['bottom'], reach: 0 } as const;

const ideas = {
  two: { name: 'park on two free holders', spare: 2, empty: 2 },
  runs: { name: 'a run moves whole or not at all', spare: 1, empty: 1, run: 3 },
  one: { name: 'win the one free holder back', spare: 1, empty: 1 },
  room: { name: 'no holder is free: count the room on top', spare: 1, empty: 0, run: 2 },
  buried: { name: 'one kind lies under all others', spare: 2, empty: 1, ...buried },
  clear: { name: 'clear a short stack to gain a free holder', spare: 2, empty: 0 },
  half: { name: 'one free holder, and a second to be earned', spare: 2, empty: 1 },
  deep: { name: 'dig out the buried kind without a free holder', spare: 2, empty: 0, ...buried },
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

/** A board for a plan, its kinds taken from the theme's first `choice`. */
export function makeStacks(seed: string, plan: StackPlan, choice: number): StackLevel {
  const idea: Idea = ideas[plan.idea];
  const { capacity, hardness, effort = 1 } = plan;
  const puzzle = puzzleOf(rulesFor(capacity));
  const { start, moves } = choose<StackMove, Draft<StackMove>>({
    seed,
    // Hard ones are rare among those with a buried kind: more of them are looked at, and a little more is asked.
    hardness: idea.layers ? hardness + 0.08 : hardness,
    effort: idea.layers ? 3 * effort : effort,
    deal(dice) {
      const stacks = mixedStacks(idea, dice.mix(upTo(choice)).slice(0, plan.kinds), capacity, dice);
      if (!stacks || stacks.some(isSolid)) return undefined;
      return { puzzle, start: [...dice.mix(stacks), ...Array.from({ length: idea.empty }, () => [])] };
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
