/*
 * Fills the queue that `Scene.enter` runs: first the files from `Config`, kept in memory, then the
 * main GUI pack. The loading window stays until `onExit`, which `gotoScene` calls once the next
 * scene has loaded.
 */
import { LoadFGUIPackTask } from '../loading/LoadFGUIPackTask';
import { SceneClass } from '../windows/DecorateFunction';
import { LoadingUI } from '../windows/LoadingUI';
import { UIDef, UIType } from '../windows/UIDef';
import Config from './Config';
import { MainScene } from './MainScene';
import { Scene } from './Scene';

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
    LoadingUI.hide();
  }
}
