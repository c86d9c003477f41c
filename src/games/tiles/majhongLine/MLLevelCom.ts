import { Component } from '../../../engine';

export class MLLevelCom extends Component {
  /** How many kinds are dealt. */
  typeNum = 1;
}
