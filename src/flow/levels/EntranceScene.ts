/*
 * Opens the loading window and goes on to LoadScene only from the callback given to UIWind.show,
 * so the change of scene waits for the window.
 */
import { Scene } from '../../core/app/Scene';
import { SceneClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { LoadScene } from './LoadScene';

/** The first scene: hands over to the loading one. */
@SceneClass()
export class EntranceScene extends Scene {
  override onEnter(): void {
    console.info('EntranceScene ====================================== ');
    UIWind.show(UIDef.Urls.UI.LoaingUI, null, () => Scene.gotoScene(LoadScene));
  }
}
