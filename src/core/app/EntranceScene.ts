/*
 * Opens the loading window and goes to `LoadScene` from the callback given to `UIWind.show`, so
 * the change isn't started before that callback runs.
 */
import { SceneClass } from '../windows/DecorateFunction';
import { UIDef } from '../windows/UIDef';
import { UIWind } from '../windows/UIWind';
import { LoadScene } from './LoadScene';
import { Scene } from './Scene';

/** The first scene: hands over to the loading one. */
@SceneClass()
export class EntranceScene extends Scene {
  override onEnter(): void {
    console.info('EntranceScene ====================================== ');
    UIWind.show(UIDef.Urls.UI.LoaingUI, null, () => Scene.gotoScene(LoadScene));
  }
}
