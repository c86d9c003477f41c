import type { Node, Point } from '../../engine';
import { Node_Mgr } from '../../store/mgr/Node_Mgr';
import type { Grid_One_Pelimo } from './Grid_One_Pelimo';
import { Pelimo_Mgr } from './Pelimo_Mgr';

const nowhere: Point = { x: 0, y: 0 };

/** Turns cells of the live map into places, and back. */
export class Grid_Mgr_Pelimo {
  static readonly Instance = new Grid_Mgr_Pelimo();

  /** From one cell to the next. */
  readonly _Width = 40;
  readonly _Height = 40;

  get_Grid_One(cell = nowhere): Grid_One_Pelimo | undefined {
    return Pelimo_Mgr._Game_Handler._Map_Handler.get_Grid_One(cell);
  }

  /** The middle of a cell in the world. */
  get_Grid_Pos_In_Map(one?: Grid_One_Pelimo, cell = nowhere): Point {
    return (one ?? this.get_Grid_One(cell))!.node.worldPlace;
  }
  /** The same for children of the game scene. */
  get_Grid_Pos_In_Game(one?: Grid_One_Pelimo, cell = nowhere): Point {
    return Pelimo_Mgr._Game_Handler.node.toLocal(this.get_Grid_Pos_In_Map(one, cell));
  }

  /** The cell under a point of the world. One on an edge belongs to the cell before it. */
  get_Pos_Index(place: Point): Point {
    const { x, y } = Pelimo_Mgr._Game_Handler._Map_Handler._Layer_Grid.toLocal(place);
    // Sums of parents' places are off by a hair.
    const cell = (along: number) => Math.ceil(along / this._Width - 1e-6);
    return { x: cell(x), y: cell(y) };
  }
  get_Pos_Index_By_Node(node: Node): Point {
    return this.get_Pos_Index(Node_Mgr.Instance.get_Native_To_World_Pos(node));
  }
}
