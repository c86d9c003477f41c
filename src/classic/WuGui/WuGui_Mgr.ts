import { assign } from '../../engine';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { Game_Data } from '../../store/data/Game_Data';
import { ORDER_TYPE, type Order, WuGui_Data } from './WuGui_Data';

export class WuGui_Mgr {
  static readonly Instance = new WuGui_Mgr();

  get_Order_Data(id?: number): Order | null {
    return WuGui_Data.Instance._Arr_Order_Data.find((order) => order.id === id) ?? null;
  }

  /** Before a new game. The bags of the last order stay noted until the next one is chosen. */
  clear(): void {
    Game_Data.Instance.Game_Result = GAME_RESULT.NULL;
    assign(WuGui_Data.Instance, {
      _Cur_Order_Type: ORDER_TYPE.SELECT,
      _Select_Lucky_Id: 0,
      _ShengYu_Gift_Bag_Count: 0,
      _ShouJi_WuGui_Count: 0,
      _Bu_Chong_Count: 0,
    });
  }
}
