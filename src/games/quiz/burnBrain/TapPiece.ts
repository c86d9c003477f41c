import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { isTap } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';

/**
 * A piece that answers a touch which ends inside its box and has never left it: who comes back was rubbing. A fingertip may
 * roll off its rim.
 */
export abstract class TapPiece extends TouchBase {
  private hasLeft = false;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.hasLeft = false;
  }
  override onTouchMove(event: TouchEvent): void {
    this.hasLeft ||= this.isOff(event);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (event.interrupted) return;
    if (this.hasLeft || this.isOff(event)) {
      this.onDragOff(event.location);
      return;
    }
    PlaySoundMgr.playSound('click');
    this.onTap();
  }

  protected abstract onTap(): void;
  protected abstract onDragOff(finger: Point): void;

  private isOff(event: TouchEvent): boolean {
    return !rectHolds(this.node.worldBox(), event.location) && !isTap(event);
  }
}
