import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type TouchEvent, tween } from '../../../engine';
import { type GridCallback, GridPiece, homeward } from '../common/grid/GridPiece';

/** A piece, which lies shrunk in the tray until it is taken. */
export class FJPMoveLogic extends GridPiece {
  scaleNum = 1;
  /** The board cell under its first cell; −1 while it is not placed. */
  putIndex = -1;

  override onLoad(): void {
    super.onLoad();
    this.node.scale = this.scaleNum;
  }

  setTouchCallback(onStart: GridCallback, onEnd: GridCallback): void {
    this.touchStartCallback = onStart;
    this.touchEndCallback = onEnd;
  }
  override resetPos(): void {
    super.resetPos();
    tween(this.node).to(homeward, { scale: this.scaleNum }, ease.quadOut).start();
  }

  protected override onGrab(event: TouchEvent): void {
    super.onGrab(event);
    this.node.scale = 1;
    this.touchStartCallback?.(this.node);
    // It grows round the finger.
    this.followTo(event.location);
    PlaySoundMgr.playSound('xuanzhong');
  }
  protected override onDrop(event: TouchEvent): void {
    super.onDrop(event);
    PlaySoundMgr.playSound('fangxia');
  }
}
