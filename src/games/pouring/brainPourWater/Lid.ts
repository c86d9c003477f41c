import { Component, ease, tween } from '../../../engine';
import type { CupNodeLogic } from '../../../kits/pouring/CupNodeLogic';

/** Stands open while its cup is filled, and closes once it is full of the right thing. */
export class Lid extends Component {
  cup!: CupNodeLogic;
  openAngle = -118;
  private isOpen = true;

  override onLoad(): void {
    this.node.angle = this.openAngle;
  }
  override update(): void {
    const { cup } = this;
    if (!this.isOpen || !cup.getTop().topColorNum || cup.water.isFilling || !cup.checkIsGetWaterFinish().isFinish)
      return;
    this.isOpen = false;
    tween(this.node).to(0.35, { angle: 0 }, ease.quadIn).start();
  }
}
