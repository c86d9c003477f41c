/*
 * Queues the configured first resources and the menu's UI package in `onLoad`; `onEnter` does
 * nothing but pass on to the main menu.
 */
import Config from '../../core/app/Config';
import { Scene } from '../../core/app/Scene';
import { LoadFGUIPackTask } from '../../core/loading/LoadFGUIPackTask';
import { SceneClass } from '../../core/windows/DecorateFunction';
import { LoadingUI } from '../../core/windows/LoadingUI';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { MainScene } from './MainScene';

/** Loads what the menu needs. */
@SceneClass()
export class LoadScene extends Scene {
  override onLoad(): void {
    for (const { url, type } of Config.firstNeedLoadRes) this.addRes(`resources://${url}`, type, true);
    this.addTask(new LoadFGUIPackTask(UIDef.Pack.Main));
  }
  override onEnter(): void {
    MainScene.goToMe({ uiType: UIType.MainUI });
  }
  override onExit(): void {
    // Hidden on leaving rather than on entering, so the loading window still covers the change to
    // the menu.
    LoadingUI.hide();
  }
}
