/*
 * Shows the pause window of a classic game and carries out the player's choice. The selected game
 * type leads to a scene descriptor, which the click handler uses to dispose of that scene or open
 * it again. The look is built apart from the behaviour, so `pauseFace` can be used with another
 * caption on its last key.
 */
import { tone, white } from '../../art/drawing/palette';
import { windowFrame } from '../../art/panels/panels';
import { AnZanTing_Data } from '../../classic/AnZanTing/AnZanTing_Data';
import { component, label, node, type Pieces, pictureNode, prefab, type TouchEvent } from '../../engine';
import { AD_TYPE } from '../Ad/Ad_Data_Base';
import { Ad_Mgr } from '../Ad/Ad_Mgr';
import { Scene_Base } from '../base/Scene_Base';
import { titledKey } from '../components/keys';
import { veil } from '../components/screen';
import { GAME_TYPE, My_Data } from '../data/My_Data';
import { type Descriptor, Scene_Data } from '../data/Scene_Data';
import { Audio_Mgr } from '../mgr/Audio_Mgr';
import { Game_Mgr } from '../mgr/Game_Mgr';
import { Scene_Mgr } from '../mgr/Scene_Mgr';
import { UI_Mgr } from '../mgr/UI_Mgr';

/** The scene that three of the classic games are played in. */
function gameScene(): Descriptor | undefined {
  // Without a descriptor, the main and restart keys just close the window. The key for AnZanTing
  // is put together from the current mode, and the cast hides a mode that has no entry: that one
  // also ends as undefined.
  switch (My_Data.Instance._Select_Game_Type) {
    case GAME_TYPE.AnZanTing:
      return Scene_Data.GAME[`_AnZanTing_${AnZanTing_Data.Instance._Cur_Mode}` as keyof typeof Scene_Data.GAME];
    case GAME_TYPE.WuGui:
      return Scene_Data.SCENE._Game_WuGui;
    case GAME_TYPE.FangWuPinTu:
      return Scene_Data.SCENE._Game_FangWuPinTu;
    default:
      return undefined;
  }
}

/** The pause window of classic games, a child of the game's scene. */
export class UI_Pause extends Scene_Base {
  override _sceneName = 'UI_Pause';
  override _Arr_Btn_Name = ['btn_Main', 'btn_Continue', 'btn_PlayAgain', 'bg', 'mask'];

  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_My_Ad(false, AD_TYPE.Native_Custom_Result, 0);
  }
  override start(): void {
    this.node.zIndex = 9999;
    this.init_Btn();
    this.show();
  }
  show(): void {
    const { bg, Layer_Buttons } = this._view;
    // The pause is a callback of the entrance, so the game isn't halted at the moment the window
    // is added.
    UI_Mgr.Instance.Node_To_Height(bg, Layer_Buttons, () => Game_Mgr.Instance.pause());
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    const scene = gameScene();
    // Leaving disposes of the scene before the window closes, while a restart closes the window
    // first and then shows the scene, which replaces the old node by a new one. Any other name,
    // such as the frame or the veil, merely closes the window.
    if (name === 'btn_Main' && scene) Scene_Mgr.Instance.Scene_Handler(scene)?.dispose();
    this.close();
    if (name === 'btn_PlayAgain' && scene) Scene_Mgr.Instance.Show_Scene(scene);
  }
}

/**
 * The keys fit into this height: from the middle they span 30 to 154, -104 to 4 and -234 to -126,
 * within the frame's 310 either way.
 */
const [width, height] = [560, 620];

/** How pause windows look; `way` says where their last key leads. */
export const pauseFace = (way = '返回主页'): Pieces => [
  veil(),
  pictureNode('bg', windowFrame(width, height), {}, [
    node('title', { y: height / 2 - 62 }, [label('暂停', 60, { color: white, cut: tone.sky.deep })]),
  ]),
  node('Layer_Buttons', {}, [
    titledKey('btn_Continue', '继续游戏', { w: 420, h: 124, tone: 'sun' }, { y: 92 }),
    titledKey('btn_PlayAgain', '重新开始', { w: 420, h: 108, tone: 'sky' }, { y: -50 }),
    titledKey('btn_Main', way, { w: 420, h: 108, tone: 'paper' }, { y: -180 }),
  ]),
];

/** Only one of the three games is begun from a list of levels. */
const wayOut = () => (My_Data.Instance._Select_Game_Type === GAME_TYPE.AnZanTing ? '返回选关' : undefined);

/**
 * The caption is chosen when the builder runs, as the game type isn't known before; undefined
 * falls back to the default of `pauseFace`.
 */
export const pausePrefab = prefab('UI_Pause', () => node('UI_Pause', {}, [component(UI_Pause), pauseFace(wayOut())]));
