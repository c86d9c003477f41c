import type { Random } from '../../engine/random';
import { Dice } from './Dice';

/** A game as somebody plays it who takes what looks good and doesn't look ahead. */
export interface PlainPlay<S> {
  /** The positions that he sees within reach; none where he has lost. */
  next(position: S): Iterable<S>;
  /** What he takes before all else. */
  likes?(after: S, before: S): boolean;
  isWon(position: S): boolean;
  /** Equal for positions that count as one: he never goes back to where he has been. */
  key(position: S): string;
}

interface Way<S> {
  position: S;
  key: string;
  isLiked?: boolean;
}

/**
 * How many of `players` win from `start`. Once more than `enough` have won, the others needn't play.
 * What is to be seen from a position is worked out once, so a game is quicker that gives equal ones as one object.
 */
export function plainWins<S extends object>(
  game: PlainPlay<S>,
  start: S,
  random: Random,
  players = 50,
  enough = players,
): number {
  const dice = new Dice(random);
  const known = new Map<S, Way<S>[]>();
  const waysFrom = (from: S) => {
    const ways = Array.from(game.next(from), (position) => ({
      position,
      key: game.key(position),
      isLiked: game.likes?.(position, from),
    }));
    known.set(from, ways);
    return ways;
  };
  const wins = () => {
    const been = new Set([game.key(start)]);
    for (let at = start; !game.isWon(at); ) {
      const ways = (known.get(at) ?? waysFrom(at)).filter(({ key }) => !been.has(key));
      if (!ways.length) return false;
      const liked = ways.filter(({ isLiked }) => isLiked);
      const { position, key } = dice.pick(liked.length ? liked : ways);
      been.add(key);
      at = position;
    }
    return true;
  };
  let won = 0;
  for (let player = 0; player < players && won <= enough; player++) won += Number(wins());
  return won;
}

/** How far a share of players who win is from what is wanted; too few may weigh more than too many. */
export const offRange = (share: number, [least, most]: readonly [least: number, most: number], wall = 1): number =>
  Math.max(0, wall * (least - share), share - most);
