import { SoundMgr } from '../../core/services/SoundMgr';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { stage } from '../../engine';
import { BlockInput } from './BlockInput';
import { LevelRoot } from './LevelRoot';

const { UI } = UIDef.Urls;
/**
 * The windows that open over a running level. It can be lost under an offer, which is then still open below, and a
 * key of its display can be pressed while the menu is on its way.
 */
const windows = [
  UI.GameResultUI,
  UI.GameTipUI,
  UI.GameTipVideoUI,
  UI.GameTipPokerUI,
  UI.GameWashUI,
  UI.GameBoardUnlockUI,
  UI.GameReviveUI,
  UI.GamePauseUI,
  UI.CoinUI,
];

/**
 * The player is on his way elsewhere. The level may be seen a little longer, but `GamingData` no longer speaks of it:
 * it stands still, has no outcome, and its windows lead nowhere.
 */
export function leaveLevel(): void {
  LevelRoot.leave();
  SoundMgr.stopLoops();
  for (const url of windows) if (UIWind.get(url)) UIWind.hide(url);
}

/** Takes the level away, with all that it has switched on outside its node. */
export function endLevel(): void {
  leaveLevel();
  LevelRoot.inst.empty();
  // Its pieces may have started one in taking their leave.
  SoundMgr.stopLoops();
  BlockInput.hide();
  // Held by pieces on their way, who can't lower it any more.
  BlockTouchUI.hide();
  stage.groups.clear();
}
