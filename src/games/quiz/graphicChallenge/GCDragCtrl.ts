import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, ease, type Node, type PolygonCollider, type TouchEvent, tween } from '../../../engine';
import { polygonsMeet } from '../../../engine/geometry';
import { BodyPolygon } from '../../../engine/physics';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { worldPolygon } from '../../../kits/shapes/outline';
import { report } from '../common/scenes/ReportedLogic';
import { targetPoint } from './GCGameObject';

/** A figure that wins the level when it is dropped on its target. */
export class GCDragCtrl extends DragCtrl {
  needPolygon?: PolygonCollider;
  /** Its picture, if that shall be seen leaping from where it was dropped; the figure itself is there at once. */
  leaper?: Node;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.node.angle = 0;
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // A loss takes the piece out of the hand where it is.
    if (!event.interrupted && !LevelOutcome.isDecided) this.checkCanSetPos();
    this.node.get(BodyPolygon)?.apply();
  }

  checkCanSetPos(): void {
    if (!this.checkPolygonIntersect()) return;
    const dropped = this.node.worldPlace;
    this.node.worldPlace = targetPoint(this.needPolygon!.node);
    if (this.leaper) {
      assign(this.leaper, this.node.toLocal(dropped));
      tween(this.leaper).to(0.15, { x: 0, y: 0 }, ease.quadOut).start();
    }
    report(true);
  }
  checkPolygonIntersect(): boolean {
    const area = this.needPolygon;
    return !!area && polygonsMeet(worldPolygon(this.node, this._polygon), worldPolygon(area.node, area.points));
  }
}
