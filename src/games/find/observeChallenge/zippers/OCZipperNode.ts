/*
 * Plays the looks of one zipper on behalf of its tab: at rest, opening, closing again, shaking
 * when it is hit, and fading once open. The tab starts the opening and later asks for either the
 * reverse or the fade. The end of the fade prompts the check for the end of the game.
 */
import { App } from '../../../../core/app/App';
import { Component, Figure, PolygonCollider, tween } from '../../../../engine';
import { swing } from '../../../../kits/pens/motions';
import { PenEventDef } from '../../../../kits/pens/PenEventDef';

/** A zipper: its first child is the tab, its second the tapes that open. */
export class OCZipperNode extends Component {
  skinName = '';
  /** Seconds of fading. */
  disNumber = 0.3;
  shakeExtent = 5;
  shakeTime = 0.1;
  shakeCount = 3;
  private figure!: Figure;
  private isGoing = false;
  private isShaking = false;

  override onLoad(): void {
    // Relies on the order in which the level adds the child nodes.
    const [tab, tapes] = this.node.children;
    tab.zIndex = 3;
    this.figure = tapes.get(Figure)!;
    this.figure.skin = this.skinName;
    this.playDaiji();
  }

  playNormalAni(): void {
    this.figure.timeScale = 1;
    this.figure.play('animation');
  }
  playReverseAni(): void {
    // The opening is still the current animation, so a negative scale runs it back from where it
    // stands.
    this.figure.timeScale = -1;
  }
  playDaiji(): void {
    // Undoes the negative scale that a reversal leaves behind.
    this.figure.timeScale = 1;
    this.figure.play('daiji', true);
  }

  zipperShake(): void {
    if (this.isShaking) return;
    this.isShaking = true;
    swing(this.node, this.shakeExtent, this.shakeExtent, this.shakeTime, this.shakeCount)
      .call(() => {
        this.isShaking = false;
      })
      .start();
  }

  disappearNode(): void {
    if (this.isGoing) return;
    this.isGoing = true;
    const { node } = this;
    // Taken away before the fade, so that a vanishing zipper stops no more tabs.
    node.removeComponent(node.get(PolygonCollider)!);
    tween(node)
      .to(this.disNumber, { opacity: 0 })
      .call(() => {
        node.destroy();
        App.inst.dispatchEventWith(PenEventDef.CheckGameOver);
      })
      .start();
  }
}
