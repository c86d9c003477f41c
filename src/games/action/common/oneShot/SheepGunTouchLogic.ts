import { Component, type TouchEvent } from '../../../../engine';
import { PieceFinger } from '../../../../kits/input/PieceFinger';

/** Fades with every move of a finger on it, until it is gone. */
export class SheepGunTouchLogic extends Component {
  opacityDelta = 1;
  isCanTouch = true;
  /** Another finger must not aim meanwhile: there is only one shot. */
  private readonly finger = new PieceFinger(true);

  override onLoad(): void {
    this.node.on('start', this.press, this, true);
    this.node.on('move', this.rub, this, true);
  }

  private press(event: TouchEvent): void {
    this.finger.leads(event);
  }
  private rub(): void {
    if (!this.isCanTouch) return;
    this.node.opacity -= this.opacityDelta;
    if (this.node.opacity > 50) return;
    this.node.off('move', this.rub, this);
    this.isCanTouch = false;
    this.node.destroy();
  }
}
