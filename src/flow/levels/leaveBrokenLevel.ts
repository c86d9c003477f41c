import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIType } from '../../core/windows/UIDef';
import { LevelSystem } from './LevelSystem';

/** A level that can't go on never leaves a frozen screen: the covering opens, and the player is back at the menu. */
export function leaveBrokenLevel(reason = '关卡出错了，换一关吧'): void {
  BlockTouchUI.hide();
  LevelSystem.gotoMainScene(UIType.MainUI);
  App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  CommonTipSystem.showCommonTip(reason);
}
