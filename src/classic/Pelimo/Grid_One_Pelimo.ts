import { drawing, rect } from '../../art/drawing/shapes';
import { component, type Node, node, type Point, prefab, sprite } from '../../engine';
import { Scene_Base } from '../../store/base/Scene_Base';
import { GRID_TYPE } from './GRID_TYPE';

const size = 38;
const grey = '#AEB8C8';

/** A cell of the map, with what the search for ways notes on it. */
export class Grid_One_Pelimo extends Scene_Base {
  override _sceneName = 'Grid_One_Pelimo';
  /** Column and row, from 1. */
  _Pos_Index: Point = { x: 0, y: 0 };
  /** What it is while nobody searches. */
  _Default_Grid_Type = GRID_TYPE.Normal;
  _Grid_Type = GRID_TYPE.Normal;
  /** Cost from the start, 10 for a straight step; the guess for the rest, in cells; their sum. */
  _G = 0;
  _H = 0;
  _F = 0;
  _Pre_One?: Grid_One_Pelimo;
  private bg?: Node;
  readonly _Width = size;
  readonly _Height = size;

  init_Data(): void {
    this._Default_Grid_Type = GRID_TYPE.Normal;
    this._Grid_Type = GRID_TYPE.Normal;
    this._F = this._G = this._H = 0;
    this._Pre_One = undefined;
    this.set_Bg_Color();
  }
  set_Bg_Color(color = grey): void {
    this.bg ??= this.node.child('bg')!;
    this.bg.color = color;
  }
  reset_Cur_Grid_Type(): void {
    this._Grid_Type = this._Default_Grid_Type;
  }
}

const tile = () => drawing('hide-and-seek cell', [0, 0, size, size], () => rect(0, 0, size, size, 8, '#FFFFFF'), 0);

export const gridPrefab = prefab('Grid_One_Pelimo', () =>
  node('Grid_One_Pelimo', { size: [size, size] }, [
    component(Grid_One_Pelimo),
    node('bg', { size: [size, size] }, [sprite(tile())]),
  ]),
);
