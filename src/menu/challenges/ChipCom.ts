import type { chip } from '../../art/ui/pieces';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { QuonEventDispatcher } from '../../core/app/QuonEvent';
import { StorageData } from '../../core/save/StorageData';
import { TimeSystem } from '../../core/services/TimeSystem';
import { FGUIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { stopTweens, tween } from '../../engine';
import { Com, playClick, type ShapeOf } from '../../gui';
import { ChallengeSystem } from './ChallengeSystem';

/** One widget counts at a time. */
const timer = 'gotoNextFresh';

/** How often the make-ten challenge may still be played, or how long it costs nothing; a tap offers more. */
@FGUIClass(UIDef.Urls.Com.ChipComponent)
export class ChipCom extends Com<ShapeOf<typeof chip>> {
  /** Seconds of free play when the countdown began, and those counted since. */
  private offset = 0;
  private _temp = 0;

  override onConstruct(): void {
    this.onClick(() => {
      playClick();
      UIWind.show(UIDef.Urls.UI.AddChipUI, { state: 0 });
    });
    QuonEventDispatcher.on(EventDef.UpdateMtTime, this.refresh, this);
    this.refresh();
  }
  override onEnable(): void {
    this.refresh();
  }

  /** What was gained makes the number jump. */
  refresh(event?: Event<unknown>): void {
    const { num } = this.ui;
    if (Number(event?.data) > 0) {
      stopTweens(num);
      tween(num).to(0.3, { scale: 2 }).to(0.15, { scale: 1 }).start();
    }
    if (!StorageData.playerData) {
      num.text = '0';
      return;
    }
    const isFree = ChallengeSystem.isMtBuff();
    this.pages.infinity = isFree ? 1 : 0;
    if (isFree) {
      this.offset = ChallengeSystem.buffTime - TimeSystem.getServerTime();
      this._temp = 0;
      this.countDown();
    } else num.text = StorageData.playerData.mergeTenPlayTime;
  }

  private countDown(): void {
    // The timer stands still while the page sleeps, the clock doesn't.
    const left = Math.min(this.offset - this._temp, ChallengeSystem.buffTime - TimeSystem.getServerTime());
    this.ui.time.text = TimeSystem.convertTime(Math.max(0, left));
    if (left <= 0) {
      this.refresh();
      return;
    }
    if (TimeSystem.hasSchedule(timer)) return;
    TimeSystem.scheduleOnce(timer, 1, () => {
      this._temp++;
      this.countDown();
    });
  }
}
