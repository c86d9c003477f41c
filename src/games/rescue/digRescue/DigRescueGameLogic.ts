/*
 * Runs one digging level: the water moves from the first frame, while the clock stands until the
 * first real dig is announced on the app's bus. The outcome comes back over the same bus as
 * GameOver, with true for a win. Time running out is turned into that event too, so there is one
 * path to the end.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { CountDown } from '../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { DREventDef } from './DREventDef';
import { DRWaterCtrl } from './DRWaterCtrl';
import { DRWaterSensor } from './DRWaterSensor';

/** Water runs from the start; a channel must bring it to the tub before the time is up. */
export class DigRescueGameLogic extends GameLogicBase {
  countDown!: CountDown;
  waterCtrl!: DRWaterCtrl;
  canStartTime = false;
  private isGameOver = false;

  override onLoad(): void {
    super.onLoad();
    this.countDown = this.node.first(CountDown)!;
    const tub = this.node.first(DRWaterSensor)!;
    // Handed to the clock so that it can ask whether water is still entering the tub when the time
    // is up.
    this.countDown.mayStillWin = () => tub.isFilling;
    this.waterCtrl = this.node.first(DRWaterCtrl)!;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, DREventDef.StartCountDown, this.onStartCountDown);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }

  override onUpdateFrameLoop(dt: number): void {
    // A pause and its end start the loop again, even after the outcome.
    if (this.isGameOver) return;
    this.waterCtrl.onUpdate(dt);
    // The second look at isGameOver covers an outcome that arrives while the water takes its step.
    if (this.canStartTime && !this.isGameOver) this.countDown.onUpdate(dt);
  }

  onStartCountDown(): void {
    this.canStartTime = true;
  }
  onCountDownTimeFinish(): void {
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
  onGameOver({ data }: Event<boolean>): void {
    // The first outcome stands; a later one is ignored.
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.stopSchedule();
    this.gameOver(data, data ? this.winDelay : this.loseDelay);
  }
}
