import { Component } from '../../../engine';

/** A piece that the two camps share: red from the top down to `percent`, blue below. Red is the child "Mask". */
export class FFVaryingObjBase extends Component {
  private _percent = 0.5;

  get percent(): number {
    return this._percent;
  }
  set percent(value: number) {
    this._percent = Math.max(0, Math.min(1, value));
    this.setPercentAfter(this._percent);
  }

  setPercentAfter(percent: number): void {
    this.node.child('Mask')!.height = percent * this.node.height;
  }
}
