import type { Point } from '../../../../engine';
import { Actor } from '../../../../kits/actors/Actor';
import { slide } from '../../../../kits/pens/motions';
import type { OCObj } from './OCObj';

/** Somebody who is caught under the pile, and walks off once all that held them is leaving. */
export class OCPlayer extends Actor {
  override idle = 'jinzhang';
  bindObjs: (OCObj | undefined)[] = [];
  delayTime = 0.5;
  /** Where the walk ends, in the parent's space. */
  moveDir: Point = { x: 0, y: 0 };
  moveSpeed = 500;
  private isLeaving = false;

  override update(): void {
    if (this.isLeaving || this.bindObjs.some((object) => object && !object.isLeaved)) return;
    this.isLeaving = true;
    this.startMove();
  }

  startMove(): void {
    this.play('kaixin');
    this.scheduleOnce(() => {
      this.play('yidong');
      this.face(this.moveDir.x - this.node.x);
      slide(this.node, this.moveDir, this.moveSpeed)
        .call(() => this.node.destroy())
        .start();
    }, this.delayTime);
  }
}
