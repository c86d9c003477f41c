import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Figure, Node } from '../../../engine';
import { PWColorConfig } from '../../../kits/pouring/colors';
import { isFillFull } from '../../../kits/pouring/cups';
import { PourCup } from '../../../kits/pouring/PourCup';

/** A cup of the colour sort: once it is full of one colour, it is done. */
export class PWCupNodeLogic extends PourCup {
  /** Shown when the cup is done. */
  endNode!: Node;
  /** Fireworks for a cup that is done. */
  lihuaSpine!: Figure;
  isFillFull = false;
  protected readonly colors = PWColorConfig;

  getCurCupInfo(): number[] {
    return [...this.info.colorIds];
  }
  setCurCupInfo(ids: readonly number[]): void {
    this.info.colorIds = [...ids];
  }

  override initWater(): void {
    super.initWater();
    this.checkIsFillFull();
  }
  protected override leans(): void {
    PlaySoundMgr.playSound('倒水');
  }

  getIsFillFull(): boolean {
    return this.isFillFull;
  }
  checkIsFillFull(): boolean {
    this.isFillFull = isFillFull(this.info.colorIds);
    this.unschedule(this.showEnd);
    if (this.isFillFull) {
      PlaySoundMgr.playSound('成功');
      this.lihuaSpine.play('animation');
      this.scheduleOnce(this.showEnd, 0.5);
    } else this.endNode.active = false;
    return this.isFillFull;
  }
  private readonly showEnd = () => {
    this.endNode.active = true;
  };
}
