/*
 * Builds a numbered level for each plan by searching for a deal that is as hard as the plan asks.
 * A shuffled deck is cut into columns and played 40 times by a simple player, the results are
 * weighed into one fault, and card swaps lower that fault until it is small enough. A game won on
 * the final deal becomes the level's solution. Chance comes from seeded dice, so a search can be
 * repeated.
 */
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { Move } from '../../../kits/replay/solution';
import { writeMove } from '../../../kits/stackSort/model';
import { type SpiderCardCardInfo as Card, fits, fullRun, SpiderCardEvent, writeCards } from './SpiderCardDef';

/** `wins`: how often a player wins who joins whatever fits, and else fills a free column blindly. `digs`: how often that is needed. */
const plans = [
  { idea: 'join runs, and dig with a free column', heights: [6, 5, 5, 5, 5, 0], locked: 0, wins: 1, digs: 2 },
  { idea: 'three suits, one free column', heights: [8, 8, 8, 8, 7, 0], locked: 1, wins: 0.7, digs: 5 },
  { idea: 'clear a column before you can dig', heights: [2, 4, 7, 7, 4, 2], locked: 1, wins: 0.85, digs: 4 },
  { idea: 'four suits', heights: [8, 9, 9, 9, 9, 8, 0], locked: 1, wins: 0.55, digs: 6 },
];

/** Plays without knowing the hidden cards. */
function play(deal: readonly Card[][], dice: Dice) {
  // The same deal is played many times, so each game works on copies. `hidden` counts face-down
  // cards from the bottom.
  const piles = deal.map((cards) => ({ cards: [...cards], hidden: Math.max(0, cards.length - 1) }));
  // Index where the open run at the column's end begins. An empty column gives -1, which marks it
  // as free below.
  const runStart = ({ cards, hidden }: (typeof piles)[number]) => {
    let start = cards.length - 1;
    while (start > hidden && fits(cards[start], cards[start - 1])) start--;
    return start;
  };
  const solution: Move[] = [];
  let digs = 0;
  for (;;) {
    const starts = piles.map(runStart);
    const onto = (from: number) =>
      starts[from] < 0
        ? -1
        : piles.findIndex(({ cards }) => cards.length && fits(piles[from].cards[starts[from]], cards.at(-1)!));
    let from = piles.findIndex((_, i) => onto(i) >= 0);
    const to = from < 0 ? starts.indexOf(-1) : onto(from);
    if (from < 0) {
      // A run that starts at index 0 covers nothing, so moving it to a free column would gain
      // nothing: starts of [3, 0, -1] leave column 0 alone to pick from.
      const covering = [...starts.keys()].filter((i) => starts[i] > 0);
      if (to < 0 || !covering.length) break;
      from = dice.pick(covering);
      digs++;
    }
    piles[to].cards.push(...piles[from].cards.splice(starts[from]));
    solution.push(writeMove([from, to]));
    // The run is measured afresh, since `starts` dates from before the move.
    if (piles[to].cards.length - runStart(piles[to]) === fullRun) {
      piles[to].cards.length -= fullRun;
      solution.push({ wait: SpiderCardEvent.SpiderCardEliminateSuc });
    }
    // Turns up a new last card. The minimum keeps turned cards open when the column grows again: 6
    // cards with 5 hidden lose one, 4 stay hidden, and a joined card leaves it at 4.
    for (const pile of piles) pile.hidden = Math.min(pile.hidden, Math.max(0, pile.cards.length - 1));
  }
  return {
    solution,
    digs,
    hidden: piles.reduce((sum, pile) => sum + pile.hidden, 0),
    won: piles.every(({ cards }) => !cards.length),
  };
}

/** Swaps cards of a random deal for as long as that brings it nearer to its plan. */
function deal({ idea, heights, locked, wins, digs }: (typeof plans)[number], seed: number) {
  const dice = new Dice(seeded(seed));
  const count = heights.reduce((sum, height) => sum + height);
  const cut = (deck: Card[]) => {
    const rest = [...deck];
    return heights.map((height) => rest.splice(0, height));
  };
  const judge = (deck: Card[]) => {
    // Each deck meets the same seed, so two decks differ by their cards and not by their luck; the
    // 40 games share one player and so differ among themselves.
    const [piles, player] = [cut(deck), new Dice(seeded(seed))];
    const games = Array.from({ length: 40 }, () => play(piles, player));
    const mean = (of: (game: (typeof games)[number]) => number) =>
      games.reduce((sum, game) => sum + of(game), 0) / games.length;
    const share = mean((game) => Number(game.won));
    const readyMade = piles.flatMap((cards) => cards.filter((card, i) => i && fits(card, cards[i - 1]))).length;
    const endsEarly = mean((game) => Number(game.solution.length < 10));
    // A share of 0.65 for a wanted 0.7 costs 0.05, and each ready-made pair adds 0.1, already too
    // much for the limit of 0.08. Counting hidden cards gives the search a direction even while no
    // game is won.
    const fault =
      Math.abs(share - wins) +
      endsEarly +
      0.1 * readyMade +
      0.1 * Math.max(0, digs - mean((game) => game.digs)) +
      (share < wins ? mean((game) => game.hidden) / count : 0);
    return { deck, fault, won: games.find((game) => game.won) };
  };
  let best = judge(
    dice.mix(Array.from({ length: count }, (_, i) => ({ color: Math.floor(i / fullRun), num: 1 + (i % fullRun) }))),
  );
  for (let tries = 0; best.fault > 0.08 && tries < 8000; tries++) {
    const [a, b] = [dice.between(0, count - 1, 1), dice.between(0, count - 1, 1)];
    const next = judge(best.deck.with(a, best.deck[b]).with(b, best.deck[a]));
    // A swap may be slightly worse, by less than 0.02, so that the search can leave a dead end.
    if (next.fault <= best.fault + 0.02 * dice.random()) best = next;
  }
  if (best.fault > 0.08 || !best.won) return undefined;
  return { idea, columns: cut(best.deck).map(writeCards), locked, solution: [{ wait: 0.2 }, ...best.won.solution] };
}

/**
 * Levels count from 1. Each plan has six seeds of its own, and a plan that fails with all of them
 * stops the making.
 */
export const make = () =>
  Object.fromEntries(
    plans.map((plan, i) => {
      for (let seed = 100 * i; seed < 100 * i + 6; seed++) {
        const level = deal(plan, seed);
        if (level) return [i + 1, level];
      }
      throw new Error(`No deal suits "${plan.idea}".`);
    }),
  );
