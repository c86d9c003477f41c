import { GamingData } from '../../core/app/GamingData';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { ReportSystem } from '../../platform/ReportSystem';

const { UI } = UIDef.Urls;

/** No second tap comes through until the window is there. One that shows already tells nobody when it is. */
function open(url: string): void {
  if (!UIWind.get(url) || UIWind.get(url)?.isShowing) {
    UIWind.show(url);
    return;
  }
  BlockTouchUI.showUI();
  UIWind.show(url, null, () => BlockTouchUI.hide());
}

/** The ways from the menus into windows of the collection. */
export const doors = {
  open,
  gameList: () => open(UI.MainGameListUI),
  mainLevels: () => open(UI.MainLevelSelectUI),
  hardGames(): void {
    ReportSystem.reportMainBtn('btnHardAdd');
    GamingData.curGameHardInType = 'btnHardAdd';
    open(UI.GameHardAddUI);
  },
  dailyChallenge(): void {
    ReportSystem.reportMainBtn('btnDailyChallenge');
    open(UI.DailyChallengeMtUI);
  },
  skins: () => open(UI.SkinUI),
  settings: () => UIWind.show(UI.SettingUI),
};
