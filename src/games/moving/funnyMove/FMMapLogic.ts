import { Component } from '../../../engine';

/** Holds the cells in reading order. */
export class FMMapLogic extends Component {
  line = 2;
  /** Cells in a line. */
  row = 2;
}
