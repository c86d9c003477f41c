import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { AGDragCtrl } from './AGDragCtrl';

/** A shorter push uncovers nothing. */
const aside = 60;

/** Something that is pushed aside; its middle stays on the board, so that it can be fetched back. */
export class AG6DragCtrl extends AGDragCtrl {
  /** Called as it leaves its place. */
  moved?: () => void;

  private get isAside(): boolean {
    return Math.hypot(this.node.x - this._orignPos.x, this.node.y - this._orignPos.y) > aside;
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    PlaySoundMgr.playSound('fangxia');
  }
  override setPos({ x, y }: Point): void {
    const wasAside = this.isAside;
    super.setPos({ x: Math.max(-350, Math.min(350, x)), y: Math.max(-560, Math.min(500, y)) });
    if (this.isAside && !wasAside) this.moved?.();
  }
}
