import { GAME_RESULT } from './Common_Data';
import { Game_Data } from './Game_Data';

/** The classic games. */
export enum GAME_TYPE {
  NingMeng = 'NingMeng',
  WenZi = 'WenZi',
  WuGui = 'WuGui',
  AnZanTing = 'AnZanTing',
  FangWuPinTu = 'FangWuPinTu',
  KouSuan = 'KouSuan',
  Pelimo = 'Pelimo',
}

export enum TAG {
  Player = 1,
}

/** The three ways to play the stop-the-picture game. */
export enum MODE {
  One = 1,
  Two = 2,
  Three = 3,
}

/** What the player has chosen on the panel, and the sounds that the classic games share. */
export class My_Data {
  static readonly Sound = {
    Button: 'Button',
    Success: 'Success',
    Failed: 'Failed',
    Bgm: 'Bgm',
    ZanTing: 'ZanTing',
    PaiFa: 'PaiFa',
    Yes: 'Yes',
    No: 'No',
    Out: 'Out',
    Open_Gift_Bag: 'Open_Gift_Bag',
    Finded: 'Finded',
  } as const;

  static readonly Game_Title: Readonly<Record<GAME_TYPE, string>> = {
    NingMeng: '柠檬',
    WenZi: '文字',
    WuGui: '乌龟盲袋',
    AnZanTing: '暂停',
    FangWuPinTu: '房屋拼图',
    KouSuan: '口算',
    Pelimo: '躲猫猫',
  };

  // After the tables, which it takes over.
  static readonly Instance = new My_Data();

  _Select_Game_Type?: GAME_TYPE;
  /** Slices cut in the running attempt. */
  _Cut_NiMeng_Count = 0;

  // Callers reach the tables by the instance as well.
  readonly Sound = My_Data.Sound;
  readonly Game_Title = My_Data.Game_Title;

  /** Before a new attempt. */
  clear(): void {
    this._Cut_NiMeng_Count = 0;
    Game_Data.Instance.Game_Result = GAME_RESULT.NULL;
  }
}
