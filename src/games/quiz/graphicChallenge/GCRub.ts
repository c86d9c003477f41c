import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { RubCtrl } from '../../../kits/input/RubCtrl';

/** A heap of leaves, sand or snow over a piece of fence: it has to be rubbed away. */
export class GCRub extends RubCtrl {
  override rubOpacity = 14;

  override onLoad(): void {
    super.onLoad();
    this.node.hitTest = (point) => pointInPolygon(this.node.toLocal(point), this.polygon!.points);
  }
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    PlaySoundMgr.playSound('砂纸');
  }
  override setFinishActionState(finished: boolean): void {
    super.setFinishActionState(finished);
    if (!finished) return;
    this.node.active = false;
    PlaySoundMgr.playSound('dui');
  }
}
