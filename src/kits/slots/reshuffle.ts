import { Draws } from '../../core/services/Draws';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { type Component, type Node, stage, tween } from '../../engine';
import { notYet } from '../input/notYet';

/** So many draws are whole ones; later ones only let two pieces of the best draw trade places. */
const wholeDraws = 50;
/** Where nothing was found by then, the best draw has to do. */
const mostDraws = 750;

interface Shuffle<P> {
  /** In the order of their places. */
  pieces: readonly P[];
  /** Plays a draw as a quick player would, and answers how many pieces stay. */
  leftBy: (drawn: readonly P[]) => number;
  /** Gets the draw, mostly at once. */
  deal: (drawn: P[]) => void;
  /** What jostles while a long search goes on. */
  nodes: readonly Node[];
  /** So many draws are tried in a step; together they take two milliseconds or so. */
  perStep?: number;
}

/**
 * Shuffles pieces among their places, again and again and unseen, until a quick player clears the board. A long search is
 * spread over steps, so that no picture comes late; until it ends the board is closed.
 */
export function reshuffle<P>(owner: Component, { pieces, leftBy, deal, nodes, perStep = 3 }: Shuffle<P>): void {
  const draws = new Draws(() => stage.random());
  const anyPlace = () => Math.floor(stage.random() * pieces.length);
  let best = draws.newShuffle(pieces);
  let least = leftBy(best);
  let most = least;
  let drawn = 1;
  /** Whether the best draw has to do: it is good, or none was found, or all come to the same. */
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
    return !least || drawn >= (least === most ? wholeDraws : mostDraws);
  };
  if (search()) {
    deal(best);
    return;
  }
  BlockTouchUI.showUI(notYet);
  const calm = jostle(nodes);
  const goOn = () => {
    if (!search()) {
      owner.scheduleOnce(goOn);
      return;
    }
    calm();
    BlockTouchUI.hide();
    deal(best);
  };
  owner.scheduleOnce(goOn);
}

/** Answers what ends it. */
function jostle(nodes: readonly Node[]): () => void {
  const stops = nodes.map((node) => {
    const { angle } = node;
    const shaking = tween(node)
      .by(0.06, { angle: 7 })
      .by(0.12, { angle: -14 })
      .by(0.06, { angle: 7 })
      .forever()
      .start();
    return () => {
      shaking.stop();
      node.angle = angle;
    };
  });
  return () => {
    for (const stop of stops) stop();
  };
}

interface Kinds {
  /** Of the pieces on the board, and of those that wait in the row. */
  board: readonly unknown[];
  held: readonly unknown[];
  /** So many more have room in the row. */
  room: number;
  /** What comes onto the board as others are taken. */
  later?: readonly unknown[];
}

/** Whether three alike can still come together if the pieces on the board only lie in the right order. */
export function canMatch({ board, held, room, later = [] }: Kinds): boolean {
  const count = (list: readonly unknown[], kind: unknown) => list.filter((one) => one === kind).length;
  return [...new Set([...board, ...later])].some((kind) => {
    const missing = 3 - count(held, kind);
    const there = count(board, kind);
    if (there >= missing) return missing <= room;
    // Something has to be taken before the others come.
    return there + count(later, kind) >= missing && missing + (there ? 0 : 1) <= room;
  });
}
