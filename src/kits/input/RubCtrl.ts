import type { TouchEvent } from '../../engine';
import { RubBaseCtrl } from './RubBaseCtrl';

export enum RubStateType {
  显示 = 0,
  隐藏 = 1,
}

/** Rubbing fades an object in or out, by one step for every move that counts. */
export class RubCtrl extends RubBaseCtrl {
  orignType = RubStateType.显示;
  actionType = RubStateType.隐藏;
  rubOpacity = 10;
  curRubCount = 0;

  onReset(): void {
    this.openTouch();
    this.curRubCount = 0;
    this.setFinishActionState(false);
    this.target.opacity = this.orignType === RubStateType.显示 ? 255 : 0;
  }

  onTouchMove({ location }: TouchEvent): void {
    if (Math.hypot(location.x - this.lastPoint.x, location.y - this.lastPoint.y) < this.rubDistance) return;
    const hides = this.actionType === RubStateType.隐藏;
    const value = this.target.opacity + (hides ? -this.rubOpacity : this.rubOpacity);
    // The step that would pass the bound ends the fade, not the one that reaches it.
    if (hides ? value < 0 : value > 255) this.setFinishActionState(true);
    this.target.opacity = Math.min(255, Math.max(0, value));
  }
}
