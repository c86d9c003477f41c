import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';

/** What the stamina windows may do for an entry that waits for them. */
export interface PowerEntry {
  /** Enter without paying. */
  get?: () => void;
  /** Pay and enter. */
  costFn?: () => void;
  /** Give up. */
  cancel?: () => void;
}

/** Stamina: an empty count refills after some minutes; videos buy unlimited hours. */
export class PowerSystem {
  private static _timeOffset = 0;
  private static _timeCount = 0;
  private static _buff = false;

  /** Seconds counted toward the next refill. */
  static get timeCount(): number {
    return PowerSystem._timeCount;
  }
  static set timeCount(seconds: number) {
    PowerSystem._timeCount = seconds;
    App.inst.dispatchEventWith(EventDef.UpdatePowerTimeCount, DataConfig.inst.recoverPowerTime - seconds);
  }
  static set buffTimeCount(seconds: number) {
    App.inst.dispatchEventWith(EventDef.UpdatePowerTimeCount, seconds);
  }
  static get buff(): boolean {
    return PowerSystem._buff;
  }
  static set buff(on: boolean) {
    PowerSystem._buff = on;
    if (on) PowerSystem.timeCount = 0;
    else StorageData.infinitePowerBuffTime = 0;
    App.inst.dispatchEventWith(EventDef.UpdatePowerBuff);
  }
  /** Seconds. */
  static get powerBuffTime(): number {
    return 3600 * DataConfig.inst.powerBuffTime;
  }

  static init(): void {
    PowerSystem._timeOffset = 0;
    PowerSystem.timeCount = 0;
    PowerSystem.checkInfinitePowerBuff();
  }

  static update(dt: number): void {
    PowerSystem._timeOffset += dt;
    // Sixty steps add up to a hair over a second. The leeway is for sums that come out short: they would cost one more step.
    if (PowerSystem._timeOffset < 1 - 1e-6) return;
    PowerSystem._timeOffset = 0;
    if (PowerSystem.buff) {
      const left = PowerSystem.powerBuffTime - PowerSystem.getBuffDurationTime();
      if (left <= 0) PowerSystem.buff = false;
      PowerSystem.buffTimeCount = Math.max(0, left);
    } else if (StorageData.powerCount === 0) {
      if (PowerSystem.timeCount >= DataConfig.inst.recoverPowerTime - 1) PowerSystem.recoverPower();
      else PowerSystem.timeCount++;
    }
  }

  static recoverPower(points = 0): void {
    PowerSystem.timeCount = 0;
    StorageData.powerCount += points || DataConfig.inst.recoverPowerCount;
    App.inst.dispatchEventWith(EventDef.RefreshPower);
  }
  static expandPower(): void {
    StorageData.powerCount -= DataConfig.inst.levelExpendPower;
    App.inst.dispatchEventWith(EventDef.RefreshPower);
  }

  /** Lets an entry pass for its price; without points the refill window decides. */
  static checkPowerEnough(enter: () => void): void {
    if (PowerSystem.buff) {
      enter();
      return;
    }
    const costFn = () => {
      PowerSystem.expandPower();
      enter();
    };
    if (StorageData.powerCount === 0) UIWind.show(UIDef.Urls.UI.PowerUI, { get: enter, costFn } satisfies PowerEntry);
    else costFn();
  }

  static addBuffVideoNum(): void {
    StorageData.infinitePowerVideoCount++;
  }
  static checkBuffVideoNumEnough(onEnough?: () => void, onShort?: () => void): void {
    if (StorageData.infinitePowerVideoCount < DataConfig.inst.powerBuffVideoCount) {
      onShort?.();
      return;
    }
    StorageData.infinitePowerVideoCount = 0;
    PowerSystem.buff = true;
    StorageData.infinitePowerBuffTime = Date.now();
    onEnough?.();
  }
  static checkInfinitePowerBuff(): void {
    if (StorageData.infinitePowerBuffTime)
      PowerSystem.buff = PowerSystem.getBuffDurationTime() < PowerSystem.powerBuffTime;
  }
  static getBuffDurationTime(): number {
    return Math.floor(Date.now() / 1000) - StorageData.infinitePowerBuffTime;
  }
}
