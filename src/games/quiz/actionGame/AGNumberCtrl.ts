/*
 * Holds a number and shows it in the label at change/label. The two step methods stay within
 * minNum and maxNum, ends included; the setter itself does not clamp.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, Label } from '../../../engine';

/** A number entry. */
export class AGNumberCtrl extends Component {
  maxNum = 99;
  minNum = 0;
  private num = 0;

  get curNum(): number {
    return this.num;
  }
  set curNum(num: number) {
    this.num = num;
    this.node.find('change/label')!.get(Label)!.text = String(num);
  }

  override onLoad(): void {
    // Going through the setter also writes the label.
    this.curNum = this.minNum;
  }

  addNum(): void {
    SoundMgr.playSound('click');
    if (this.curNum < this.maxNum) this.curNum++;
  }
  subNum(): void {
    SoundMgr.playSound('click');
    if (this.curNum > this.minNum) this.curNum--;
  }
  clearNum(): void {
    SoundMgr.playSound('click');
    this.curNum = 0;
  }
}
