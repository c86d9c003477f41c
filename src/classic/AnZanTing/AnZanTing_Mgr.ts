import { each, farthest } from '../../core/save/joins';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { type Descriptor, Scene_Data } from '../../store/data/Scene_Data';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { AnZanTing_Data, type Game_Result_Info } from './AnZanTing_Data';

const { SUCCESS, FAILED } = GAME_RESULT;

/** By overlap in per cent, each up to and with its bound. */
const bands: readonly (readonly [most: number, result: GAME_RESULT, beaten: number])[] = [
  [0, FAILED, 3.3333],
  [20, FAILED, 13.3333],
  [50, FAILED, 33.3333],
  [70, SUCCESS, 66.6666],
  [90, SUCCESS, 88.8888],
  [Number.POSITIVE_INFINITY, SUCCESS, 99.9999],
];

/** Keeps the progress, and says what a stop is worth. */
export class AnZanTing_Mgr {
  static readonly Instance = new AnZanTing_Mgr();

  init_Data(): void {
    const data = AnZanTing_Data.Instance;
    const known = data._Arr_Cur_Max_Level;
    const kept: readonly unknown[] = Game_Mgr.Instance.get_Item(data.Storage_Key.Level_Progress, known);
    const isLevel = (value: unknown): value is number =>
      Number.isInteger(value) && (value as number) >= 1 && (value as number) <= data._Max_Level + 1;
    data._Arr_Cur_Max_Level = known.map((level, mode) => {
      const value = kept[mode];
      return mode && isLevel(value) ? value : level;
    });
    console.log('进度：', data._Arr_Cur_Max_Level);
  }

  /** After a win: the next level opens. */
  update_Data(): void {
    const { _Cur_Mode, _Select_Level, _Arr_Cur_Max_Level, Storage_Key } = AnZanTing_Data.Instance;
    _Arr_Cur_Max_Level[_Cur_Mode] = Math.max(_Arr_Cur_Max_Level[_Cur_Mode], _Select_Level + 1);
    Game_Mgr.Instance.set_Item(Storage_Key.Level_Progress, _Arr_Cur_Max_Level, each(farthest));
  }

  /** How a stop with this overlap in per cent counts. */
  get_Game_Result_Info(overlap: number): Game_Result_Info {
    const [, Game_Result, Per_Chao_Guo] = bands.find(([most]) => overlap <= most)!;
    return { Game_Result, Per_Chao_Guo };
  }

  /** The scene in which the chosen mode is played. */
  get game_Scene(): Descriptor {
    return Scene_Data.GAME[`_AnZanTing_${AnZanTing_Data.Instance._Cur_Mode}` as keyof typeof Scene_Data.GAME];
  }

  show_Game_Result(): void {
    const { _Success_AnZanTing, _Failed_AnZanTing } = Scene_Data.SCENE;
    const won = AnZanTing_Data.Instance._Game_Result_Info.Game_Result === SUCCESS;
    Scene_Mgr.Instance.Show_Scene(won ? _Success_AnZanTing : _Failed_AnZanTing);
  }
}
