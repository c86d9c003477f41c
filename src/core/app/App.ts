import { modalLook, root } from '../../gui';
import Config from './Config';
import { EventDispatcher } from './EventDispatcher';
import { Scene, type SceneClassOf } from './Scene';

/** The application: the bus that carries the events of all games, and the start of the first scene. */
export class App extends EventDispatcher {
  static readonly inst = new App();

  startScene?: SceneClassOf;

  start(): void {
    this.initUIConfig();
    if (this.startScene) Scene.gotoScene(this.startScene);
  }

  initUIConfig(): void {
    const [red, green, blue, alpha] = Config.modalLayerColor;
    modalLook.color = `rgb(${red}, ${green}, ${blue})`;
    modalLook.alpha = alpha / 255;
    root();
  }
}
