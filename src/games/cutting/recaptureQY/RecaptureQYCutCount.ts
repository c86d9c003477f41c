/*
 * Keeps the number of cuts left and shows it on a label. Each successful cut takes one off and
 * then has the game checked for its end. Setting the maximum also refills the count.
 */
import { App } from '../../../core/app/App';
import { Component, Label } from '../../../engine';
import { RecaptureQYEvent } from './RecaptureQYDef';
import { RecaptureQYUtils } from './RecaptureQYUtils';

/** Counts the cuts that are left, on the label of its node. */
export class RecaptureQYCutCount extends Component {
  static inst: RecaptureQYCutCount;

  _maxCutCount = 2;
  private left = 2;

  get maxCutCount(): number {
    return this._maxCutCount;
  }
  set maxCutCount(count: number) {
    this._maxCutCount = count;
    this.curCutCount = count;
  }
  get curCutCount(): number {
    return this.left;
  }
  set curCutCount(count: number) {
    this.left = count;
    // The count may be set before there is a node or label; `onLoad` sets it again and so writes
    // the text.
    const label = this.node?.get(Label);
    if (label) label.text = `剩余次数：${count}`;
  }
  get haveCutCount(): boolean {
    return this.curCutCount > 0;
  }

  override onLoad(): void {
    RecaptureQYCutCount.inst = this;
    this.curCutCount = this.maxCutCount;
    this.listenTo(App.inst, RecaptureQYEvent.RQYCutSuccess, this.onCutSuccess);
  }

  private onCutSuccess(): void {
    // Lowered first, so that the check already sees the new count: after the first of two cuts, 1.
    this.curCutCount--;
    RecaptureQYUtils.checkGameOver();
  }
}
