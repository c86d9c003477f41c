/*
 * Adds a sound and a sideways nudge to plain dragging. Subclasses that override the touch methods
 * must call super to keep both.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../engine';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { isTap } from '../../../kits/input/isTap';
import { nudge } from '../../../kits/screen/nudge';

/** Something to drag; a tap shows that it is loose. */
export class AGDragCtrl extends DragCtrl {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (isTap(event)) nudge(this.node, { x: 14 });
  }
}
