/*
 * Queues the resources from `Config` and the main GUI pack, then moves on to `MainScene` as soon
 * as it is entered; the loading window is left open until `onExit` hides it.
 */
import Config from './Config';
import { SceneClass } from './DecorateFunction';
import { LoadFGUIPackTask } from './LoadFGUIPackTask';
import { LoadingUI } from './LoadingUI';
import { MainScene } from './MainScene';
import { Scene } from './Scene';
import { UIDef, UIType } from './UIDef';

/** Loads what the menu needs. */
@SceneClass()
export class LoadScene extends Scene {
  onLoad(): void {
    for (const { url, type } of Config.firstNeedLoadRes) this.addRes(`resources://${url}`, type, true);
    this.addTask(new LoadFGUIPackTask(UIDef.Pack.Main));
  }
  onEnter(): void {
    MainScene.goToMe({ uiType: UIType.MainUI });
  }
  onExit(): void {
    LoadingUI.hide();
  }
}
