/*
 * Runs a timed stage of the colour sort between the cups and the clock. The start and end events
 * of a pour set a flag and a cover that blocks further touches. At the end of a pour the board is
 * checked for a win first and for a dead end after that. When the time runs out, a solved board
 * still wins; otherwise a revive is offered, and added time lifts the cover again.
 */
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Figure, type Node, type Point, type Prefab } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { colorSortRules, toStack } from '../../../kits/pouring/cups';
import { PourWaterEvent } from '../../../kits/pouring/PourWaterEvent';
import { isStuck } from '../../../kits/stackSort/solve';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { PWCupMgr } from './PWCupMgr';

/** One stage: all colours have to be sorted before the time runs out. */
export class PWPourWaterGameLogic extends TimedStage {
  cupPrefab!: Prefab;
  /** Where the extra cup comes. */
  cupPos: Point = { x: 0, y: 0 };
  isPouring = false;
  cupMgr!: PWCupMgr;
  /** Lies over the cups during a pour and when the time is up. */
  private clickInput!: Node;
  private baozha?: Figure;

  override onLoad(): void {
    super.onLoad();
    this.clickInput = this.node.child('clickInput')!;
    this.baozha = this.node.child('baozha')?.get(Figure);
    this.cupMgr = this.node.first(PWCupMgr)!;
    this.cupMgr.onCupDone = () => Onlooker.cheer(this.node);
    this.cupMgr.onRefused = () => this.tellIfStuck();
    this.listenTo(App.inst, PourWaterEvent.StartPourWater, this.onStartPourWater);
    this.listenTo(App.inst, PourWaterEvent.EndPourWater, this.onEndPourWater);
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
  override addTime(): void {
    super.addTime();
    // The cover was laid when the time ran out. It goes now, unless a pour is still running and
    // needs it.
    this.clickInput.active = this.isPouring;
  }

  private onStartPourWater(): void {
    this.isPouring = true;
    this.clickInput.active = true;
  }
  private onEndPourWater(): void {
    // Has to come before the check for a dead end, which gives no word while a pour is running.
    this.isPouring = false;
    // The cover stays over a solved board.
    if (this.checkGameResult()) {
      this.win();
      return;
    }
    this.clickInput.active = false;
    this.tellIfStuck();
  }

  protected override deadEnd(): string | undefined {
    const cups = this.cupMgr._cupNodeArr.map(({ info }) => toStack(info.colorIds));
    // During a pour the slots are in between two states, so they are not judged.
    return !this.isPouring && isStuck(colorSortRules, cups) ? '再倒也没用了，撤回几步吧' : undefined;
  }
  /**
   * A pour that is still running may be the one that solves the board.
   */
  protected override mayStillWin(): boolean {
    return this.isPouring;
  }
  protected override onTimeUp(): void {
    this.clickInput.active = true;
    SoundMgr.playSound('baozha');
    if (this.checkGameResult()) {
      this.win();
      return;
    }
    // Without the explosion figure the offer comes at once, otherwise one second after the motion
    // starts.
    if (!this.baozha) {
      this.offerRevive();
      return;
    }
    this.baozha.play('animation');
    this.scheduleOnce(() => this.offerRevive(), 1);
  }
}
