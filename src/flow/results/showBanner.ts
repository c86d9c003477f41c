import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import type { GameResultData } from './GameResultUI';

/** The banner of a result, and what follows when it has gone. It takes all touches, so a game's blocker is lowered. */
export function showBanner(win: boolean, showAniDelay: number, callback: () => void, isStage = false): void {
  UIWind.show(UIDef.Urls.UI.GameResultUI, { win, isStage, callback, showAniDelay } satisfies GameResultData);
  BlockTouchUI.hide();
}
