/*
 * Lets the player switch music and sounds separately. The two switches are kept in Audio_Mgr, not
 * in the window, so a click changes them there and `refresh` then draws both toggles from what it
 * reads back. That way the window shows the true state whenever it opens.
 */
import { ink, tone, white } from '../../art/drawing/palette';
import { toggle, windowFrame } from '../../art/panels/panels';
import { component, label, type Node, node, pictureNode, prefab, Sprite, sprite, type TouchEvent } from '../../engine';
import { Scene_Base } from '../base/Scene_Base';
import { signKey } from '../components/keys';
import { veil } from '../components/screen';
import { SWITCH } from '../data/Common_Data';
import { My_Data } from '../data/My_Data';
import { Audio_Mgr } from '../mgr/Audio_Mgr';

/** Turns the music and the sounds of the classic games on and off. */
export class UI_Set extends Scene_Base {
  override _sceneName = 'UI_Set';
  override _Arr_Btn_Name = ['btn_Close', 'btn_Music', 'btn_Sound'];

  override start(): void {
    this.node.zIndex = 9999;
    this.init_Btn();
    this.refresh();
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    const audio = Audio_Mgr.Instance;
    const other = (now: SWITCH) => (now === SWITCH.ON ? SWITCH.OFF : SWITCH.ON);
    if (name === 'btn_Music') {
      // The switch changes first, and its new value decides whether the music resumes or pauses.
      audio._BGM_Switch = other(audio._BGM_Switch);
      if (audio._BGM_Switch === SWITCH.ON) audio.Resume_Music();
      else audio.Pause_Music();
    }
    if (name === 'btn_Sound') audio._Sound_Switch = other(audio._Sound_Switch);
    // Comes after the switches, so the click sound is asked for under the new setting.
    audio.Play_Effect(My_Data.Sound.Button);
    // A closed window is not drawn again.
    if (name === 'btn_Close') this.close();
    else this.refresh();
  }

  private refresh(): void {
    const { _BGM_Switch, _Sound_Switch } = Audio_Mgr.Instance;
    const show = (node: Node, state: SWITCH) => {
      node.get(Sprite)!.picture = toggle(state === SWITCH.ON);
    };
    show(this._view.btn_Music, _BGM_Switch);
    show(this._view.btn_Sound, _Sound_Switch);
  }
}

const [width, height] = [560, 460];

/**
 * The toggle is drawn as on just to have a picture; `refresh` in `start` puts the real state in.
 * The name must match the entry in `_Arr_Btn_Name` and the one that `refresh` looks up.
 */
const row = (name: string, title: string, y: number) => [
  node('', { x: -110, y }, [label(title, 44, { color: ink })]),
  node(name, { x: 130, y, size: [132, 72] }, [sprite(toggle(true))]),
];

export const setPrefab = prefab('UI_Set', () =>
  node('UI_Set', {}, [
    component(UI_Set),
    veil(),
    pictureNode('bg', windowFrame(width, height)),
    node('title', { y: height / 2 - 62 }, [label('设置', 60, { color: white, cut: tone.sky.deep })]),
    row('btn_Music', '音乐', 20),
    row('btn_Sound', '音效', -100),
    signKey('btn_Close', 'close', { tone: 'berry' }, { x: width / 2 - 30, y: height / 2 - 20 }),
  ]),
);
