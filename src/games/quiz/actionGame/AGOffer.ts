import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, stopTweens, type TouchEvent, tween } from '../../../engine';
import { AGDragCtrl } from './AGDragCtrl';

/** Something to bring somewhere. It goes back to its place unless the level keeps it. */
export class AGOffer extends AGDragCtrl {
  /** Answers whether it is kept. */
  dropped?: (offer: AGOffer) => boolean;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    stopTweens(this.node);
    this.node.zIndex = 5;
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    PlaySoundMgr.playSound('fangxia');
    if (!event.interrupted && this.dropped?.(this)) this.closeTouchListener();
    else tween(this.node).delay(0.15).to(0.3, this._orignPos, ease.quadOut).set({ zIndex: 0 }).start();
  }
}
