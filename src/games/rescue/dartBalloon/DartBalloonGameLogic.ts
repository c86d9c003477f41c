import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { assign, Component, type Node, type Point, type TouchEvent } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { CountDown } from '../../../flow/rules/CountDown';
import { notYet } from '../../../kits/input/notYet';
import { beckon } from '../../../kits/screen/refusal';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { BalloonLogic } from './BalloonLogic';
import { DartLogic } from './DartLogic';
import { cellSize } from './wall';

/** One throw. */
interface Step {
  boomList: BalloonLogic[];
  nowDart: DartLogic;
  nowPos: Point;
}

const extraSeconds = 60;

/** One wall of balloons and darts. */
export class DartBalloonGameLogic extends Component {
  balloons!: Node;
  darts!: Node;
  /** Lies among the darts, so that the hinted one can rise above it. */
  mask!: Node;
  removeMask!: Node;
  /** Says what the removal waits for. */
  removeHint!: Node;
  /** Marks the balloon that should not have burst. */
  fault!: Node;
  balloonList: BalloonLogic[] = [];
  dartList: DartLogic[] = [];
  /** A dart flies. */
  isFire = false;
  /** Where the dart of this throw stood, and what it has burst. */
  nowPos: Point = { x: 0, y: 0 };
  boomList: BalloonLogic[] = [];
  readonly stepList: Step[] = [];
  tipDart?: DartLogic;
  isTip = false;
  isRemove = false;
  /** A balloon of another colour was hit. */
  gameOver = false;
  /** The time is up. */
  isGameOver = false;
  win = false;
  countDown!: CountDown;

