import { App } from '../../../core/app/App';
import { ease, type Node, tween } from '../../../engine';
import { GCEventDef } from './GCDef';
import { GCDragCtrl } from './GCDragCtrl';
import { GCMoveObject } from './GCMoveObject';

/** A chaser dressed up as one of its prey. It can be dragged away like a lamb, and shows itself at the start. */
export class GCSpecialObject extends GCMoveObject {
  disguise!: Node;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, GCEventDef.Start, this.onStart);
  }

  private onStart(): void {
    this.node.get(GCDragCtrl)?.closeTouchListener();
    this.figure!.node.opacity = 255;
    const { y } = this.disguise;
    tween(this.disguise)
      .to(0.35, { y: y + 130, angle: 40, opacity: 0 }, ease.quadOut)
      .start();
  }
}
