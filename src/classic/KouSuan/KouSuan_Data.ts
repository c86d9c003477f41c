import { Event_Data } from '../../store/data/Event_Data';
import { Event_Mgr } from '../../store/mgr/Event_Mgr';

/** Kinds of questions. Question types list them by number. */
export enum MATH_TYPE {
  JIA_JIAN = 1,
  DA_XIAO = 2,
  CHENG = 8,
  CHU = 9,
  DAXIAO_QIAN_BAI = 11,
  CHU_YUSHU = 12,
  JIA_JIAN_23 = 13,
  CHENG_1X23 = 14,
  HUNHEYUNSUAN = 15,
  CHU_32_1 = 16,
  DAXIAO_FENSHU_XIAOSHU = 17,
  DAXIAO_DAWEISHU = 18,
  CHEN_DUOWEI_10xN = 19,
  CHU_DUOWEI_N_10 = 20,
  JIAJIAN_XIAOSHU = 22,
  CHENG_XIAOSHU = 24,
  CHU_XIAOSHU = 25,
  DAO_SHU = 28,
  BAIFENSHU_XIAOSHU = 30,
  BAIFENSHU_X = 31,
}

/** What a duel can ask for. */
export interface QuestionType {
  readonly id: number;
  readonly name: string;
  readonly math_type: readonly MATH_TYPE[];
  /** The upper bound of several kinds. */
  readonly max_num: number;
  readonly math: readonly string[];
}

export interface Grade {
  readonly id: number;
  readonly name: string;
  /** `ai_speed`: the opponent's seconds for one question, from and to. */
  readonly question_Type: readonly { readonly id: number; readonly ai_speed: readonly [number, number] }[];
}

/** −1 stands for a number that the kind doesn't have. */
export interface Question {
  readonly id: number;
  readonly num_1: number;
  readonly num_2: number;
  readonly num_3: number;
  readonly math: string;
  readonly answer: number | string;
}

/** What is kept of the player. */
export interface PlayerRecord {
  Coin: number;
  Win_Count: number;
  PK_Count: number;
  Cur_Grade_Data: Grade | null;
}

const names = { Bgm: 'Bgm', Button: 'Button', Yes: 'Yes', No: 'No', Success: 'Success', Failed: 'Failed' } as const;

/** What the screens of the arithmetic game share. */
export class KouSuan_Data {
  static readonly Instance = new KouSuan_Data();
  static readonly Storage_Key = { KouSuanData: 'KouSuanData' } as const;
  static readonly Sound = names;

  readonly _Arr_Key = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '0', '<', '>', '=', '.', '/'];
  _Arr_Grade_Data: readonly Grade[] = [];
  _Arr_Question_Data: readonly QuestionType[] = [];
  _Cur_Grade_Data?: Grade;
  _Cur_Question_Data?: QuestionType;
  /** The opponent's portrait, 1 to 4. */
  _Other_Player_Data = { id: 3 };
  _Max_Game_Question_Count = 10;
  /** Whole seconds for the duel that was just won. */
  _My_Answer_Time = 0;
  My_Game_Data: PlayerRecord = { Coin: 0, Win_Count: 0, PK_Count: 0, Cur_Grade_Data: null };

  get Coin(): number {
    return this.My_Game_Data.Coin;
  }
  set Coin(value: number) {
    if (value === this.My_Game_Data.Coin) return;
    this.My_Game_Data.Coin = value;
    Event_Mgr.emit(Event_Data.TYPE.Coin);
  }
}
