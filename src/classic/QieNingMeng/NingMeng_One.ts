import { assign, component, node, pictureNode, prefab, Sprite } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { My_Data } from '../../store/data/My_Data';
import { core, flesh, lemon, words } from './art';

/** How much of a slice's inside shows at its right edge: a share of the picture, or of a thin slice. */
const insideOf = (range: number) => Math.min(0.007, 0.35 * Math.abs(range));

/** A slice that was cut off: a strip of the whole picture. */
export class NingMeng_One extends Scene_Base {
  override _sceneName = 'NingMeng_One';

  override onLoad(): void {
    super.onLoad();
    const type = My_Data.Instance._Select_Game_Type;
    for (const name of ['NingMeng', 'WenZi']) this._view[name].active = name === type;
  }

  /** From a share of the picture's width on, so wide; even backwards. */
  sprite_Clip(from: number, range: number): void {
    const { NingMeng, WenZi } = this._view;
    const inside = insideOf(range);
    for (const whole of [NingMeng, WenZi]) {
      assign(whole.get(Sprite)!, { kind: 'filled', from, range });
      assign(whole.child('inside')!.get(Sprite)!, {
        kind: 'filled',
        from: from + range - inside,
        range: inside,
      });
    }
  }
}

export const slicePrefab = prefab('NingMeng_One', () =>
  node('NingMeng_One', {}, [
    component(NingMeng_One),
    pictureNode('NingMeng', lemon(), {}, [pictureNode('inside', flesh())]),
    pictureNode('WenZi', words(), {}, [pictureNode('inside', core())]),
  ]),
);
