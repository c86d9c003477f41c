import { App } from '../../../core/App';
import { CommonTipSystem } from '../../../core/CommonTipSystem';
import { SoundMgr } from '../../../core/SoundMgr';
import { UIDef } from '../../../core/UIDef';
import { UIWind } from '../../../core/UIWind';
import { Component, Figure, type Node, type Point, type Prefab } from '../../../engine';
import { CountDown } from '../../../flow/CountDown';
import { EventDef } from '../../../flow/EventDef';
import { MainUIUtils } from '../../../flow/MainUIUtils';
import { PourWaterEvent } from '../../../kits/pouring/PourWaterEvent';
import { PWCupMgr } from './PWCupMgr';

/** One stage: all colours have to be sorted before the time runs out. */
export class PWPourWaterGameLogic extends Component {
  cupPrefab!: Prefab;
  /** Where the extra cup comes. */
  cupPos: Point = { x: 0, y: 0 };
  isGameOver = false;
  isPouring = false;
  cupMgr!: PWCupMgr;
  countDown!: CountDown;
  /** Lies over the cups during a pour and when the time is up. */
  private clickInput!: Node;
  private baozha?: Figure;
  /** The time ran out during a pour, which is judged when it has ended. */
  private isTimeUp = false;

  onLoad(): void {
    this.clickInput = this.node.child('clickInput')!;
    this.baozha = this.node.child('baozha')?.get(Figure);
    this.cupMgr = this.node.first(PWCupMgr)!;
    this.countDown = this.node.first(CountDown)!;
    App.inst.on(EventDef.CountDownTimeFinish, this.onCountDownTimeFinish, this);
    App.inst.on(EventDef.GameRevive, this.addTime, this);
    App.inst.on(PourWaterEvent.StartPourWater, this.onStartPourWater, this);
    App.inst.on(PourWaterEvent.EndPourWater, this.onEndPourWater, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.CountDownTimeFinish, this.onCountDownTimeFinish, this);
    App.inst.off(EventDef.GameRevive, this.addTime, this);
    App.inst.off(PourWaterEvent.StartPourWater, this.onStartPourWater, this);
    App.inst.off(PourWaterEvent.EndPourWater, this.onEndPourWater, this);
  }

  onUpdate(dt: number): void {
    if (!this.isGameOver) this.countDown.onUpdate(dt);
  }

  getIsCanBack(): boolean {
    return this.cupMgr.getStepNum() > 0;
  }
  backLastStep(): void {
    this.cupMgr.backLastStep();
  }
  checkGameResult(): boolean {
    return this.cupMgr.checkIsAllCupFinish();
  }
  addNewCup(): void {
    this.cupMgr.addCup(this.cupPrefab, this.cupPos);
  }
  addTime(): void {
    this.countDown.addTime(60);
    CommonTipSystem.showCommonTip('成功加时60秒');
    this.isGameOver = false;
    this.isTimeUp = false;
    this.clickInput.active = this.isPouring;
  }

  private onStartPourWater(): void {
    this.isPouring = true;
    this.clickInput.active = true;
  }
  private onEndPourWater(): void {
    this.isPouring = false;
    // The cover stays over a solved board.
    if (this.checkGameResult()) {
      this.win();
      return;
    }
    this.clickInput.active = false;
    if (this.isTimeUp) this.onCountDownTimeFinish();
  }
  private win(): void {
    this.isGameOver = true;
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }

  private onCountDownTimeFinish(): void {
    console.log('倒计时结束');
    if (this.isGameOver) return;
    if (this.isPouring) {
      this.isTimeUp = true;
      return;
    }
    this.isTimeUp = false;
    this.isGameOver = true;
    this.clickInput.active = true;
    SoundMgr.playSound('baozha');
    if (this.checkGameResult()) {
      this.win();
      return;
    }
    if (!this.baozha) {
      this.offerRevive();
      return;
    }
    this.baozha.play('animation');
    this.scheduleOnce(() => this.offerRevive(), 1);
  }
  private offerRevive(): void {
    // Time may have been bought in between.
    if (!this.isGameOver) return;
    MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI));
  }
}
