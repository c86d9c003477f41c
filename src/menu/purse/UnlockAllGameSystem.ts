/*
 * Keeps the limited time in which all games are open, earned with videos. The save holds the
 * number of videos and the start in milliseconds, while `_unLockBuff` says in memory whether the
 * time is running. `init` restores that flag from the save, `addVideo` sets it, and `update`, fed
 * with elapsed seconds, reports the time left and ends it. Other code learns of changes through
 * events.
 */
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';

/** The hours in which all games are open. */
export class UnlockAllGameSystem {
  private static _timeOffset = 0;
  private static _unLockBuff = false;

  static get unLockBuff(): boolean {
    return UnlockAllGameSystem._unLockBuff;
  }
  static set unLockBuff(on: boolean) {
    UnlockAllGameSystem._unLockBuff = on;
    App.inst.dispatchEventWith(EventDef.UpdateUnlockAllGameBuff);
  }
  static set unLockTimeCount(seconds: number) {
    App.inst.dispatchEventWith(EventDef.UpdateUnlockAllGameTimeCount, seconds);
  }
  /** Seconds. */
  static get powerBuffTime(): number {
    return 3600 * DataConfig.inst.unlockAllTimeLimitTime;
  }

  static init(): void {
    UnlockAllGameSystem._timeOffset = 0;
    UnlockAllGameSystem.checkUnlockBuff();
  }
  static update(dt: number): void {
    if (!UnlockAllGameSystem.unLockBuff) return;
    UnlockAllGameSystem._timeOffset += dt;
    // The leeway catches rounding: ten steps of 0.1 add up to 0.9999999999999999 and should still
    // count as a second.
    if (UnlockAllGameSystem._timeOffset < 1 - 1e-6) return;
    UnlockAllGameSystem._timeOffset = 0;
    // Measured from the saved start by the device's clock, so time away from the game counts too
    // and the fractions dropped above never add up.
    const left = UnlockAllGameSystem.powerBuffTime - UnlockAllGameSystem.getUnlockBuffDurationTime();
    if (left > 0) {
      UnlockAllGameSystem.unLockTimeCount = left;
      return;
    }
    UnlockAllGameSystem.unLockBuff = false;
    StorageData.unlockAllGameLastTime = 0;
  }
  static checkUnlockBuff(): void {
    // A saved start of 0 means that no unlock is running.
    UnlockAllGameSystem.unLockBuff =
      StorageData.unlockAllGameLastTime !== 0 &&
      UnlockAllGameSystem.getUnlockBuffDurationTime() < UnlockAllGameSystem.powerBuffTime;
  }
  static getUnlockBuffDurationTime(): number {
    return Math.floor((Date.now() - StorageData.unlockAllGameLastTime) / 1000);
  }

  /** Counts one video; answers whether it opened all games. */
  static addVideo(): boolean {
    StorageData.unlockAllGameVideoCount++;
    if (StorageData.unlockAllGameVideoCount < DataConfig.inst.unlockAllGameVideoCount) return false;
    StorageData.unlockAllGameVideoCount = 0;
    // Stored before the flag is set, because the setter sends its event at once and a listener may
    // ask for the time left.
    StorageData.unlockAllGameLastTime = Date.now();
    UnlockAllGameSystem.unLockBuff = true;
    return true;
  }
}
