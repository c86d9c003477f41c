import { glyph } from '../../art/drawing/glyphs';
import { white } from '../../art/drawing/palette';
import { toast } from '../../art/panels/panels';
import {
  Component,
  ease,
  label,
  type Node,
  type NodeProps,
  node,
  type Point,
  pictureNode,
  stage,
  type TouchEvent,
  textWidth,
  tween,
  untilRead,
} from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import { OneTap } from '../input/OneTap';
import { atEdge } from './playArea';

const letters = 34;
/** Widths go in steps, so that many lines share one picture. */
const widthOf = (words: string) => 16 * Math.ceil((textWidth(words, letters) + 60) / 16);
const wordsNode = (words: string, place: NodeProps): Node =>
  pictureNode('words', toast(widthOf(words), 68), place, [node('text', {}, [label(words, letters, { color: white })])]);

/** How far above the place that they speak of words stand. */
export const wordsRise = 92;

/** Words over a higher place would lie under the level's plaque. */
export const highestPlace = (): number => stage.top - 272;

/** Takes away what was said last. */
export const hush = (board: Node): void => board.child('remark')?.destroy();

/** A few words over a place in the world, for some seconds or until they are read; one at a time on a `board`. */
export function sayAt(board: Node, at: Point, words?: string, sign?: Node, seconds = words ? 1.4 : 0.5): void {
  hush(board);
  // They stay on the screen where the place is at its edge.
  const most = stage.width / 2 - widthOf(words ?? '') / 2 - 16;
  const x = at.x - stage.middle.x;
  // It looks the same on boards that are scaled or stretched.
  const [zero, one] = [board.toWorld({ x: 0, y: 0 }), board.toWorld({ x: 1, y: 1 })];
  const upright = { scaleX: 1 / (one.x - zero.x), scaleY: 1 / (one.y - zero.y) };
  const remark = node('remark', { ...board.toLocal(at), zIndex: 200 }, [
    node('upright', upright, [
      sign,
      words ? wordsNode(words, { x: Math.max(-most, Math.min(most, x)) - x, y: wordsRise }) : undefined,
    ]),
  ]);
  board.add(remark);
  tween(remark)
    .set({ scale: 0 })
    .to(0.16, { scale: 1 }, ease.backOut)
    .then(untilRead(seconds, words))
    .to(0.2, { opacity: 0 })
    .call(() => remark.destroy())
    .start();
}

/** Second halves of double taps whose first half has been answered. */
const repeats = new WeakSet<TouchEvent['press']>();

/**
 * Says something that the next touch takes away: that may be the right move, and would look refused. Where the words answer
 * a `tap`, they outlast the second half of a double tap.
 */
export function sayUntilTouch(board: Node, at: Point, words: string, tap?: TouchEvent): void {
  if (tap && repeats.has(tap.press)) return;
  sayAt(board, at, words);
  const root = LevelRoot.inst?.root;
  const said = board.child('remark');
  const owner = {};
  const taps = new OneTap();
  if (tap) taps.tap(tap);
  const forget = (next: TouchEvent) => {
    const isThere = said === board.child('remark');
    if (isThere && taps.tap(next)) {
      repeats.add(next.press);
      return;
    }
    root?.off('start', forget, owner);
    if (isThere) hush(board);
  };
  root?.on('start', forget, owner, true);
}

class UntilTouch extends Component {
  override update(): void {
    if (stage.touches.isInUse) this.node.destroy();
  }
}

/** Says something until a finger comes down, wherever and whenever that is. */
export function keepSaying(board: Node, at: Point, words: string): void {
  sayAt(board, at, words, undefined, Number.POSITIVE_INFINITY);
  board.child('remark')!.addComponent(UntilTouch);
}

/** Answers a touch of what can't be drawn or set anew, such as a finished line. */
export function saySettled(touch: TouchEvent): void {
  const { x, y } = touch.location;
  sayUntilTouch(LevelRoot.inst.root, { x, y: Math.min(y, highestPlace()) }, '想改就点重来', touch);
}

/** Answers a tap on a locked slot: names the key that opens it, or says that this level has had it. */
export function sayLocked(board: Node, slot: Node, isSold: boolean, tap: TouchEvent, key = '加位置'): void {
  sayUntilTouch(board, slot.worldPlace, isSold ? '这关已经加过位置了' : `用“${key}”打开`, tap);
}

/** Answers a move that the rules refuse: a cross where it was tried, and a word where the reason can't be seen. */
export const refuseAt = (board: Node, at: Point, why?: string): void =>
  sayAt(board, at, why, pictureNode('cross', glyph('wrong', 84)));

/** Says that no move on a board leads on any more, and what helps. */
export const sayStuck = (level: Node, words: string): void => sayAt(level, stage.middle, words);

const beckoning = new WeakSet<Node>();

/** Draws the eye to what moves, where the player pulled at something else. */
export function beckon(look: Node): void {
  // Hasty touches must not take a size in mid-hop for the usual one.
  if (beckoning.has(look)) return;
  beckoning.add(look);
  const { scaleX, scaleY } = look;
  const hop = (by: number) => ({ scaleX: by * scaleX, scaleY: by * scaleY });
  tween(look)
    .to(0.12, hop(1.2))
    .to(0.12, hop(1))
    .to(0.12, hop(1.2))
    .to(0.12, hop(1))
    .call(() => beckoning.delete(look))
    .start();
}

/** Where the words stand in the level, or how far above the screen's lower edge. */
type WordsPlace = { x?: number } & ({ y: number } | { bottom: number });

/**
 * Says, once a level can't be won any more and its rules go on waiting, why it can't and where it begins anew. The usual
 * `place` is right above the frame's keys.
 */
export function askForRestart(level: Node, why: string, place: WordsPlace = { bottom: 200 }): void {
  if (level.child('hopeless')) return;
  const { x = 0 } = place;
  const [y, edge] = 'y' in place ? [place.y] : [0, atEdge('bottom', place.bottom)];
  const words = wordsNode(`${why}，点右上角重来`, {});
  level.add(node('hopeless', { x, y, zIndex: 200 }, [edge, words]));
}
