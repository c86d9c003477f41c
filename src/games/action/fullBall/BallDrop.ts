import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { BallEvent } from './BallEvent';

/** A poured thing. While the hammer is armed, a touch takes it away. */
export class BallDrop extends Component {
  outline: readonly Point[] = [];
  private hasLanded = false;

  onEnable(): void {
    this.node.hitTest = (world) => pointInPolygon(this.node.toLocal(world), this.outline);
    App.inst.on(BallEvent.UseHamer, this.startTouch, this);
    App.inst.on(BallEvent.NoUseHamer, this.endTouch, this);
  }
  onDisable(): void {
    App.inst.off(BallEvent.UseHamer, this.startTouch, this);
    App.inst.off(BallEvent.NoUseHamer, this.endTouch, this);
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
    if (!this.hasLanded) PlaySoundMgr.playSound('fangxia');
    this.hasLanded = true;
  }
}
