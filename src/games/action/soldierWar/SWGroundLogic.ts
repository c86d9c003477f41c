import { Component, type Node } from '../../../engine';
import type { SWSoldierItemLogic } from './SWSoldierItemLogic';

/** A cell of the field. */
export class SWGroundLogic extends Component {
  soldierLogic?: SWSoldierItemLogic;
  /** The cells to which a road leads; without such a list it leads to all. */
  roads?: readonly Node[];

  leadsTo(cell: Node): boolean {
    return this.roads?.includes(cell) ?? true;
  }
}
