/*
 * Turns the level file into records whose places are points, and resets what the shared
 * Pelimo_Data keeps of one game. The game scene runs init_Data only while no levels are loaded,
 * but clear_Data at every setup, before it picks its level. Other classes reach the running scene,
 * and through it the map, by _Game_Handler.
 */
import type { Point } from '../../engine';
import { assign } from '../../engine';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Res_Mgr } from '../../store/mgr/Res_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import type { LevelFile } from './levelFile';
import { Pelimo_Data } from './Pelimo_Data';
import type { Scene_Game_Pelimo } from './Scene_Game_Pelimo';

const point = ([x, y]: readonly [number, number]): Point => ({ x, y });

/** Loads the levels, and starts games anew. */
export class Pelimo_Mgr {
  static readonly Instance = new Pelimo_Mgr();

  /** The live game scene. */
  static get _Game_Handler(): Scene_Game_Pelimo {
    return Scene_Mgr.Instance.Scene_Handler<Scene_Game_Pelimo>(Pelimo_Data.SCENE._Game)!;
  }

  init_Data(): void {
    const { data } = Res_Mgr.Instance.GetJson<LevelFile>('Level', Pelimo_Data.Bundle_Name);
    // The order of all_pos must stay as it is: a spot's id is its index plus 1, so spot 3 is read
    // from pos[2].
    const levels = data.map(({ all_pos, all_role_start_pos, finder_start_pos, ...level }) => ({
      ...level,
      finder_start_pos: point(finder_start_pos),
      pos: all_pos.map(point),
      role_start_pos: all_role_start_pos.map(point),
    }));
    Pelimo_Data.Instance._Arr_Level_Data = levels;
    console.log(levels);
  }

  /** Before a new game. */
  clear_Data(): void {
    assign(Pelimo_Data.Instance, { _Cur_My_Role_Id: 0, _Cur_My_Pos_Id: 0, _Is_UpDate_Find_Role: false });
    Pelimo_Data.Instance._Cur_Arr_In_Pos_Id = [];
  }

  update_Data(): void {
    Game_Mgr.Instance.set_Item(Pelimo_Data.Storage_Key.Pelimo_Data, Pelimo_Data.Instance.My_Game_Data);
  }
}
