import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { RubCtrl } from '../../../kits/input/RubCtrl';

/** A fainter heap can hardly be seen, yet would take the touch that is meant for the fence below it. */
const faintest = 60;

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
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (this.target.opacity < faintest) this.setFinishActionState(true);
  }
  override setFinishActionState(finished: boolean): void {
    super.setFinishActionState(finished);
    if (!finished) return;
    this.node.active = false;
    PlaySoundMgr.playSound('dui');
  }
}
