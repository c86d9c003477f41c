/*
 * Follows the first finger, draws its stroke and hands the points over when it lifts. After one
 * valid stroke it stops listening to touches, while the picture stays until the knife reports its
 * end. A mere tap or an interrupted touch is wiped out and leaves the stroke to be drawn again.
 */
import { App } from '../../../../core/app/App';
import { Component, type Graphics, type Point, type TouchEvent } from '../../../../engine';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { isMereTap } from '../../../../kits/input/isTap';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';

const touches = ['start', 'move', 'end', 'cancel'] as const;

/** The level's one free stroke. It stays in sight until the knife has walked along it. */
export class RopeCutRescueDrawLogic extends Component {
  graphics!: Graphics;
  posArr: Point[] = [];
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    for (const type of touches) this.node.on(type, this.onTouch, this);
    this.listenTo(App.inst, RopeCutRescueEvent.KnifeMoveEnd, this.hideDrawNode);
  }

  hideDrawNode(): void {
    this.node.active = false;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const isOver = event.type === 'end' || event.type === 'cancel';
    if (isOver && (event.interrupted || isMereTap(event))) {
      this.graphics.clear();
      return;
    }
    if (isOver) {
      // Taken off before the line is sent, so no second stroke can begin.
      for (const type of touches) this.node.off(type, undefined, this);
      App.inst.dispatchEventWith(RopeCutRescueEvent.DrawLineEnd, { posArr: this.posArr });
      return;
    }
    // The picture needs the node's own coordinates, while `posArr` keeps world coordinates for the
    // knife.
    const { x, y } = this.node.toLocal(event.location);
    if (event.type === 'start') this.posArr = [];
    else {
      this.graphics.lineTo(x, y);
      this.graphics.stroke();
    }
    // Begins the next piece here, so that each `stroke` draws on from the last point.
    this.graphics.moveTo(x, y);
    this.posArr.push({ ...event.location });
  }
}