  override onLoad(): void {
    PlaySoundMgr.playMusic('bgm');
    this.node.on('start', this.touchStart, this);
    this.removeMask.zIndex = 3;
    this.balloons.zIndex = 4;
    this.mask.zIndex = 5;
    this.countDown = this.node.first(CountDown)!;
    this.countDown.mayStillWin = () => this.mayStillWin();
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onTimeUp);
    this.balloonList = this.balloons.all(BalloonLogic);
    this.dartList = this.darts.all(DartLogic);
  }

  override update(dt: number): void {
    if (!this.win && !this.gameOver) this.countDown.onUpdate(dt);
  }
  /** The last dart flies. */
  private mayStillWin(): boolean {
    return this.isFire && this.dartList.every(({ node, isFire }) => isFire || !node.active);
  }
  private onTimeUp(): void {
    this.isGameOver = true;
    this.offerRevive({ call: () => this.reviveInTime() });
  }

  touchStart({ location }: TouchEvent): void {
    if (this.win || this.gameOver) return;
    if (this.isFire) {
      notYet(location);
      return;
    }
    const isTouched = ({ node }: Component) => node.active && UtilsSystem.touchInNode(node, location);
    const balloon = this.balloonList.find((one) => one.isLife && isTouched(one));
    if (this.isRemove) {
      if (!balloon) return;
      this.armRemoval(false);
      this.burst(balloon);
      return;
    }
    const dart = this.dartList.find(isTouched);
    if (!dart) {
      if (balloon) this.showDarts();
      return;
    }
    PlaySoundMgr.playSound('点击');
    if (!this.isTip || dart === this.tipDart) this.fire(dart);
  }

  /** For who taps a balloon: darts are what can be tapped. */
  private showDarts(): void {
    const darts = this.tipDart ? [this.tipDart] : this.dartList.filter(({ node }) => node.active);
    for (const { node } of darts) beckon(node.child('picture')!);
  }

  private fire(dart: DartLogic): void {
    for (const one of this.dartList) one.settle();
    dart.showHinted(false);
    this.isTip = false;
    this.tipDart = undefined;
    this.mask.active = false;
    this.isFire = true;
    this.boomList = [];
    this.nowPos = { x: dart.node.x, y: dart.node.y };
    dart.isFire = true;
  }

  burst(balloon: BalloonLogic): void {
    this.balloonBommAnimation(balloon);
    balloon.isLife = false;
    this.isWin();
  }
  /** A dart has hit a balloon of another colour. */
  lose(balloon: BalloonLogic): void {
    this.gameOver = true;
    assign(this.fault, { x: balloon.node.x, y: balloon.node.y, active: true });
    this.balloonBommAnimation(balloon, () => this.offerRevive({ hideTitle: true, call: () => this.resurrection() }));
  }
  private balloonBommAnimation(balloon: BalloonLogic, onGone?: () => void): void {
    PlaySoundMgr.playSound('气球爆炸');
    balloon.pop(onGone);
  }

  isWin(): void {
    if (this.win || this.balloonList.some((one) => one.isLife) || this.dartList.some(({ node }) => node.active)) return;
    this.win = true;
    this.scheduleOnce(() => App.inst.dispatchEventWith(EventDef.SubGameOver), 1);
  }

  private offerRevive(data: { call: () => void; hideTitle?: boolean }): void {
    MainUIUtils.showGameFailRevive(1, () => UIWind.show(UIDef.Urls.UI.GameReviveUI, data));
  }
  resurrection(): void {
    this.gameOver = false;
    this.fault.active = false;
    this.onClickWithdraw();
    // What is left in the last seconds would not do for another throw.
    if (this.countDown.timeCount <= this.countDown.hurry) this.onClickAddTime();
  }
  private reviveInTime(): void {
    this.isGameOver = false;
    this.onClickAddTime();
    // A dart that was still in flight may have hit a wrong balloon.
    if (this.gameOver) this.resurrection();
  }

  isWithdraw(): boolean {
    return !this.win && this.stepList.length > 0;
  }
  onClickWithdraw(): void {
    const step = this.stepList.pop();
    if (!step) return;
    for (const balloon of step.boomList) balloon.restore();
    step.nowDart.settle();
    assign(step.nowDart.node, step.nowPos, { active: true });
  }
  onClickAddTime(): void {
    this.countDown.addTime(extraSeconds);
    CommonTipSystem.showCommonTip(`成功加时${extraSeconds}秒`);
  }
  onClickRemove(): void {
    // With no balloon to tap, the removal would shut the darts off for good.
    if (!this.balloonList.some((one) => one.isLife)) {
      CommonTipSystem.showCommonTip('没有可消除的气球');
      return;
    }
    this.armRemoval(true);
  }
  private armRemoval(isArmed: boolean): void {
    this.isRemove = isArmed;
    for (const sign of [this.removeMask, this.removeHint]) sign.active = isArmed;
  }
  onClickTip(): void {
    this.tipDart?.showHinted(false);
    this.tipDart = this.tip();
    this.isTip = this.tipDart !== undefined;
    this.mask.active = this.isTip;
    if (this.tipDart) this.tipDart.showHinted(true);
    else {
      const isFree = this.dartList.some((dart) => dart.node.active && !this.lineBefore(dart).length);
      CommonTipSystem.showCommonTip(isFree ? '前面空着的飞镖，也点一下' : '没有可提示的飞镖');
    }
  }

  private tip(): DartLogic | undefined {
    return UtilsSystem.getRandomFromArr(this.dartList.filter((dart) => dart.node.active && this.isWorthThrowing(dart)));
  }
  /** It has something before it, gets at least one cell ahead, and meets no balloon of another colour. */
  private isWorthThrowing(dart: DartLogic): boolean {
    const line = this.lineBefore(dart);
    const stop = line.findIndex((item) => item && (item instanceof DartLogic || item.balloonId !== dart.dartId));
    return stop < 0 ? line.length > 0 : line[stop] instanceof DartLogic && stop > 1;
  }
  /** What it would meet, by the number of cells to there. */
  private lineBefore({ heading, node }: DartLogic): (BalloonLogic | DartLogic)[] {
    const line: (BalloonLogic | DartLogic)[] = [];
    // A balloon that still bursts is in nobody's way.
    const balloons = this.balloonList.filter(({ isLife }) => isLife);
    for (const item of [...balloons, ...this.dartList.filter((dart) => dart.node.active)]) {
      const [dx, dy] = [item.node.x - node.x, item.node.y - node.y];
      const ahead = dx * heading.x + dy * heading.y;
      const cell = Math.floor(ahead / cellSize) + Number(ahead % cellSize > 80);
      if (cell > 0 && Math.abs(dx * heading.y - dy * heading.x) < 20) line[cell] = item;
    }
    return line;
  }
}
