import { Draws } from '../../core/services/Draws';
import { type Component, stage } from '../../engine';

/** So many draws are whole ones; later ones only let two pieces of the best draw trade places. */
const wholeDraws = 50;
/** Where nothing was found by then, the best draw has to do. */
const mostDraws = 1000;

/**
 * Shuffles pieces among their places, again and again and unseen, until a quick player clears the board. `leftBy` plays a
 * draw and answers how many pieces stay; `use` gets the draw, often at once. A long search goes on in the next steps,
 * so that no picture comes late: until then the owner keeps its input closed and something moving. Where a draw is
 * played in less than a millisecond, more of them fit into a step.
 */
export function reshuffle<P>(
  owner: Component,
  pieces: readonly P[],
  leftBy: (drawn: readonly P[]) => number,
  use: (drawn: P[]) => void,
  perStep = 3,
): void {
  const draws = new Draws(() => stage.random());
  const anyPlace = () => Math.floor(stage.random() * pieces.length);
  let best = draws.newShuffle(pieces);
  let least = leftBy(best);
  let most = least;
  let drawn = 1;
  const search = () => {
    for (const end = drawn + perStep; least && drawn < end; drawn++) {
      const next = drawn < wholeDraws ? draws.newShuffle(pieces) : [...best];
      if (drawn >= wholeDraws) {
        const [a, b] = [anyPlace(), anyPlace()];
        [next[a], next[b]] = [next[b], next[a]];
      }
      const left = leftBy(next);
      most = Math.max(most, left);
      if (left <= least) [best, least] = [next, left];
    }
    // Where all draws come to the same, no order helps.
    const isVain = drawn >= (least === most ? wholeDraws : mostDraws);
    if (least && !isVain) owner.scheduleOnce(search);
    else use(best);
  };
  search();
}

/** Whether any order of the pieces brings three alike together before there is no more room beside those that are held. */
export function canMatch(kinds: readonly unknown[], held: readonly unknown[], room: number): boolean {
  const count = (list: readonly unknown[], kind: unknown) => list.filter((one) => one === kind).length;
  return [...new Set(kinds)].some((kind) => {
    const missing = 3 - count(held, kind);
    return missing <= room && missing <= count(kinds, kind);
  });
}
