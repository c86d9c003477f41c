import type { Random } from '../../engine/random';
import type { Stacks } from '../stackSort/model';
import { type Puzzle, search } from '../stackSort/solve';
import { type PlainPlay, plainWins } from './plainPlay';

export const positionsAfter = <M>(puzzle: Puzzle<M>, stacks: Stacks): Stacks[] =>
  [...puzzle.next(stacks)].map(([, after]) => after);

/** How many players win by always taking a move that looks like progress, and never going back. */
export function hastyWins<M>(
  puzzle: Puzzle<M>,
  start: Stacks,
  random: Random,
  players: number,
  enough?: number,
): number {
  const game: PlainPlay<Stacks> = {
    next: (stacks) => positionsAfter(puzzle, stacks),
    likes: (after, before) => puzzle.estimate(after) < puzzle.estimate(before),
    isWon: puzzle.isWon,
    key: puzzle.key,
  };
  return plainWins(game, start, random, players, enough);
}

/** Whether the board can still be won after any first two moves. */
export function forgives<M>(puzzle: Puzzle<M>, start: Stacks, effort = { most: 1500, haste: 5 }): boolean {
  const firsts = positionsAfter(puzzle, start);
  const seconds = firsts.flatMap((stacks) => positionsAfter(puzzle, stacks));
  const openings = new Map([...firsts, ...seconds].map((stacks) => [puzzle.key(stacks), stacks]));
  return [...openings.values()].every((stacks) => search(puzzle, stacks, effort));
}
