/*
 * Plays a picture round for named things: the first tap on a spot is remembered and counted by the
 * parent class, and the title tells how many are left.
 */
import type { Node, TouchEvent } from '../../../../engine';
import { PictureFaultLogic } from './PictureFaultLogic';

/** The things that a title names are to be found. */
export class FindFaultGameLogic3 extends PictureFaultLogic {
  title = '';
  clickNodeArr: Node[] = [];

  override clickGrid(event: TouchEvent): void {
    const { currentTarget: spot } = event;
    if (this.clickNodeArr.includes(spot)) return;
    this.clickNodeArr.push(spot);
    this.findSpot(event);
    // Comes after `findSpot`, which has lowered `toFind` by then.
    this.updateLevelTitle();
  }

  override updateLevelTitle(): void {
    this.levelTitle.text = `找出${this.toFind}个${this.title}`;
  }
}
