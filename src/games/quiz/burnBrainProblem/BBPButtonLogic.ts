/*
 * Pops an answer button in and out and reports a press through the app's events. Presses count
 * only once the button has fully appeared, and whoever listens gets two events: one at once, the
 * other with the answer's rightness after the button has bounced.
 */
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, ease, tween } from '../../../engine';
import { BBPEvents } from './BBPEvents';

/** One of a chapter's two answers. */
export class BBPButtonLogic extends Component {
  isRight = false;
  showDelayTime = 0;
  showTime = 0.3;
  /** The other answer may be chosen while this one still pops in. */
  private isWanted = false;

  showBtn(): void {
    this.isWanted = true;
    // With a delay of 0.5 the button takes presses after 0.8, unless endOffEvent has been called
    // by then.
    tween(this.node)
      .delay(this.showDelayTime)
      .to(this.showTime, { scale: 1 }, ease.backOut)
      .call(() => this.isWanted && this.startOnEvent())
      .start();
  }
  /**
   * Only shrinks the button; the press handler is taken off by endOffEvent.
   */
  hideBtn(done?: () => void): void {
    tween(this.node)
      .to(this.showTime, { scale: 0 }, ease.quadOut)
      .call(() => done?.())
      .start();
  }
  startOnEvent(): void {
    this.node.on('start', this.press, this);
  }
  endOffEvent(): void {
    this.isWanted = false;
    this.node.off('start', this.press, this);
  }

  private press(): void {
    App.inst.dispatchEventWith(BBPEvents.clickBtn);
    SoundMgr.playSound('click');
    tween(this.node)
      .to(0.1, { scale: 0.9 })
      .to(0.1, { scale: 1 })
      .call(() => App.inst.dispatchEventWith(BBPEvents.playAnimStart, { isRight: this.isRight }))
      .start();
  }
}
