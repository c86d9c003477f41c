import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { TouchBase } from '../../../kits/input/TouchBase';

/** A piece that answers a touch which ends inside its box. */
export abstract class TapPiece extends TouchBase {
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (event.interrupted || !rectHolds(this.node.worldBox(), event.location)) return;
    PlaySoundMgr.playSound('click');
    this.onTap();
  }

  protected abstract onTap(): void;
}
