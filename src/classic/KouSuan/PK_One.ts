/*
 * Shows a question type as a row whose sign and colour follow from the first entry of its `math`.
 * Its key leaves the type and a random opponent in KouSuan_Data and then opens the duel's scene.
 */
import { ink, type ToneName, tone, white } from '../../art/drawing/palette';
import { listRow } from '../../art/panels/panels';
import { component, Label, label, node, pictureNode, prefab, Sprite, type TouchEvent } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { titledKey } from '../../store/components/keys';
import { Res_Data } from '../../store/data/Res_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { Math_Util } from '../../store/utils/Math_Util';
import { signBlock } from './art';
import { KouSuan_Data, type QuestionType } from './KouSuan_Data';

/**
 * Keyed by the first sign of a type. A type that starts with another sign needs an entry here, or
 * `init_Data` fails when it looks up the tone.
 */
const colours: Readonly<Record<string, ToneName>> = {
  '+': 'leaf',
  x: 'orange',
  '÷': 'sky',
  '>': 'grape',
  '...': 'pink',
};
/**
 * Signs that are shown differently; the others stand for themselves. A type with "..." thus gets a
 * pink block with "÷" on it.
 */
const signs: Readonly<Record<string, string>> = { '+': '+-', '...': '÷' };

/** A question type with the key that starts a duel. */
export class PK_One extends Scene_Base {
  override _sceneName = 'PK_One';
  override _Arr_Btn_Name = ['btn_PK'];
  _Data?: QuestionType;

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }

  /**
   * Without a type the row stays as it was, and `_Data` remains unset.
   */
  init_Data(type?: QuestionType | null): void {
    if (!type) return;
    this._Data = type;
    this.set_Label(this._view.lbl_Name, type.name);
    const [symbol] = type.math;
    const colour = colours[symbol];
    this._view.sign.get(Sprite)!.picture = signBlock(colour);
    this.set_Label(this._view.lbl_Sign, signs[symbol] ?? symbol);
    this._view.lbl_Sign.get(Label)!.cut = tone[colour].deep;
  }

  override on_Btn_Click(_event: TouchEvent): void {
    const data = KouSuan_Data.Instance;
    data._Other_Player_Data.id = Math_Util.Create_Random(1, 5);
    // Set before the scene is shown, so that the choice is in place when the duel opens.
    data._Cur_Question_Data = this._Data;
    Scene_Mgr.Instance.Show_Scene(Scene_Data.SCENE._Game_KouSuan, Res_Data.BUNDLE_NAME.KouSuan);
  }
}

const [width, height] = [702, 132];

export const duelPrefab = prefab('PK_One', () =>
  node('PK_One', { size: [width, height] }, [
    component(PK_One),
    pictureNode('', listRow(width, height)),
    pictureNode('sign', signBlock('leaf'), { x: -283 }, [
      node('lbl_Sign', { y: 4 }, [label('', 56, { color: white })]),
    ]),
    node('lbl_Name', { x: -212, anchor: [0, 0.5] }, [label('', 40, { color: ink })]),
    titledKey('btn_PK', '对战', { w: 178, h: 96, tone: 'sun', size: 46 }, { x: 242, y: 2 }),
  ]),
);
