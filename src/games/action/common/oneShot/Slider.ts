import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { ease, type Point, stopTweens, type TouchEvent, tween } from '../../../../engine';
import { DragCtrl } from '../../../../kits/input/DragCtrl';
import type { Spot } from '../../../../kits/replay/solution';

const within = (value: number, from: number, by: number) =>
  Math.min(from + Math.max(0, by), Math.max(from + Math.min(0, by), value));

/** Who is left so near to an end of the way was meant to stand there. */
const nearEnd = 45;

/** Somebody whom the finger moves along a way. Who was lifted lands on the nearer end of it. */
export class Slider extends DragCtrl {
  by: Spot = [0, 0];

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    stopTweens(this.node);
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    PlaySoundMgr.playSound('fangxia');
    const [along, up] = this.by;
    const { x, y } = this._orignPos;
    const end = [x, x + along].find((one) => Math.abs(this.node.x - one) < nearEnd);
    if (along && end !== undefined) tween(this.node).to(0.12, { x: end }, ease.quadOut).start();
    if (!up) return;
    tween(this.node)
      .to(0.18, { y: this.node.y > y + up / 2 ? y + up : y }, ease.quadOut)
      .start();
  }

  override setPos({ x, y }: Point): void {
    const { _orignPos: home, by } = this;
    super.setPos({ x: within(x, home.x, by[0]), y: within(y, home.y, by[1]) });
  }
}
