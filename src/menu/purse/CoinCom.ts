/*
 * Shows the player's coins and opens the coin window on a tap. Construction and enabling read the
 * saved balance; a coinChange event reads it again and plays a short swell if it grew. `shown`
 * holds the figure last displayed, against which growth is measured.
 */
import type { coin } from '../../art/ui/pieces';
import { QuonEventDef, QuonEventDispatcher } from '../../core/app/QuonEvent';
import { StorageData } from '../../core/save/StorageData';
import { FGUIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { stopTweens, tween } from '../../engine';
import { Com, playClick, type ShapeOf } from '../../gui';

/** The player's coins; a tap offers more. */
@FGUIClass(UIDef.Urls.Com.CoinComponent)
export class CoinCom extends Com<ShapeOf<typeof coin>> {
  private shown = 0;

  override onConstruct(): void {
    this.onClick(() => {
      playClick();
      console.log('点击金币按钮');
      UIWind.show(UIDef.Urls.UI.CoinUI);
    });
    QuonEventDispatcher.on(QuonEventDef.coinChange, this.change, this);
    this.refresh();
  }
  override onEnable(): void {
    this.refresh();
  }

  private refresh(): void {
    this.shown = StorageData.playerData?.coin ?? 0;
    this.ui.num.text = this.shown;
  }
  private change(): void {
    const before = this.shown;
    this.refresh();
    // Going from 120 to 170 swells; spending back down to 70 just changes the number.
    if (this.shown <= before) return;
    // A swell still running from an earlier gain would pull at the same scale.
    stopTweens(this);
    tween<CoinCom>(this).to(0.1, { scale: 1.15 }).to(0.16, { scale: 1 }).start();
  }
}
