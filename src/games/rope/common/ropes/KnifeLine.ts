import { App } from '../../../../core/app/App';
import type { Point, TouchEvent } from '../../../../engine';
import { IncisionDrawLogicBase } from '../../../../kits/cutting/IncisionDrawLogicBase';
import { placeOf } from '../../../../kits/input/isTap';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';

/** One straight line after the other. Each is handed to the ropes and stays until one of them answers. */
export abstract class KnifeLine extends IncisionDrawLogicBase {
  posArr: Point[] = [];
  isCanDraw = true;
  /** The event with which ropes answer. */
  protected abstract readonly answer: string;
  protected override readonly hidesTipHand = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, this.answer, this.hideDrawNode);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.isCanDraw) {
      // It draws nothing, and must not keep the next thumb from cutting.
      this.finger.letGo();
      return;
    }
    this.posArr = [{ ...event.location }];
    super.onTouchStart(event);
  }
  override onTouchMove(event: TouchEvent): void {
    if (this.isCanDraw) super.onTouchMove(event);
  }
  override onTouchEnd(event: TouchEvent): void {
    if (!this.isCanDraw) return;
    const posArr = [...this.posArr, { ...placeOf(event) }];
    this.isCanDraw = false;
    if (posArr.length >= 2) App.inst.dispatchEventWith(RopeCutRescueEvent.DrawLineEnd, { posArr, touch: event });
    else this.hideDrawNode();
  }

  hideDrawNode(): void {
    this.posArr = [];
    this.stopDraw();
    this.scheduleOnce(this.rearm, 0.1);
  }
  /** Whatever the flag, no line begins from now on. */
  setIsCanDraw(flag: boolean): void {
    this.isCanDraw = flag;
    this.closeTouch();
  }

  private readonly rearm = () => {
    this.isCanDraw = true;
  };
}
