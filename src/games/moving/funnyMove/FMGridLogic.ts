import { Component } from '../../../engine';

/** A cell of the garden. */
export class FMGridLogic extends Component {
  /** A wall. */
  isObstacle = false;
}
