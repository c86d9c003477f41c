import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, Label, type Sprite } from '../../../../engine';

export const sensorName = '注水触发器';

/** Counts the drops that reach a container, and announces the win when it is full. */
export abstract class WaterSensor extends Component {
  /** What one drop adds. */
  percent = 20;
  /** A filled sprite that rises with the count. */
  gauge?: Sprite;
  curPercent = 0;
  readonly waterIndices = new Set<number>();
  protected abstract readonly winData: unknown;
  private label?: Label;
  /** Water runs in. */
  isFilling = false;

  override onLoad(): void {
    this.label = this.node.first(Label);
  }

  /** A drop that is hidden on arrival can't come twice, and need not be remembered. */
  updatePercent(index: number, isHide = false): void {
    if (this.curPercent >= 100 || this.waterIndices.has(index)) return;
    if (!isHide) this.waterIndices.add(index);
    this.isFilling = true;
    // By the level's own time, so that no pause dries it up.
    this.scheduleOnce(this.runDry, 0.3);
    const before = this.curPercent;
    this.curPercent = Math.min(100, before + this.percent);
    if (Math.ceil(before / 25) < Math.ceil(this.curPercent / 25)) PlaySoundMgr.playSound('倒水');
    if (this.curPercent === 100) App.inst.dispatchEventWith(EventDef.GameOver, this.winData);
    if (this.label) this.label.text = `${this.curPercent}%`;
    if (this.gauge) this.gauge.range = this.curPercent / 100;
  }

  private readonly runDry = () => {
    this.isFilling = false;
  };
}
