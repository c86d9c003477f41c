/*
 * Builds the policy window and handles its keys. The prefab lays out four keys, with the two for
 * agreeing and the single one for reading on in the same row; `init_Btn` then shows only the pair
 * that fits the purpose. A tap reaches `on_Btn_Click`, which closes the window unless the player
 * refused, and passes the answer to `onAnswer` if one is set.
 */
import { ink, tone, white } from '../../art/drawing/palette';
import { windowFrame } from '../../art/panels/panels';
import { component, label, node, pictureNode, prefab, ScrollView } from '../../engine';
import { Scene_Base } from '../base/Scene_Base';
import { signKey, titledKey } from './keys';
import { policy } from './policy';
import { veil } from './screen';

const keys = ['btn_Yes', 'btn_No', 'btn_Continue', 'btn_Close'] as const;

/** The privacy policy, to read or to agree to. */
export class PrivacyPolicy extends Scene_Base {
  override _sceneName = 'PrivacyPolicy';
  override _Arr_Btn_Name = keys;
  /** Hears the answer when the player had to choose. */
  onAnswer?: (agreed: boolean) => void;

  /** `reading` true: only to read; false: to agree or refuse. */
  override init_Btn(reading = true): void {
    super.init_Btn();
    // With `reading` true, `btn_Continue` and `btn_Close` are active; with false, `btn_Yes` and
    // `btn_No` are.
    for (const name of keys) this._view[name].active = reading === (name === 'btn_Continue' || name === 'btn_Close');
  }

  override on_Btn_Click({ currentTarget: { name } }: { currentTarget: { name: string } }): void {
    const { onAnswer } = this;
    // A refusal leaves the window open, so whoever listens decides what follows. Every other key
    // counts as agreement.
    if (name !== 'btn_No') this.close();
    onAnswer?.(name !== 'btn_No');
  }
}

const [width, height] = [650, 1060];
/**
 * 1060 - 124 - 30 - 190 = 716 remain for the text, between the title and the keys.
 */
const text = { width: 540, height: height - 124 - 30 - 190 };

export const policyPrefab = prefab('PrivacyPolicy', () => {
  // Anchored at its upper edge, so longer text grows downwards from there.
  const words = node('content', { anchor: [0.5, 1] }, [
    label(policy, 29, { color: ink, strong: false, align: 'left', wrap: text.width, lineHeight: 46 }),
  ]);
  return node('PrivacyPolicy', {}, [
    component(PrivacyPolicy),
    veil(),
    pictureNode('frame', windowFrame(width, height)),
    node('lbl_Title', { y: height / 2 - 62 }, [label('隐私协议', 60, { color: white, cut: tone.sky.deep })]),
    node('scroll', { size: [text.width, text.height], y: height / 2 - 124 - 24 - text.height / 2 }, [
      component(ScrollView, { content: words }),
      words,
    ]),
    titledKey('btn_No', '拒绝', { w: 240, h: 112, tone: 'paper' }, { x: -140, y: 100 - height / 2 }),
    titledKey('btn_Yes', '同意', { w: 240, h: 112, tone: 'leaf' }, { x: 140, y: 100 - height / 2 }),
    titledKey('btn_Continue', '继续游戏', { w: 400, h: 112, tone: 'sun' }, { y: 100 - height / 2 }),
    signKey('btn_Close', 'close', { tone: 'berry' }, { x: width / 2 - 30, y: height / 2 - 20 }),
  ]);
});
