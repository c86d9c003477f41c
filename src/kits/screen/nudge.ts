import { ease, type Node, type TouchEvent, type Tween, tween } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { isDrag } from '../input/isTap';
import type { OneTap } from '../input/OneTap';
import { highestPlace, sayUntilTouch, wordsRise } from './refusal';

/** How a move begins: a way in the parent's space, or a turn in degrees. */
interface Beginning {
  x?: number;
  y?: number;
  angle?: number;
}

/** What a piece can want that got another touch. */
export type Wish =
  '点一下' | '双击' | '拖一拖' | '拖过来' | '拖动瞄准' | '滑一滑' | '往右滑' | '擦一擦' | '搓一搓' | '剪绳子';
/** Seconds after which, in most games, no second tap makes a double tap any more. */
const patience = 0.35;

/**
 * Says what a piece wants, until the next touch, or not at all where that or the level's end comes first: it may be just
 * that. `heightFor` gets the height of the piece's upper edge and answers that of the place over which the words stand.
 */
function sayPatiently(piece: Node, wish: Wish, heightFor: (edge: number) => number): void {
  if (LevelOutcome.isDecided || !LevelRoot.inst?.node.valid) return;
  const { root } = LevelRoot.inst;
  const owner = {};
  const word = tween(owner, piece)
    .delay(patience)
    .call(() => {
      if (LevelOutcome.isDecided) return;
      const { x, y, width, height } = piece.worldBox();
      const edge = y + Math.max(height / 2, height - 44);
      sayUntilTouch(root, { x: x + width / 2, y: heightFor(edge) }, wish);
    })
    .start();
  const forget = () => {
    root.off('start', forget, owner);
    word.stop();
  };
  root.on('start', forget, owner, true);
}

/** Says over a piece what it wants. A `sign` over the board stays readable. */
export function sayWish(piece: Node, wish: Wish, sign?: Node): void {
  // It shall not hide the piece, nor lie under the level's plaque.
  sayPatiently(piece, wish, (edge) => Math.min(edge, sign ? sign.worldBox().y - 130 : highestPlace()));
}

/**
 * Who drags what the touch has chosen from one holder to another learns that a tap sends it there. The `holders` are those
 * that would take it, and the one in which it was `chosen`.
 */
export function sayTapSends(event: TouchEvent, holders: readonly Node[], chosen?: Node): void {
  // A tap may slide over the rim onto the next holder.
  if (!isDrag(event)) return;
  const holder = holders.find((one) => one.active && one.holds(event.location));
  // On the holder itself, so that a tap on the words sends it there too.
  if (holder && holder !== chosen) sayPatiently(holder, '点一下', (edge) => edge - wordsRise);
}

/**
 * Whether a drag that ends on a holder which refuses the chosen run counts as a tap there, and so tells why and puts the
 * run down. Where holders lie close, a sloppy tap slides onto the next one and must not lose what it has lifted; nor must
 * a finger that has been lying on the board, when it goes, put down what another one has lifted since.
 */
export const isRefusedDrag = (event: TouchEvent, taps: OneTap): boolean => isDrag(event, 70) && taps.isLatest(event);

const nudges = new WeakMap<Node, Tween>();

/**
 * Answers a tap on a piece that waits for more than a tap: it is seen to begin the move that it wants, and goes back; a
 * word names it. Only the view knows of this, so the next touch finds the piece in its place, whatever that touch does.
 */
export function nudge(piece: Node, { x = 0, y = 0, angle = 0 }: Beginning, wish?: Wish): void {
  nudges.get(piece)?.stop();
  const way = { share: 0 };
  const show = () => {
    const { share } = way;
    piece.behind = share ? { x: x * share, y: y * share, angle: angle * share } : undefined;
  };
  const swing = tween(way, piece)
    .to(0.1, { share: 1 }, ease.quadOut)
    .to(0.12, { share: 0 }, ease.quadInOut)
    .to(0.1, { share: 0.7 }, ease.quadOut)
    .to(0.12, { share: 0 }, ease.quadInOut);
  nudges.set(piece, swing.onUpdate(show).start());
  if (wish) sayWish(piece, wish);
}
