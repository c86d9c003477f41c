import { Component } from '../../../engine';

/** Holds the burrows in reading order; an inactive child is a place without one. */
export class BSMapNodeLogic extends Component {
  /** How many there are in a line. */
  row = 3;
}
