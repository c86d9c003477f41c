/*
 * Builds a keypad key that sinks when pressed and keeps its text in `_Key` as well as on its face.
 */
import { ink } from '../../art/drawing/palette';
import { key, keyBuild } from '../../art/panels/keys';
import { component, label, node, prefab } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { sinking } from '../../store/components/keys';

/** One key of the keypad. */
export class Key_One extends Scene_Base {
  override _sceneName = 'Key_One';
  _Key = '1';

  init_Data(text: string): void {
    this._Key = text;
    this.set_Label(this._view.lbl_Key, text);
  }
}

export const keySize = [130, 122] as const;

/**
 * The picture and the depth of the lip both follow from `keySize`, so a new size needs no other
 * change here.
 */
export const keyPrefab = prefab('Key_One', () =>
  sinking(
    'Key_One',
    (state) => key(...keySize, 'paper', state),
    keyBuild(keySize[1]).lip,
    {},
    [node('lbl_Key', {}, [label('1', 70, { color: ink })])],
    [component(Key_One)],
  ),
);
