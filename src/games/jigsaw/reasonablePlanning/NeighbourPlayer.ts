import { Actor } from '../../../kits/actors/Actor';

export class NeighbourPlayer extends Actor {
  /** The cell on which it sits; none while it is off the board. */
  tagIndex?: number;
}
