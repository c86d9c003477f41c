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
  key: string;
  position: S;
}
interface View<S> {
  isWon: boolean;
  liked: Way<S>[];
  others: Way<S>[];
}

/** How many of `players` win from `start`. Once more than `enough` have won, the others needn't play. */
export function plainWins<S>(game: PlainPlay<S>, start: S, random: Random, players = 50, enough = players): number {
  const dice = new Dice(random);
  // Players meet again and again, above all in their first moves.
  const known = new Map<string, View<S>>();
  const lookAround = ({ key, position }: Way<S>): View<S> => {
    const isWon = game.isWon(position);
    const liked: Way<S>[] = [];
    const others: Way<S>[] = [];
    for (const after of isWon ? [] : game.next(position))
      (game.likes?.(after, position) ? liked : others).push({ key: game.key(after), position: after });
    const view = { isWon, liked, others };
    known.set(key, view);
    return view;
  };
  const wins = () => {
    const been = new Set<string>();
    const isNew = ({ key }: Way<S>) => !been.has(key);
    for (let at: Way<S> | undefined = { key: game.key(start), position: start }; at; ) {
      const { isWon, liked, others }: View<S> = known.get(at.key) ?? lookAround(at);
      if (isWon) return true;
      been.add(at.key);
      const better = liked.filter(isNew);
      at = dice.pick(better.length ? better : others.filter(isNew));
    }
    return false;
  };
  let won = 0;
  for (let player = 0; player < players && won <= enough; player++) won += Number(wins());
  return won;
}
