import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, type Point, tween } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { BallEvent } from './BallEvent';

/** The heavier, the deeper it sounds. */
const landing = ['qing', 'fangxia', 'zhong'];

/** A poured thing. While the hammer is armed, a touch takes it away. */
export class BallDrop extends Component {
  outline: readonly Point[] = [];
  weight = 0;
  /** Falls level and straight. */
  isLong = false;
  private hasLanded = false;

  override onEnable(): void {
    this.node.hitTest = (world) => pointInPolygon(this.node.toLocal(world), this.outline);
    this.listenTo(App.inst, BallEvent.UseHamer, this.startTouch);
    this.listenTo(App.inst, BallEvent.NoUseHamer, this.endTouch);
  }
  override onDisable(): void {
    this.endTouch();
  }

  startTouch(): void {
    this.node.on('start', this.onClickBall, this);
  }
  endTouch(): void {
    this.node.off('start', this.onClickBall, this);
  }
  onClickBall(): void {
    PlaySoundMgr.playSound('xiaochu');
    this.node.destroy();
    App.inst.dispatchEventWith(BallEvent.NoUseHamer);
  }

  onBeginContact(): void {
    if (this.hasLanded) return;
    this.hasLanded = true;
    PlaySoundMgr.playSound(landing[this.weight]);
    const give = 0.08 * (this.weight + 1);
    const look = this.node.child('look')!;
    tween(look)
      .to(0.06, { scaleX: 1 + give, scaleY: 1 - give })
      .to(0.14, { scaleX: 1, scaleY: 1 }, ease.backOut)
      .start();
    App.inst.dispatchEventWith(BallEvent.Landed, this.weight);
  }
}
