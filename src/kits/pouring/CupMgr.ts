/*
 * Runs a pouring level in which some cups only receive. Taps are screened here before the base
 * class selects or pours, and the base calls back at the start, arrival and end of a pour for
 * sounds, bubbles and the final test. That test ends the level through a `GameOver` event.
 * Refusals appear in a tip label for a short while.
 */
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { Label, type Node } from '../../engine';
import { CupNodeLogic } from './CupNodeLogic';
import type { Pour } from './cups';
import { PourCupMgr } from './PourCupMgr';

/** The cups of a pouring level, some of which are targets. */
export class CupMgr extends PourCupMgr<CupNodeLogic> {
  /** The targets, in the order of the cups. */
  desCupArr: CupNodeLogic[] = [];
  tipLabel?: Label;
  protected readonly cupType = CupNodeLogic;
  /** The label, or what it stands on. */
  private tip?: Node;

  override onLoad(): void {
    super.onLoad();
    this.tip = this.node.parent?.child('tipLabel');
    this.tipLabel = this.tip?.first(Label);
  }
  protected override takeCup(cup: CupNodeLogic): void {
    if (cup.getIsOnlyGetWater()) this.desCupArr.push(cup);
    super.takeCup(cup);
  }

  override onClickCup(cup: CupNodeLogic): void {
    // A target is barred only as the first cup; tapped second it is the receiver and must pass.
    if (!this.selected) {
      if (cup.getIsOnlyGetWater()) {
        this.showTip('该杯子不能倒水');
        return;
      }
      PlaySoundMgr.playSound('click');
    }
    super.onClickCup(cup);
  }
  protected override beforePour(): void {
    PlaySoundMgr.playSound('close');
  }
  protected override refuse({ isDiffColor }: Pour): void {
    this.showTip(isDiffColor ? '液体颜色不一样' : '瓶子倒不下了');
  }

  protected override receive(to: CupNodeLogic, colorId: number, count: number): void {
    PlaySoundMgr.playSound('shui_1');
    // The bubbles return from `startAddWater` after 0.7, placed for the new contents.
    to.hideQp();
    super.receive(to, colorId, count);
  }
  protected override endPour(from: CupNodeLogic, to: CupNodeLogic): void {
    // Leaning hid the bubbles; `colorIds` was already reduced when the pour began, so they fit
    // what is left.
    from.showQp();
    super.endPour(from, to);
    this.checkIsAllFinished();
  }

  /** Ends the level when a target holds a wrong colour, or when all are full of theirs. */
  checkIsAllFinished(): void {
    if (!this.desCupArr.length) {
      console.log('没有目标杯子');
      return;
    }
    // A wrong target ends the level before any other celebrates. With one of two targets finished,
    // that one celebrates and play goes on.
    const results = this.desCupArr.map((cup) => cup.checkIsGetWaterFinish());
    if (results.some(({ isWrong }) => isWrong)) {
      App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
      return;
    }
    for (const [i, { isFinish }] of results.entries()) if (isFinish) this.desCupArr[i].showChage();
    if (results.every(({ isFinish }) => isFinish)) App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  }

  showTip(text: string): void {
    // Without a tip node and label, messages are dropped silently.
    if (!this.tip || !this.tipLabel) return;
    this.tipLabel.text = text;
    this.tip.active = true;
    this.scheduleOnce(this.hideTip, 1.5);
  }
  private readonly hideTip = () => {
    if (!this.tip || !this.tipLabel) return;
    this.tip.active = false;
    this.tipLabel.text = '';
  };
}
