import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { Component } from '../../engine';
import { MainUIUtils } from '../../flow/levels/MainUIUtils';
import { CountDown } from '../../flow/rules/CountDown';
import { sayStuck } from '../screen/refusal';

/** The rules of a stage that is played against a `countDown()` below its node. A revive or a tool adds time. */
export abstract class TimedStage extends Component {
  /** What a revive or the tool brings. */
  extraSeconds = 60;
  /** Won, or out of time: the clock stands. */
  isGameOver = false;
  countDown!: CountDown;

  override onLoad(): void {
    this.countDown = this.node.first(CountDown)!;
    this.countDown.mayStillWin = () => this.mayStillWin();
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.listenTo(App.inst, EventDef.GameRevive, this.addTime);
  }

  /** The root calls it while the stage is played. */
  onUpdate(dt: number): void {
    if (!this.isGameOver) this.countDown.onUpdate(dt);
  }

  addTime(): void {
    this.countDown.addTime(this.extraSeconds);
    CommonTipSystem.showCommonTip(`成功加时${this.extraSeconds}秒`);
    this.isGameOver = false;
    this.tellIfStuck();
  }

  onCountDownTimeFinish(): void {
    console.log('倒计时结束');
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.onTimeUp();
  }

  /** Whether a move is under way that may leave nothing to do: the end of the time waits for it. */
  protected abstract mayStillWin(): boolean;
  /** Games that first show the loss, or look for a win in the last moment, do it here. */
  protected onTimeUp(): void {
    this.offerRevive();
  }
  /** On a board that no move can clear any more: a word that says so, and what helps. */
  protected deadEnd(): string | undefined {
    return undefined;
  }
  /** For when the pieces have come to rest. Only the clock loses here, and it may have minutes to run. */
  protected tellIfStuck(): void {
    const word = this.isGameOver ? undefined : this.deadEnd();
    if (word) sayStuck(this.node, word);
  }
  protected offerRevive(): void {
    // Time may have been bought while the loss was shown.
    if (!this.isGameOver) return;
    MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI));
  }
  protected win(): void {
    this.isGameOver = true;
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
