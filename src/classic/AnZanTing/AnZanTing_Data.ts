import { GAME_RESULT } from '../../store/data/Common_Data';

/** How a picture moves: along a line, or around a ring of cells. */
export enum MOVE_TYPE {
  RIGHT_LEFT = 0,
  LEFT_RIGHT = 1,
  TOP_DOWN = 2,
  DOWN_TOP = 3,
  /** Clockwise. */
  RIGHT_RING = 4,
  LEFT_RING = 5,
}

export interface Move_Info {
  move_Type: MOVE_TYPE;
  /** Units a tick along a line; seconds a jump around the ring. */
  speed: number;
}

export interface Game_Result_Info {
  Game_Result: GAME_RESULT;
  /** The share of players beaten, in per cent. */
  Per_Chao_Guo: number;
}

/** The direction changes from level to level. By level number; nobody reads the first entry. */
const moves = (first: MOVE_TYPE, second: MOVE_TYPE, speeds: readonly number[]): Move_Info[] => [
  { move_Type: 0, speed: speeds[0] },
  ...speeds.map((speed, i) => ({ move_Type: i % 2 ? second : first, speed })),
];
const slides = () =>
  moves(MOVE_TYPE.RIGHT_LEFT, MOVE_TYPE.LEFT_RIGHT, [10, 15, 20, 22, 25, 30, 33, 36, 40, 44, 48, 53, 58, 65, 70]);
const jumps = [0.2, 0.18, 0.15, 0.12, 0.1, 0.08, 0.07, 0.06, 0.05, 0.04, 0.03, 0.02, 0.02, 0.02, 0.02];

/** What the panel and the scenes of the stop-the-picture game know of each other. */
export class AnZanTing_Data {
  static readonly Instance = new AnZanTing_Data();

  /** The chosen way to play, 1 to 3. */
  _Cur_Mode = 1;
  /** The chosen level, from 1 on. */
  _Select_Level = 1;
  readonly _Max_Level = 15;
  /** The highest open level of each mode; there is no mode 0. */
  _Arr_Cur_Max_Level = [0, 1, 1, 1];
  /** Of the last attempt. */
  _Game_Result_Info: Game_Result_Info = { Game_Result: GAME_RESULT.FAILED, Per_Chao_Guo: 0 };

  readonly _Arr_Move_Type_Info_1 = slides();
  readonly _Arr_Move_Type_Info_2 = moves(MOVE_TYPE.RIGHT_RING, MOVE_TYPE.LEFT_RING, jumps);
  readonly _Arr_Move_Type_Info_3 = slides();
  /** The cell on which a level of mode 2 is won. */
  readonly _Arr_Mode2_Pos_Index = [0, 2, 5, 3, 5, 3, 7, 4, 2, 4, 2, 2, 7, 2, 2, 2];

  readonly Storage_Key = { Level_Progress: 'Level_Progress' } as const;
  readonly Sound = { ZanTing: 'AnZanTing/ZanTing' } as const;
}
