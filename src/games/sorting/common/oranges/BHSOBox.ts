import { Component, type Point } from '../../../../engine';

export interface Slot {
  /** In the box's own space. */
  point: Point;
  haveObj: boolean;
}

export class BHSOBox extends Component {
  /** The starting area takes no oranges. */
  canPut = true;
  points: Slot[] = [];
}
