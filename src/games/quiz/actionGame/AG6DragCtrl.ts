import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { DragCtrl } from '../../../kits/input/DragCtrl';

/** A shorter push uncovers nothing. */
const aside = 60;

/** Something that is pushed aside; its middle stays on the board, so that it can be fetched back. */
export class AG6DragCtrl extends DragCtrl {
  moved?: () => void;

  onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    PlaySoundMgr.playSound('xuanzhong');
  }
  onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    PlaySoundMgr.playSound('fangxia');
    const { node, _orignPos: from } = this;
    if (Math.hypot(node.x - from.x, node.y - from.y) > aside) this.moved?.();
  }
  setPos({ x, y }: Point): void {
    super.setPos({ x: Math.max(-350, Math.min(350, x)), y: Math.max(-560, Math.min(500, y)) });
  }
}
