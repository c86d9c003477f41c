/*
 * Shows the stamina points, a clock and whether stamina is unlimited, and opens PowerUI on a tap.
 * Three app events each redraw one of these parts, and construction draws them all once so that
 * nothing waits for the first event. The clock's event carries seconds left, whether for the next
 * refill or for the end of the buff.
 */
import type { power } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { DataUtil } from '../../core/services/DataUtil';
import { FGUIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { Com, type ShapeOf } from '../../gui';
import { type PowerEntry, PowerSystem } from './PowerSystem';

/** The player's stamina; a tap offers more. */
@FGUIClass(UIDef.Urls.Com.PowerCom)
export class PowerCom extends Com<ShapeOf<typeof power>> {
  override onConstruct(): void {
    this.ui.btn.onClick(() => this.onClickBtn());
    App.inst.on(EventDef.RefreshPower, this.onRefreshPower, this);
    App.inst.on(EventDef.UpdatePowerTimeCount, this.onUpdatePowerTimeCount, this);
    App.inst.on(EventDef.UpdatePowerBuff, this.onUpdatePowerBuff, this);
    this.onRefreshPower();
    this.updateTimeText(0);
    this.onUpdatePowerBuff();
  }

  onRefreshPower(): void {
    this.ui.powerCount.text = String(StorageData.powerCount);
  }
  onUpdatePowerTimeCount({ data }: Event<number>): void {
    this.updateTimeText(data);
  }
  /** A count that is full or has just begun needs no clock. */
  updateTimeText(seconds: number): void {
    // PowerSystem sends the whole recoverPowerTime when its count is reset. If that were 300, then
    // 300 and 0 would hide the clock and 299 would show it.
    const counts = seconds !== 0 && seconds !== DataConfig.inst.recoverPowerTime;
    this.pages.c1 = counts ? 1 : 0;
    if (counts) this.ui.recoverTime.text = DataUtil.convertTime(seconds);
  }
  onUpdatePowerBuff(): void {
    this.pages.c2 = PowerSystem.buff ? 1 : 0;
  }
  onClickBtn(): void {
    // No level waits here, yet an entry of empty functions is passed: without data, cancelling in
    // PowerUI would close it at once instead of moving on to the unlimited offer.
    UIWind.show(UIDef.Urls.UI.PowerUI, { get: () => {}, costFn: () => {} } satisfies PowerEntry);
  }
}
