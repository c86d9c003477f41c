/*
 * Shows how a cutting attempt ended and leads back to the game or out of it. A common base fills
 * in strokes and percentage, shows the pictures that belong to the chosen game and handles the
 * keys; the two scenes supply sound, pictures and key order as fields. The strokes come from
 * `My_Data`, which a new game clears when it starts, so they must be read before that.
 */
import { hearLater, type TouchEvent } from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { GAME_TYPE, My_Data } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { NingMeng_Mgr } from './NingMeng_Mgr';

/** Milliseconds in which a hand that was cutting comes to rest. */
const lastCuts = 900;

/** What both results of a cutting attempt do. */
class Result_QieNingMeng extends Scene_Base {
  override _Arr_Btn_Name: readonly string[] = ['btn_Main', 'btn_Continue'];
  protected readonly sound: string = My_Data.Sound.Success;
  /** What is seen of each game. */
  protected readonly shown: Readonly<Partial<Record<GAME_TYPE, readonly string[]>>> = {};

  override start(): void {
    Audio_Mgr.Instance.Play_Effect(this.sound);
    this.init_Btn();
    // Who taps on as the knife stops would otherwise hit a key unseen and lose the result.
    for (const name of this._Arr_Btn_Name) hearLater(this._view[name], undefined, lastCuts);
    const type = My_Data.Instance._Select_Game_Type!;
    // Every picture in this list is switched on or off; one that `shown` doesn't name for the game
    // is hidden.
    for (const name of ['ani_Guang', 'NingMeng_Bg', 'WenZi_Bg', 'NingMeng', 'WenZi'])
      this._view[name].active = Boolean(this.shown[type]?.includes(name));
    this.set_Label_Param(this._view.lbl_Cut_Count, '{0}', My_Data.Instance._Cut_NiMeng_Count);
    this.set_Label_Param(this._view.lbl_Per, '{0}%', NingMeng_Mgr.Instance.get_ChaoGuo_Per());
    this.node.zIndex = 999;
    Ad_Mgr.Instance.Show_My_Ad(true, AD_TYPE.Native_Custom_Result);
    Ad_Mgr.Instance.Show_Box();
  }

  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    const { _Game_QieNingMeng } = Scene_Data.SCENE;
    this.dispose();
    // The game scene still lies below the result, so going home closes it too. If it is already
    // gone, nothing is left to do.
    if (name === 'btn_Main') Scene_Mgr.Instance.Scene_Handler(_Game_QieNingMeng)?.dispose();
    else Scene_Mgr.Instance.Show_Scene(_Game_QieNingMeng);
  }
}

export class Scene_Success_QieNingMeng extends Result_QieNingMeng {
  override _sceneName = 'Scene_Success_QieNingMeng';
  protected override readonly shown = {
    [GAME_TYPE.NingMeng]: ['NingMeng', 'ani_Guang'],
    [GAME_TYPE.WenZi]: ['WenZi_Bg', 'WenZi'],
  };

  /**
   * Only success sounds the button; the base class closes silently.
   */
  override on_Btn_Click(event: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(My_Data.Sound.Button);
    super.on_Btn_Click(event);
  }
}

export class Scene_Failed_QieNingMeng extends Result_QieNingMeng {
  override _sceneName = 'Scene_Failed_QieNingMeng';
  override _Arr_Btn_Name = ['btn_Continue', 'btn_Main'];
  protected override readonly sound = My_Data.Sound.Failed;
  protected override readonly shown = {
    [GAME_TYPE.NingMeng]: ['NingMeng', 'NingMeng_Bg'],
    [GAME_TYPE.WenZi]: ['WenZi_Bg', 'WenZi'],
  };
}
