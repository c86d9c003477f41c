import { Component } from '../../../engine';

/** The gap between two cells. Its node shows where a block would land. */
export class SNYPObstacleLogic extends Component {
  _isShow = false;

  /** Whether a block closes it. */
  get isShow(): boolean {
    return this._isShow;
  }
  setIsShow(show: boolean): void {
    this._isShow = show;
  }
}
