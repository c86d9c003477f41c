/*
 * Holds one balloon for a disk and flies it there. The disk counts as taken from the tap on, but
 * its colour shows only after the landing, when the balloon's callback has run out.
 */
import { Component, ease, type Node, stopTweens, tween } from '../../../engine';
import type { MergingBalloonBalloonCom } from './MergingBalloonBalloonCom';
import { MergingBalloonColor } from './model';

export class MergingBalloonDiskCom extends Component {
  /** The pop's skin for each colour. */
  static readonly ColorSkinString = Array.from({ length: 9 }, (_, color) => MergingBalloonColor[color]);

  /** It holds a balloon from the tap on. */
  balloon?: MergingBalloonBalloonCom;

  get isEmpty(): boolean {
    return !this.balloon;
  }
  get isAdding(): boolean {
    return Boolean(this.balloon?.onArrive);
  }
  /** None until the balloon is there. */
  get CurColor(): MergingBalloonColor | undefined {
    return this.isAdding ? undefined : this.balloon?.color;
  }

  addBalloon(balloon: MergingBalloonBalloonCom, parent: Node, onArrive?: () => void, seconds = 0.3): void {
    const { node } = balloon;
    this.balloon = balloon;
    // A balloon sent on in mid-flight keeps its first callback, so its landing is still reported.
    balloon.onArrive ??= onArrive;
    stopTweens(node);
    // Restoring the world place after the change of parent keeps the balloon from jumping.
    const place = node.worldPlace;
    node.moveTo(parent, 'local');
    node.worldPlace = place;
    const { x, y } = parent.toLocal(this.node.worldPlace);
    tween(node)
      .to(seconds, { x, y, scale: this.node.width / node.width }, ease.quadOut)
      .call(() => {
        const arrived = balloon.onArrive;
        // Cleared before the call, because the callback counts colours and must find this balloon
        // landed.
        balloon.onArrive = undefined;
        arrived?.();
      })
      .start();
  }
  removeBalloon(destroys = true): void {
    if (destroys) this.balloon?.node.destroy();
    this.balloon = undefined;
  }
}
