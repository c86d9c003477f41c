import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { assign, instantiate, type Point, type Prefab } from '../../../engine';
import { PourCupMgr } from '../../../kits/pouring/PourCupMgr';
import { PourWaterEvent } from '../../../kits/pouring/PourWaterEvent';
import { UndoStack } from '../../../kits/stages/UndoStack';
import { PWCupNodeLogic } from './PWCupNodeLogic';

/** The cups of a stage, with the way back over all pours. */
export class PWCupMgr extends PourCupMgr<PWCupNodeLogic> {
  /** A pour has filled a cup with one colour. */
  onCupDone = (): void => {};
  /** A pour was not allowed. */
  onRefused = (): void => {};
  protected readonly cupType = PWCupNodeLogic;
  /** The slots of all cups as they were before each pour. */
  readonly stepInfo = new UndoStack<number[][]>(() => App.inst.dispatchEventWith(PourWaterEvent.UpdateBtn));

  override onClickCup(cup: PWCupNodeLogic): void {
    SoundMgr.playSound('click');
    if (!cup.getIsFillFull()) super.onClickCup(cup);
  }
  protected override beforePour(): void {
    this.updateStepInfo();
  }
  protected override refuse(): void {
    this.onRefused();
  }
  protected override endPour(from: PWCupNodeLogic, to: PWCupNodeLogic): void {
    if (to.checkIsFillFull()) this.onCupDone();
    super.endPour(from, to);
  }

  updateStepInfo(): void {
    this.stepInfo.push(this._cupNodeArr.map((cup) => cup.getCurCupInfo()));
  }
  getStepNum(): number {
    return this.stepInfo.count;
  }
  /** A cup that came later keeps what it holds. */
  backLastStep(): void {
    BlockTouchUI.showUI();
    this.putDown();
    for (const [i, ids] of (this.stepInfo.pop() ?? []).entries()) {
      const cup = this._cupNodeArr[i];
      cup.setCurCupInfo(ids);
      cup.initWater();
      cup.water.sway();
    }
    BlockTouchUI.hide();
  }

  addCup(prefab: Prefab, { x, y }: Point): void {
    const node = instantiate(prefab);
    assign(node, { x, y });
    this.node.add(node);
    const cup = node.get(PWCupNodeLogic)!;
    this.takeCup(cup);
    this._cupNodeArr.push(cup);
  }

  checkIsAllCupFinish(): boolean {
    return this._cupNodeArr.every((cup) => cup.getIsFillFull() || cup.getTop().emptyNum === cup.info.colorIds.length);
  }

  private putDown(): void {
    if (this.selected) this.doSelect(this.selected, false);
    this.selected = undefined;
  }
}
