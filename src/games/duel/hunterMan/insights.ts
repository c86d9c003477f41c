/*
 * Tests whether a solved board really asks for a certain idea. Some checks read the solution or
 * the good first moves; others change one rule of the chase, let explore solve it again and
 * compare. The chase itself is never altered: each variant is a copy with its own map.
 */
import { stepCounts } from '../../../kits/graphs/links';
import { type Chase, explore, firstMoves, isWon } from './solver';

/**
 * Moves in the form "3>5", from one place to another.
 */
type Moves = readonly string[];
/**
 * The sign belongs to the prefix, so that place 1 isn't found in "12>5".
 */
const leaves = (moves: Moves, from: number) => moves.some((move) => move.startsWith(`${from}>`));
/**
 * Here too the sign keeps 2 apart from 12.
 */
const enters = (moves: Moves, to: number) => moves.some((move) => move.endsWith(`>${to}`));

/** What there is to see on a board: without it nobody wins, or not in so few moves. */
export const insights = {
  watch: {
    idea: 'one keeps watch, the other closes in',
    // A guard is a hunter whose starting place no move of the solution leaves. No good first move
    // may leave it either, otherwise the watch would be a matter of taste.
    isAsked(chase, solution) {
      const guards = chase.hunters.filter((from) => !leaves(solution, from));
      return guards.length > 0 && !guards.some((from) => leaves(firstMoves(chase).good, from));
    },
  },
  sides: {
    idea: 'all close in, each from another side',
    // Entering an exit would be the idea of post, so it is ruled out here.
    isAsked: ({ hunters, outs }, solution) =>
      hunters.every((from) => leaves(solution, from)) && !outs.some((out) => enters(solution, out)),
  },
  back: {
    idea: 'a step back comes first',
    // Distances run from the runner along ways in both directions, as he walks them. Every good
    // first move must lead to a larger one, say from 2 steps to 3.
    isAsked(chase) {
      const steps = stepCounts(chase.map.all, [chase.runner]);
      return firstMoves(chase).good.every((move) => {
        const [from, to] = move.split('>').map(Number);
        return steps[to] > steps[from];
      });
    },
  },
  post: {
    idea: 'somebody has to stand in the way out itself',
    // Takes the exits out of the hunters' ways but leaves the runner's as they are. If that chase
    // has no solution, an exit must be entered.
    isAsked({ map, ...chase }) {
      const forward = map.forward.map((row) => row.filter((to) => !chase.outs.includes(to)));
      return !explore({ ...chase, map: { ...map, forward } })?.solution;
    },
  },
  walls: {
    idea: 'arrows are no walls for the runner',
    // Solves the board as if arrows bound the runner too, then tries that solution under the real
    // rules, where it has to fail.
    isAsked(chase) {
      const { solution } = explore({ ...chase, map: { ...chase.map, all: chase.map.forward } }) ?? {};
      return solution !== undefined && !isWon(chase, solution);
    },
  },
  detour: {
    idea: 'the short way is against an arrow',
    // Lets hunters ignore arrows; a shorter solution then shows that an arrow costs them moves.
    isAsked(chase, solution) {
      const short = explore({ ...chase, map: { ...chase.map, forward: chase.map.all } })?.solution;
      return short !== undefined && short.length < solution.length;
    },
  },
  wait: {
    idea: 'there and back, so that the runner has to come',
    // Looks for the reverse of a move later on: in "3>5", "5>3" the first finds its reverse at
    // index 1, which is above 0.
    isAsked: (_, solution) => solution.some((move, i) => solution.indexOf(move.split('>').reverse().join('>')) > i),
  },
} satisfies Record<string, { idea: string; isAsked: (chase: Chase, solution: Moves) => boolean }>;
