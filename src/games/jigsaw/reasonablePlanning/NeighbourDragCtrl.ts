/*
 * Enlarges and fades a resident while it is carried, then reports where it was let go. The board
 * answers through one of two callbacks: suc restores the normal look, and fail flies the resident
 * back to where the drag began.
 */
import { App } from '../../../core/app/App';
import { assign, stopTweens, type TouchEvent, tween } from '../../../engine';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { type DragEnd, NeighbourEventDef } from './NeighbourEventDef';

/** Carries a resident; the board says whether it may stay where it is let go. */
export class NeighbourDragCtrl extends DragCtrl {
  touchScaleNum = 1.5;
  touchOpacity = 100;
  moveTime = 0.3;

  override onDisable(): void {
    // A flight still under way must not go on moving a node that has been disabled.
    super.onDisable();
    stopTweens(this.node);
  }
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.setState();
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    const data: DragEnd = {
      worldPos: event.location,
      target: this.node,
      // Arrow functions keep this bound when the board calls them.
      suc: () => this.resetState(),
      fail: () => this.flyBack(),
    };
    App.inst.dispatchEventWith(NeighbourEventDef.NeighbourDragEnd, data);
  }

  private setState(): void {
    assign(this.node, { scale: this.touchScaleNum, opacity: this.touchOpacity });
  }
  private resetState(): void {
    assign(this.node, { scale: 1, opacity: 255 });
  }
  private flyBack(): void {
    // Input is blocked for the length of the flight, and released by the tween's last step.
    const block = (active: boolean) => App.inst.dispatchEventWith(NeighbourEventDef.NeighbourBlockInputActive, active);
    block(true);
    tween(this.node)
      .to(this.moveTime, { ...this._orignPos, opacity: 255, scale: 1 })
      .call(() => block(false))
      .start();
  }
}
