/*
 * Empties finished stacks whose items are alive. After each move it picks the displays that have
 * newly become active, lets them be seen for a moment, then swaps the full picture for the empty
 * holder and sends off one flier per item. The fliers are new nodes on the display and destroy
 * themselves at the end of their path.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, type Picture, pictureNode, Sprite, tween } from '../../../../engine';
import type { FinishedStackLogic } from '../../../../kits/stackSort/FinishedStackLogic';
import { StackMoveEnd } from '../../../../kits/stackSort/FoodQueueGameLogic';

const admired = 0.7;

/** What is alive does not stay on a finished stack: one after the other flies away, and the holder remains. */
export class FlyingOff extends Component {
  logic!: FinishedStackLogic;
  /** By kind, from 1 on. */
  items: readonly Picture[] = [];
  /** The finished holder without them, in the box of the display's picture. */
  left!: Picture;
  pitch = 0;
  /**
   * Displays already handled. They stay active after the release, so without this set each later
   * move would send off the same items again.
   */
  private readonly gone = new Set<Node>();

  override onLoad(): void {
    this.listenTo(App.inst, StackMoveEnd, this.look);
  }

  private look(): void {
    this.logic.showNode.children.forEach((display, i) => {
      if (!display.active || this.gone.has(display)) return;
      this.gone.add(display);
      const { children } = this.logic.foodLayout.children[i];
      // Node names count kinds from 1, the array from 0: the name '3' picks items[2].
      const picture = this.items[Number(children[0].name) - 1];
      tween(display)
        .delay(admired)
        .call(() => this.release(display, picture, children.length))
        .start();
    });
  }

  private release(display: Node, picture: Picture, count: number): void {
    PlaySoundMgr.playSound('naqi');
    display.children[0].get(Sprite)!.picture = this.left;
    // Mirrors the path: a display right of the middle sends its fliers to the right first, then
    // across to the left.
    const side = display.x > 0 ? 1 : -1;
    for (let i = 0; i < count; i++) {
      // Each flier starts at the middle of its item's place: with a pitch of 80 at 40, 120, 200
      // and so on.
      const flier = pictureNode('flier', picture, { y: this.pitch * (i + 0.5), zIndex: 5 });
      display.add(flier);
      // The top one leaves first: of four, the highest waits 0 and the lowest 0.27 seconds.
      const wait = 0.09 * (count - 1 - i);
      const { y } = flier;
      tween(flier)
        .delay(wait)
        .along(
          1,
          [
            { x: 170 * side, y: y + 60 },
            { x: -240 * side, y: y + 420 },
            { x: 160 * side, y: y + 1300 },
          ],
          ease.quadIn,
        )
        .call(() => flier.destroy())
        .start();
      // Beating wings.
      const beat = tween(flier).to(0.07, { scaleY: 0.84, scaleX: 1.12 }).to(0.07, { scaleY: 1.08, scaleX: 0.94 });
      // A beat takes 0.14 seconds, so eight last 1.12 and outlast the flight of 1 second.
      tween(flier).delay(wait).then(beat.repeat(8)).start();
    }
  }
}
