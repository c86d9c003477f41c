import { Component } from '../../../../engine';

/** Fades with every move of a finger on it, until it is gone. */
export class SheepGunTouchLogic extends Component {
  opacityDelta = 1;
  isCanTouch = true;

  onLoad(): void {
    this.node.on('move', this.rub, this, true);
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
