import type { Box_One } from './Box_One';
import { plans } from './plans';

/** How a box looks. */
export enum BOX_STATE {
  NORMAL = 1,
  BLUE = 2,
  GREEN = 3,
  RED = 4,
  FULL = 5,
}

/** What a box of the board is. */
export enum BOX_TYPE {
  NULL = 0,
  NORMAL = 1,
  TOP = 2,
  LEFT = 3,
  LEFT_TOP = 4,
  LEFT_BOTTOM = 5,
  RIGHT = 6,
  RIGHT_TOP = 7,
  RIGHT_BOTTOM = 8,
  BOTTOM = 9,
  WALL = 10,
  JIAO_DOWN = 11,
  JIAO_UP = 12,
}

/** What a piece puts into a box: a whole cell, or half of one. */
export enum BOX_DOWN_TYPE {
  NULL = 0,
  NORMAL = 1,
  JIAO = 11,
  JIAO_LI = 13,
}

/** The outer sides of a piece that begin in the middle of a box. */
export enum SELECT_ONE_JIAO {
  NULL = 0,
  LEFT = 1,
  TOP = 2,
  LEFT_TOP = 3,
}

/** Rows of numbers, top row first. */
export type Grid = readonly (readonly number[])[];

export interface Level {
  readonly id: number;
  readonly row_count: number;
  readonly column_count: number;
  /** The `BOX_TYPE` of each box. */
  readonly box_list: Grid;
  readonly select_count: number;
  /**
   * For each piece, what it puts into the boxes from that under its upper left cell on, and the row and column of that
   * box in the finished house, both from 0 on.
   */
  readonly select_Rect: readonly { readonly rect: Grid; readonly at?: readonly [row: number, column: number] }[];
}

/** What the screens of the house jigsaw share. */
export class FangWuPinTu_Data {
  static readonly Instance = new FangWuPinTu_Data();
  static readonly Storage_Key = { Level_Progress: 'FangWuPinTu_Level_Id' } as const;

  _Arr_All_Level_Data: readonly Level[] = [];
  _Max_Level: number = plans.length;
  /** The level to play next. */
  _Select_Level_Id = 1;
  /** Seconds. */
  _Game_Time = 200;
  _Add_Time = 60;
  _Box_One_Width = 60;
  _Box_One_Height = 60;
  /** The boxes of the open board by "<row>_<column>", both from 1 on. */
  _Map_All_Box_One?: Map<string, Box_One>;
}
