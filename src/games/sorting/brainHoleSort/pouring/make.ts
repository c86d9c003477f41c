/*
 * Makes pouring boards together with their solutions. makePour deals boards by a plan and lets
 * `choose` pick one, while pourLesson only solves a board that is given. Both describe the game to
 * the solver through pourPuzzle, with the sources first and one empty target for each want behind
 * them.
 */
import { cupSlots } from '../../../../kits/pouring/cups';
import { type StackMove, type StackRules, type Stacks, writeMove } from '../../../../kits/stackSort/model';
import { moves, type Puzzle, puzzleOf, search } from '../../../../kits/stackSort/solve';
import { choose, type Draft, mixedRuns, spread, upTo } from '../../common/makers/choose';
import { readStacks, writeStacks } from '../../common/stacks/board';
import { juices, liquids, type PourLevel } from './board';

/** The pours that don't lose: the targets, which stand last, get only what they want. */
function pourPuzzle(sources: number, wants: readonly number[]): Puzzle<StackMove> {
  const rules: StackRules = {
    capacity: cupSlots,
    isSink: (index) => index >= sources,
    isWon: (cups) => cups.slice(sources).every(({ length }) => length === cupSlots),
  };
  /** Each run has to move that is wanted or lies on something wanted. */
  const runsLeft = (cups: Stacks) =>
    cups.slice(0, sources).reduce((sum, cup) => {
      // Whatever lies below the lowest wanted liquid may stay. With 1 wanted, a cup of 6 1 1 7
      // counts two runs: the 1s and the 7 on top of them.
      const lowest = cup.findIndex((liquid) => wants.includes(liquid));
      return lowest < 0 ? sum : sum + cup.slice(lowest).filter((liquid, i, rest) => liquid !== rest[i - 1]).length;
    }, 0);
  return {
    ...puzzleOf(rules, runsLeft),
    *next(cups) {
      for (const step of moves(rules, cups)) {
        const [[, to], after] = step;
        // The bottom liquid after the pour tells what the target was given, even if it was empty
        // before.
        if (to < sources || after[to][0] === wants[to - sources]) yield step;
      }
    },
  };
}

const ideas = {
  aside: { name: 'pour what nobody wants into the empty one', empty: 1, slack: 2 },
  onto: { name: 'none is empty: unwanted goes onto its own colour', empty: 0, slack: 4 },
  earn: { name: 'empty one first, to have room for the rest', empty: 0, slack: 2 },
  full: { name: 'all full but one: spend it on the right colour', empty: 1, slack: 0 },
};

/** A board for a plan such as "onto 2 5 3": the idea, targets, sources, and unwanted colours. */
export function makePour(seed: string, plan: string, hardness: number, effort = 1): PourLevel {
  const [name, ...numbers] = plan.split(' ');
  const [targets, sources, wastes] = numbers.map(Number);
  const idea = ideas[name as keyof typeof ideas];
  const filled = sources - idea.empty;
  // What the sources hold besides the wanted cupfuls, less the free slots. "onto 2 5 3" fills all
  // five, so three cupfuls less 4 slots are unwanted.
  const waste = cupSlots * (filled - targets) - idea.slack;
  const board = choose<StackMove, Draft<StackMove> & { wants: number[] }>({
    seed,
    hardness,
    effort,
    deal(dice) {
      const [brown, ...others] = upTo(liquids.length).slice(juices);
      const choice = dice.mix(upTo(juices));
      const wants = choice.splice(0, targets);
      // Brown comes first, then the juices that nobody wants on this board, and the remaining
      // colours last.
      const unwanted = [brown, ...choice, ...others].slice(0, wastes);
      // Rounding down after adding `i` loses nothing: 8 slots for three colours become 2, 3 and 3.
      const counts = [
        ...wants.map((liquid) => [liquid, cupSlots] as const),
        ...unwanted.map((liquid, i) => [liquid, Math.floor((waste + i) / wastes)] as const),
      ];
      const cups = spread(mixedRuns(counts, 1, dice), filled, cupSlots, dice);
      const start = [...cups, ...Array.from({ length: idea.empty + targets }, () => [])];
      return { puzzle: pourPuzzle(sources, wants), start, wants };
    },
    // Boards that hardly need sorting are turned down. With 8 unwanted slots, at least 5 pours
    // must go from source to source.
    fits: (_, solution) =>
      solution.filter(([, to]) => to < sources).length >= Math.min(waste, 1 + Math.floor(waste / 2)),
  });
  return {
    idea: idea.name,
    cups: writeStacks(board.start.slice(0, sources)),
    wants: board.wants,
    solution: board.moves.map(writeMove),
  };
}

/** A board that was laid out by hand. */
export function pourLesson(idea: string, wants: number[], ...cups: string[]): PourLevel {
  const start = [...readStacks(cups), ...wants.map(() => [])];
  // The search result is used unchecked, so a lesson must be solvable without a wrong pour.
  return { idea, cups, wants, solution: search(pourPuzzle(cups.length, wants), start, { haste: 1 })!.map(writeMove) };
}
