/*
 * Walks the seeker across the screen once the countdown finishes and settles the game. Partway it
 * sends out a question whose callbacks carry the verdict: a loss ends the game on the spot, while
 * a win is announced only when the walk is complete.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure, type Tween, tween } from '../../../engine';
import { type HidingQuestion, PkbEventDef } from './PkbEventDef';

/** The seeker: comes by when time is up, and looks once. */
export class PkbMovePlayer extends Component {
  moveTime = 5;
  moveDis = 1000;
  /** Seconds into the walk at which it looks. */
  checkTime = 2.5;
  /** When it finds somebody, and when it finds nobody. */
  winAniName = '';
  loseAniName = '';
  private walk?: Tween;

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }

  onCountDownTimeFinish(): void {
    // `walk` is never cleared, so a second finish event starts nothing.
    if (this.walk) return;
    PlaySoundMgr.playSound('coming');
    this.playAnimation('yidong', true);
    this.walk = tween(this.node)
      .by(this.moveTime, { x: this.moveDis })
      .call(() => this.end(true))
      .start();
    this.scheduleOnce(() => this.check(), this.checkTime);
  }

  check(): void {
    const question: HidingQuestion = {
      // Only shows the puzzled sign; the walk goes on and reports the win itself.
      win: () => {
        this.node.child('puzzled')!.active = true;
      },
      lose: () => {
        // Without this the walk would finish later and report a win after the loss.
        this.walk?.stop();
        this.end(false);
      },
    };
    App.inst.dispatchEventWith(PkbEventDef.CheckGameOver, question);
  }

  playAnimation(name: string, loop: boolean): void {
    this.node.first(Figure)?.play(name, loop);
  }

  private end(isHidden: boolean): void {
    App.inst.dispatchEventWith(EventDef.GameOver, isHidden);
    // The names take the seeker's side: hiders who stay hidden mean that it has lost.
    this.playAnimation(isHidden ? this.loseAniName : this.winAniName, true);
  }
}
