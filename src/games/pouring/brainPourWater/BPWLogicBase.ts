import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import type { CupNodeLogic } from '../../../kits/pouring/CupNodeLogic';
import { isHopeless, toStack } from '../../../kits/pouring/cups';
import { PourWaterEvent } from '../../../kits/pouring/PourWaterEvent';
import { askForRestart } from '../../../kits/screen/refusal';
import { BPWCupMgr } from './BPWCupMgr';

/** What all levels do: wait for the end of each pour, judge it, and show how far the target has come. */
export abstract class BPWLogicBase extends GameLogicBase {
  cupMgr!: BPWCupMgr;
  /** Lies over the cups until a pour is judged. */
  clickInput!: Node;
  /** The first target. */
  desCup?: CupNodeLogic;
  private isClosed = false;

  override onLoad(): void {
    super.onLoad();
    this.cupMgr = this.node.first(BPWCupMgr)!;
    this.clickInput = this.node.child('clickInput')!;
    this.clickInput.zIndex = 20;
    this.listenTo(App.inst, PourWaterEvent.StartPourWater, this.onStartPourWater);
    this.listenTo(App.inst, PourWaterEvent.EndPourWater, this.onEndPourWater);
    PlaySoundMgr.playMusic('bgm');
    this.scheduleOnce(() => this.initColorInfo(), 0.1);
  }

  initColorInfo(): void {
    this.desCup = this.cupMgr.desCupArr[0];
    if (this.desCup) this.setColorInfo(this.desCup.getTop().topColorNum);
  }
  onStartPourWater(): void {
    this.clickInput.active = true;
  }
  onEndPourWater(): void {
    if (this.cupMgr.checkPourResult()) {
      this.lose();
      return;
    }
    if (this.isPouredIntoTarget) this.setColorInfo(this.desCup!.getTop().topColorNum);
    this.release();
  }
  /** So many quarters of the target are full. */
  abstract setColorInfo(count: number): void;

  protected get isPouredIntoTarget(): boolean {
    return this.desCup !== undefined && this.cupMgr.desCup === this.desCup;
  }
  /** Nothing more can be poured: the level is decided. */
  protected close(): void {
    this.isClosed = true;
    this.clickInput.active = true;
  }
  /** The player may go on. */
  protected release(): void {
    this.clickInput.active = this.isClosed;
    if (!this.isClosed && this.isHopeless()) askForRestart(LevelRoot.inst.levelNode!, '再倒也没用了');
  }
  private isHopeless(): boolean {
    const { desCup } = this;
    if (!desCup || desCup.checkIsGetWaterFinish().isFinish) return false;
    const cups = this.cupMgr._cupNodeArr.filter((cup) => cup !== desCup);
    const stacks = [...cups, desCup].map(({ info }) => toStack(info.colorIds));
    return isHopeless(stacks, [desCup.desColorId]);
  }
  protected win(): void {
    this.end(true);
  }
  protected lose(): void {
    this.end(false);
  }
  private end(win: boolean): void {
    this.close();
    this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}

/** Shows the child that is named by a number; those shown before stay. */
export function showStage(node: Node | undefined, stage: number): void {
  const child = node?.child(String(stage));
  if (child) child.active = true;
}
