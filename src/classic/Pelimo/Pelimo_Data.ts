import type { Point } from '../../engine';
import { descriptor } from '../../store/data/Scene_Data';

/** A level of the hide-and-seek game. Cells count from 1: columns from the left, rows from the bottom. */
interface Pelimo_Level {
  id: number;
  /** The player's role included. */
  role_count: number;
  finder_start_pos: Point;
  /** Hiding spots; the first one has the id 1. */
  pos: readonly Point[];
  role_start_pos: readonly Point[];
}

/** What the panel, the map, the roles and the scene of the hide-and-seek game know of each other. */
export class Pelimo_Data {
  static readonly Instance = new Pelimo_Data();
  static readonly Bundle_Name = 'Pelimo';
  static readonly Storage_Key = { Pelimo_Data: 'Pelimo_Data' } as const;
  static readonly Sound = {
    Bgm: 'Bgm',
    Button: 'Button',
    Finded: 'Finded',
    Out: 'Out',
    Success: 'Success',
    Failed: 'Failed',
  } as const;

  static get SCENE() {
    return { _Main: undefined, _Game: descriptor('Scene_Game_Pelimo') };
  }
  static get UI() {
    return {
      _Success: descriptor('UI_Success_Pelimo'),
      _Failed: descriptor('UI_Failed_Pelimo'),
      _Pause: descriptor('UI_Pause_Pelimo'),
    };
  }
  /** The script that every map has. */
  static get MAP() {
    return { _Map_1: descriptor('Map_1_Pelimo') };
  }
  static get COMPONENTS() {
    return {
      _Grid_One: descriptor('Grid_One_Pelimo'),
      _Pos_One: descriptor('Pos_One_Pelimo'),
      _Role_One: descriptor('Role_One_Pelimo'),
    };
  }

  _Arr_Level_Data: readonly Pelimo_Level[] = [];
  readonly _Max_Level = 4;
  /** The id of each level number. */
  readonly _Arr_Level_Id = [1, 2, 3, 4];
  /** The chosen level, 1 to 4. */
  _Select_Level_Index = 1;
  _Select_Level_Id = 1;
  _Cur_Level_Data?: Pelimo_Level;

  /** 0 until the player has chosen one. */
  _Cur_My_Role_Id = 0;
  /** The spot that the player's role holds or heads for; 0: it is in the open. */
  _Cur_My_Pos_Id = 0;
  /** The spot that the round had meant for it; roles that find theirs taken go there. */
  _Cur_My_Default_Pos_Id = 0;
  /** Who is still in play. */
  _Cur_Arr_Role_Id: number[] = [];
  /** The finder has turned towards the player in this round. */
  _Is_UpDate_Find_Role = false;
  /** Spots that hold a role, in order of arrival. */
  _Cur_Arr_In_Pos_Id: number[] = [];

  /** Seconds: on the clock, for a video, to hide. */
  readonly _Game_Time = 360;
  readonly _Add_Time = 60;
  readonly _DuoCang_Time = 15;

  /** Kept by `Pelimo_Mgr.update_Data`. */
  My_Game_Data: Record<string, unknown> = {};
}
