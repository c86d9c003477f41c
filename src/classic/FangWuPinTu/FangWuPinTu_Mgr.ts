/*
 * Carries the current level id between storage and the shared FangWuPinTu_Data, and looks up
 * levels and boxes there for the game scene. The scene has to call clear_Data before it builds its
 * board, since that creates the map which get_Box_One reads, and init_Data before it asks for its
 * level.
 */
import { farthest } from '../../core/save/joins';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import type { Box_One } from './Box_One';
import { FangWuPinTu_Data, type Level } from './FangWuPinTu_Data';
import { isCornerBox, isCornerCell } from './rules';
import type { Scene_Game_FangWuPinTu } from './Scene_Game_FangWuPinTu';

const data = FangWuPinTu_Data.Instance;
const { Level_Progress } = FangWuPinTu_Data.Storage_Key;

/** Keeps the progress, and finds levels and boxes. */
export class FangWuPinTu_Mgr {
  static readonly Instance = new FangWuPinTu_Mgr();

  /** Takes the stored level; what is none counts as missing. */
  init_Data(): void {
    const stored = Game_Mgr.Instance.get_Item(Level_Progress, data._Select_Level_Id);
    if (Number.isInteger(stored) && stored >= 1 && stored <= data._Max_Level) data._Select_Level_Id = stored;
    console.log('房屋拼图进度：', data._Select_Level_Id);
  }
  /** After a win: the next level, and after the last the first. */
  update_Data(): void {
    // With 20 levels, 19 gives 20, and 20 gives 20 % 20 + 1 = 1, so the id stays within 1 to
    // _Max_Level.
    data._Select_Level_Id = (data._Select_Level_Id % data._Max_Level) + 1;
    Game_Mgr.Instance.set_Item(Level_Progress, data._Select_Level_Id, farthest);
  }
  clear_Data(): void {
    data._Map_All_Box_One = new Map();
  }

  get_Level_Data(id?: number): Level | null {
    return (id && data._Arr_All_Level_Data.find((level) => level.id === id)) || null;
  }
  get_Box_One(row: number, column: number): Box_One | undefined {
    return data._Map_All_Box_One?.get(`${row}_${column}`);
  }
  Check_Box_One_Is_Jiao({ _Box_Type }: Box_One): boolean {
    return isCornerBox(_Box_Type);
  }
  Check_Select_One_Is_Jiao(cell: number): boolean {
    return isCornerCell(cell);
  }

  add_Game_Time(): void {
    const game = Scene_Mgr.Instance.Scene_Handler<Scene_Game_FangWuPinTu>(Scene_Data.SCENE._Game_FangWuPinTu);
    // Restarts the clock from what is left plus the bonus: with 12 seconds left it goes on from
    // 72. Without a game scene nothing happens.
    game?.start_Count_Down(game._Count_Down._Time_S + data._Add_Time);
  }
}
