/*
 * Tells a tap on the wool from a pull by comparing where the finger came down and went up. A tap
 * is judged as a wrong choice through the sheep; the first pull takes the wool out of the sheep
 * for good.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import { bounce } from '../common/scenes/pieces';
import { AG4Sheep } from './AG4Sheep';

/** A sheep's wool: it can be pulled off, and to choose it is wrong. */
export class AG4DragCtrl extends DragCtrl {
  private from: Point = { x: 0, y: 0 };
  private isLifted = false;
  private sheep!: AG4Sheep;

  override onLoad(): void {
    super.onLoad();
    // Kept from the start, since the first pull gives the wool another parent.
    this.sheep = this.node.parent!.get(AG4Sheep)!;
  }
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.from = { ...event.location };
    // The sheep under it is not meant.
    event.stop();
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    event.stop();
    if (event.location.x === this.from.x && event.location.y === this.from.y) {
      // A touch that is broken off without movement is no choice.
      if (event.type === 'cancel') return;
      bounce(this.isLifted ? this.node : this.sheep.node, 1, 0.8);
      SoundMgr.playSound('click');
      this.sheep.judge(0);
    } else if (!this.isLifted) {
      this.isLifted = true;
      // The wool keeps its place on the screen but no longer moves with the sheep. AG4GameLogic
      // tells by the changed parent that someone has pulled.
      this.node.moveTo(this.sheep.node.parent!, 'place');
      this.node.scale = 0.8;
    }
  }
}
