/*
 * Plays a motion given by the caller on a figure of its own, then removes itself and reports back.
 */
import { component, Figure, type FigureData, node, prefab } from '../../engine';
import { Scene_Base } from '../base/Scene_Base';

/** Plays one motion over a scene and goes. */
export class UI_Animation extends Scene_Base {
  override _sceneName = 'UI_Animation';

  init_Data(data: FigureData, motion: string, times = 1, onDone?: () => void): void {
    const figure = this._view.Ani.get(Figure)!;
    figure.data = data;
    // The node is destroyed before `onDone` runs, so the callback must not count on this window.
    figure.play(motion, times).onEnd = () => {
      this.node.destroy();
      onDone?.();
    };
  }
}

export const animationPrefab = prefab('UI_Animation', () =>
  node('UI_Animation', {}, [component(UI_Animation), node('Ani', {}, [component(Figure)])]),
);
