/** When an order is offered. */
export enum ORDER_TYPE {
  /** At the start of a game. */
  SELECT = 0,
  /** Once, when the bags have run out. */
  BU_CHONG = 1,
}

/** What earns bags. The values name the banners and the sounds. */
export enum EVENT_WUGUI {
  /** Three alike in a line. */
  SAN_LIAN = 'SanLian',
  /** A pair. */
  PENG = 'Peng',
  /** A turtle of the lucky kind. */
  XU_YUAN = 'XuYuan',
  /** An empty table. */
  QING_TAI = 'QingTai',
}

export enum GAME_STATE {
  NULL = -1,
  /** Bags fly to the waiting area. */
  Bag_To_ShengYu = 0,
  /** The only state in which the player deals. */
  PaiFa_Start = 1,
  PaiFa_Ing = 2,
  PaiFa_End = 3,
  Open_Bag_Ing = 4,
  ShouJi_Ing = 10,
  ShouJi_End = 11,
}

export interface Order {
  readonly id: number;
  readonly name: string;
  readonly type: ORDER_TYPE;
  /** Of its card, 0 to 2. */
  readonly level: number;
  readonly gift_count: number;
  readonly is_Video: number;
}

/** What the screens of the game share. */
export class WuGui_Data {
  static readonly Sound = {
    Open_Gift_Bag: 'Open_Gift_Bag',
    PaiFa: 'PaiFa',
    SanLian: 'SanLian',
    Peng: 'Peng',
    XuYuan: 'XuYuan',
    QingTai: 'QingTai',
  } as const;

  static readonly Instance = new WuGui_Data();

  _Arr_Order_Data: readonly Order[] = [];
  _Cur_Order_Type = ORDER_TYPE.SELECT;
  /** Bags of the order chosen last. */
  _Select_Order_Gift_Count = 0;
  /** Bags that wait to be dealt, or are on their way there. */
  _ShengYu_Gift_Bag_Count = 0;
  /** Turtles collected in this game. */
  _ShouJi_WuGui_Count = 0;
  /** The lucky kind; 0 while none is chosen. */
  _Select_Lucky_Id = 0;
  readonly _Max_WuGui_Id = 10;
  readonly _Max_Bag_Id = 4;
  /** Supplements offered in this game. */
  _Bu_Chong_Count = 0;
  /** Opening animations by kind of bag, from 1 on. */
  readonly _Ani_Gift_Open_Name = ['', 'lv', 'hong', 'lan', 'zi'] as const;
  readonly _Add_SanLian_Count = 5;
  readonly _Add_DuiPeng_Count = 1;
  readonly _Add_XuYuan_Count = 1;
  readonly _Add_QingTai_Count = 5;
}
