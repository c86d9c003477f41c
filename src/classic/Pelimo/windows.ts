/*
 * Builds the windows for success, failure and pause, and turns their keys into what happens next.
 * The names in `_Arr_Btn_Name` and in `resultKeys` are the same strings that `on_Btn_Click`
 * compares, so a renamed key must change in all of these places. The prefabs are functions: hero,
 * reason and texts are read when a window is built. They take them from `Pelimo_Data` and
 * `Pelimo_Mgr`, which must be up to date by then.
 */
import { inkSoft } from '../../art/drawing/palette';
import { component, label, node, prefab, type TouchEvent } from '../../engine';
import { AD_TYPE } from '../../store/Ad/Ad_Data_Base';
import { Ad_Mgr } from '../../store/Ad/Ad_Mgr';
import { Scene_Base } from '../../store/base/Scene_Base';
import { resultFrame } from '../../store/components/resultFrame';
import { resultKeys, resultPlaque } from '../../store/components/resultParts';
import { Audio_Mgr } from '../../store/mgr/Audio_Mgr';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { pauseFace } from '../../store/ui/UI_Pause';
import { Pelimo_Data } from './Pelimo_Data';
import { Pelimo_Mgr } from './Pelimo_Mgr';
import { figures } from './roles';

const { Bundle_Name, SCENE, Sound } = Pelimo_Data;

/** A window over the game: it closes with every key, and most lead somewhere. */
class Window_Pelimo extends Scene_Base {
  override onLoad(): void {
    super.onLoad();
    Ad_Mgr.Instance.Show_My_Ad(false, AD_TYPE.Native_Custom_Result, 0);
  }

  /**
   * The window goes first, then the name decides. 'btn_Continue', 'bg' and 'mask' match nothing
   * below, so they do no more than close the window. Playing again has two spellings, one from the
   * results and one from the pause.
   */
  override on_Btn_Click({ currentTarget: { name } }: TouchEvent): void {
    Audio_Mgr.Instance.Play_Effect(Sound.Button, Bundle_Name);
    console.log(name);
    this.dispose();
    if (name === 'btn_Main') Pelimo_Mgr._Game_Handler.dispose();
    if (name === 'btn_Next') {
      const data = Pelimo_Data.Instance;
      // Levels count from 1 and wrap round: of 5 levels, 4 leads to 5, and 5 gives 5 % 5 + 1 = 1.
      // This must be set before the game scene is shown below.
      data._Select_Level_Index = (data._Select_Level_Index % data._Max_Level) + 1;
    }
    if (['btn_Next', 'btn_Play_Again', 'btn_PlayAgain'].includes(name))
      Scene_Mgr.Instance.Show_Scene(SCENE._Game, Bundle_Name);
  }
}

class Result_Pelimo extends Window_Pelimo {
  /**
   * Typed as a plain string so that a subclass can put another sound here; `start` reads it only
   * after the fields are set.
   */
  protected readonly sound: string = Sound.Success;

  override start(): void {
    Audio_Mgr.Instance.Play_Effect(this.sound, Bundle_Name);
    this.node.zIndex = 999;
    this.init_Btn();
    Game_Mgr.Instance.pause();
  }
}

export class UI_Success_Pelimo extends Result_Pelimo {
  override _sceneName = 'UI_Success_Pelimo';
  override _Arr_Btn_Name = ['btn_Next', 'btn_Main', 'btn_Play_Again'];
}

export class UI_Failed_Pelimo extends Result_Pelimo {
  override _sceneName = 'UI_Failed_Pelimo';
  override _Arr_Btn_Name = ['btn_Main', 'btn_Play_Again'];
  protected override readonly sound = Sound.Failed;
}

export class UI_Pause_Pelimo extends Window_Pelimo {
  override _sceneName = 'UI_Pause_Pelimo';
  override _Arr_Btn_Name = ['btn_Main', 'btn_Continue', 'btn_PlayAgain', 'bg', 'mask'];

  override onLoad(): void {
    super.onLoad();
    this.init_Btn();
  }
  /**
   * Pausing is handed over as a callback, so `Node_To_Height` decides when it happens; the results
   * pause directly in `start`.
   */
  override start(): void {
    this.node.zIndex = 666;
    const { bg, Layer_Buttons } = this._view;
    UI_Mgr.Instance.Node_To_Height(bg, Layer_Buttons, () => Game_Mgr.Instance.pause());
  }
}

const words = (text: string) => resultPlaque([node('', {}, [label(text, 34, { color: inkSoft })])], 100);

/** Only those who sit in their spots when the search begins are looked for. */
export const hint = '最后一秒再躲，就抓不到你！';

/** What cost the player the game. */
function reason(): string {
  // At zero or below the time ran out; with time left the player was caught, and the hint is shown
  // instead. It reads the countdown of the game scene, so that scene must still be there when the
  // window is built.
  return Pelimo_Mgr._Game_Handler._Count_Down._Time_S <= 0 ? '时间到了，下次记得点“加时”！' : hint;
}

/**
 * A function, not a constant: the role may change between two games.
 */
const hero = () => figures[Pelimo_Data.Instance._Cur_My_Role_Id];

export const windowPrefabs = [
  prefab('UI_Success_Pelimo', () =>
    node('UI_Success_Pelimo', {}, [
      component(UI_Success_Pelimo),
      resultFrame('躲藏成功', true, { cast: [{ figure: hero(), scale: 2.4 }] }),
      words('谁都没找到你，真会躲！'),
      resultKeys(['btn_Next', '下一关'], ['btn_Play_Again', '再玩一次'], ['btn_Main', '返回主页']),
    ]),
  ),
  prefab('UI_Failed_Pelimo', () =>
    node('UI_Failed_Pelimo', {}, [
      component(UI_Failed_Pelimo),
      resultFrame('躲藏失败', false, { cast: [{ figure: hero(), scale: 2.4 }] }),
      words(reason()),
      resultKeys(['btn_Play_Again', '再玩一次'], ['btn_Main', '返回主页']),
    ]),
  ),
  prefab('UI_Pause_Pelimo', () => node('UI_Pause_Pelimo', {}, [component(UI_Pause_Pelimo), pauseFace()])),
];
