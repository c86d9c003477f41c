import { Component } from '../../../engine';

/** A cell of the wall. */
export class TRGridItemLogic extends Component {
  /** The tap, a stone or a chute stands here. */
  isBlocked = false;

  /** `isTaken`: another pipe lies on it. */
  getIsCanPut(isTaken: boolean): boolean {
    return !this.isBlocked && !isTaken;
  }
}
