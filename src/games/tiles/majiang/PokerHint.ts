/*
 * Animates a suggested move on top of the board without touching the map. `show` expects a clean
 * state, so `hide` comes before it; the two halves of `hide` can also be called apart, as the
 * board does when a touch begins and ends.
 */
import { white } from '../../../art/drawing/palette';
import { assign, type Node, stopTweens, tween } from '../../../engine';
import type { Move } from './PokerMap';
import { type PokerView, pokerNode } from './PokerView';

/** Shows a move: its pair glows, and a finger taps it or pushes ghosts of the tiles. */
export class PokerHint {
  private readonly finger: Node;
  private readonly tipRoot: Node;
  private icons: Node[] = [];

  constructor(
    board: Node,
    private readonly view: PokerView,
  ) {
    this.finger = board.child('finger')!;
    this.tipRoot = board.child('tipRoot')!;
  }

  show({ removeList, push }: Move): void {
    const { view, finger, tipRoot } = this;
    this.icons = removeList.map((poker) => view.nodeOf(poker).child('icon')!);
    for (const icon of this.icons) tween(icon).to(1, { color: '#FFFF00' }).to(1, { color: white }).forever().start();
    // In a push the first of the pair is the tile to be touched, so the finger starts there.
    assign(finger, view.placeOf(removeList[0]), { active: true });
    if (!push) {
      tween(finger).to(1, { opacity: 80 }).to(1, { opacity: 255 }).forever().start();
      return;
    }
    const { moveList, way } = push.info;
    for (const poker of moveList) tipRoot.add(pokerNode(poker.id, view.placeOf(poker), view.scaleValue));
    // Two steps to the left, way [-1, 0], shift x by -2 tile widths and leave y alone.
    const shift = { x: way[0] * push.steps * view.pokerWidth, y: way[1] * push.steps * view.pokerHeight };
    for (const mover of [finger, tipRoot])
      tween(mover).by(1, shift).delay(0.5).set({ x: mover.x, y: mover.y }).forever().start();
  }

  /** Finger and ghosts go. */
  hideTip(): void {
    const { finger, tipRoot } = this;
    // Stopped before the reset, or a running tween would move them again.
    for (const mover of [finger, tipRoot]) stopTweens(mover);
    assign(finger, { active: false, opacity: 255 });
    assign(tipRoot, { x: 0, y: 0 }).destroyChildren();
  }
  /** The glow goes. */
  hideTipFinger(): void {
    // `splice` empties the list, so a second call finds nothing to do.
    for (const icon of this.icons.splice(0)) {
      stopTweens(icon);
      icon.color = white;
    }
  }
  hide(): void {
    this.hideTip();
    this.hideTipFinger();
  }
}
