import { SceneClass } from './DecorateFunction';
import { LoadScene } from './LoadScene';
import { Scene } from './Scene';
import { UIDef } from './UIDef';
import { UIWind } from './UIWind';

/** The first scene: hands over to the loading one. */
@SceneClass()
export class EntranceScene extends Scene {
  onEnter(): void {
    console.info('EntranceScene ====================================== ');
    UIWind.show(UIDef.Urls.UI.LoaingUI, null, () => Scene.gotoScene(LoadScene));
  }
}
