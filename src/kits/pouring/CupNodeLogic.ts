import { Figure, type Node, type TouchEvent } from '../../engine';
import { WaterColors } from './colors';
import { checkTarget } from './cups';
import { PourCup } from './PourCup';

/** A cup of the pouring levels: it may be a target, which only receives and wants one colour. */
export class CupNodeLogic extends PourCup {
  /** The motion of the bubbles; without one there are none. */
  qpSpineName = 'animation2';
  isOnlyGetWater = false;
  /** The colour that a target wants. */
  desColorId = 0;
  /** One for each slot, the top one first. */
  qPSpine: Figure[] = [];
  /** An animal drinks from this target. */
  isAnimalDrink = false;
  animalSpine?: Figure;
  protected readonly colors = WaterColors;
  private change?: Node;
  private spine?: Figure;

  override setCupInfo(onClick: (event: TouchEvent) => void): void {
    super.setCupInfo(onClick);
    this.spine = this.node.child('spine')?.get(Figure);
    this.change = this.node.child('change');
    if (this.isAnimalDrink) this.animalSpine?.play('daiji', true);
  }
  override initWater(): void {
    super.initWater();
    this.showQp();
  }
  protected override leans(): void {
    this.hideQp();
  }
  override startAddWater(colorId: number, count: number, onInFinish: (cup: PourCup) => void): void {
    super.startAddWater(colorId, count, onInFinish);
    this.scheduleOnce(() => this.showQp(), 0.7);
  }

  getIsOnlyGetWater(): boolean {
    return this.isOnlyGetWater;
  }
  checkIsGetWaterFinish(): { isWrong: boolean; isFinish: boolean } {
    return checkTarget(this.info.colorIds, this.desColorId);
  }

  /** Bubbles rise in the top slot of each colour. */
  showQp(): void {
    if (!this.qpSpineName) return;
    let above = 0;
    for (const [i, id] of this.info.colorIds.entries()) {
      const bubbles = this.qPSpine[i];
      if (!bubbles) continue;
      if (id && id === above) continue;
      bubbles.node.active = id !== 0;
      if (id) bubbles.play(this.qpSpineName, true);
      else bubbles.stop();
      above = id;
    }
  }
  hideQp(): void {
    for (const bubbles of this.qPSpine) {
      bubbles.stop();
      bubbles.node.active = false;
    }
  }

  /** A finished target celebrates; an animal at every test, all others once. */
  showChage(): void {
    if (this.isAnimalDrink) {
      this.animalSpine?.play('shengli', true);
      return;
    }
    if (!this.change || this.change.active) return;
    if (this.spine) {
      this.spine.timeScale = 0.5;
      this.spine.play('baozha_1', false, 1);
    }
    this.change.active = true;
    if (this.qpSpineName) this.node.first(Figure)?.play(this.qpSpineName, true);
  }
}
