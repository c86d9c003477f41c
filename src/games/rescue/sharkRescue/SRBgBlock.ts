/*
 * A grid cell that `SRRectRoot` marks as exit or not, with its box in the world.
 */
import { Component, type Rect } from '../../../engine';
import { rectAround } from './SREventDef';

/** A cell of the grid. */
export class SRBgBlock extends Component {
  isOut = false;

  getBoundingBoxToWorld(): Rect {
    return rectAround(this.node.worldPlace, this.node);
  }
}
