/*
 * Lets the drag move the piece first and puts it back if its outline has left the polygon.
 */
import type { PolygonCollider, Rect, TouchEvent } from '../../../engine';
import { PolygonUtil } from '../../../kits/shapes/PolygonUtil';
import { AGDragCtrl } from './AGDragCtrl';
import { shapeOf } from './shapeOf';

/** A dragged piece that stays inside a boundary. */
export class AG7GameBase extends AGDragCtrl {
  polygonCol!: PolygonCollider;

  get triggerBox(): Rect {
    return this.node.child('trigger')!.worldBox();
  }

  override onTouchMove(event: TouchEvent): void {
    const { x, y } = this.node;
    super.onTouchMove(event);
    // The whole step is taken back, so the piece stops at the boundary and doesn't slide along it.
    if (!PolygonUtil.polygonInPolygon(shapeOf(this.node), shapeOf(this.polygonCol.node))) this.setPos({ x, y });
  }
}
