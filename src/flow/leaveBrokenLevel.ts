import { App } from '../core/App';
import { BlockTouchUI } from '../core/BlockTouchUI';
import { CommonTipSystem } from '../core/CommonTipSystem';
import { UIType } from '../core/UIDef';
import { EventDef } from './EventDef';
import { LevelSystem } from './LevelSystem';

/** A level that can't go on never leaves a frozen screen: the covering opens, and the player is back at the menu. */
export function leaveBrokenLevel(reason = '关卡出错了，换一关吧'): void {
  BlockTouchUI.hide();
  LevelSystem.gotoMainScene(UIType.MainUI);
  App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  CommonTipSystem.showCommonTip(reason);
}
