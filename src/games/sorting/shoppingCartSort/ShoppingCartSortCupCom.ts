/*
 * Keeps a cup's colour and picture, and slides it to a new place during which it can't be picked
 * up.
 */
import { Component, ease, type Point, Sprite, stopTweens, tween } from '../../../engine';
import { cup } from './art';

export class ShoppingCartSortCupCom extends Component {
  color = 0;
  /** False while it slides. */
  canTouch = true;

  setColor(color: number): void {
    this.color = color;
    this.node.child('look')!.get(Sprite)!.picture = cup(color);
  }

  slideTo(place: Point): void {
    const { node } = this;
    // A sliding cup is sent off again even at its goal, because `canTouch` only comes back when a
    // slide ends.
    if (this.canTouch && node.x === place.x && node.y === place.y) return;
    this.canTouch = false;
    stopTweens(node);
    tween(node)
      .to(0.3, place, ease.quadOut)
      .call(() => (this.canTouch = true))
      .start();
  }
}
