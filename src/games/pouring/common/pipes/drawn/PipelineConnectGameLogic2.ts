/*
 * Takes a drawn level from its start to its verdict. Until the key is pressed, or the lines stand
 * where there is no key, neither clock nor water moves; from then on each frame steps both. A win
 * can come from the port manager and a verdict from the clock, and both travel as the same
 * GameOver event, which ends the level here.
 */
import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { EventDef } from '../../../../../core/app/EventDef';
import { DataUtil } from '../../../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../../core/services/SoundMgr';
import { Button } from '../../../../../engine';
import { CountDown } from '../../../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../../../flow/rules/GameLogicBase';
import { LevelOutcome, outcomeOf } from '../../../../../flow/rules/LevelOutcome';
import { GuideHand } from '../../../../../kits/screen/GuideHand';
import { PLCEventDef2 } from './PLCDef2';
import { PLCPortMgr2 } from './PLCPortMgr2';

/** A level of drawn lines: once the water runs, it has to fill all jars before the time is up. */
export class PipelineConnectGameLogic2 extends GameLogicBase {
  failDelayTime = 1;
  successDelayTime = 2;
  /** Without the key the water runs as soon as the lines stand. */
  needBtnStart = true;
  private countDown!: CountDown;
  private portMgr!: PLCPortMgr2;
  private isPressed = false;

  override onLoad(): void {
    super.onLoad();
    this.countDown = this.node.first(CountDown)!;
    this.portMgr = this.node.first(PLCPortMgr2)!;
    // The key is hidden rather than left out: the Button is read without a check, so it must exist
    // in levels that run by themselves too.
    this.node.first(Button)!.node.active = this.needBtnStart;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onTimeUp);
  }
  override onDisable(): void {
    super.onDisable();
    DataUtil.resetGID();
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickStart(): void {
    SoundMgr.playSound('click');
    App.inst.dispatchEventWith(PLCEventDef2.StartWater);
    this.isPressed = true;
    this.node.first(GuideHand)?.leave();
    this.node.first(Button)!.node.opacity = 130;
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!(this.needBtnStart ? this.isPressed : this.portMgr.checkGameStart())) return;
    this.countDown.onUpdate(dt);
    // The clock steps first, so a verdict reached during its step already holds the water back in
    // this same frame.
    if (!LevelOutcome.isDecided) this.portMgr.onUpdate(dt);
  }

  private onTimeUp(): void {
    // Running out of time is not a loss in itself: if every jar port is finished at that moment,
    // the level is won.
    const win = this.portMgr.allEndPortIsFinish();
    this.portMgr.playResultAni(win);
    App.inst.dispatchEventWith(EventDef.GameOver, win);
  }

  private onGameOver({ data }: Event): void {
    // The event has more than one sender, so one that comes after the verdict must not end the
    // level again.
    if (LevelOutcome.isDecided) return;
    const { win } = outcomeOf(data);
    if (win) PlaySoundMgr.playSound('shengli');
    this.stopSchedule();
    this.gameOver(win, win ? this.successDelayTime : this.failDelayTime);
  }
}
