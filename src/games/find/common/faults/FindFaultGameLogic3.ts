import type { Node, TouchEvent } from '../../../../engine';
import { PictureFaultLogic } from './PictureFaultLogic';

/** The things that a title names are to be found. */
export class FindFaultGameLogic3 extends PictureFaultLogic {
  title = '';
  clickNodeArr: Node[] = [];

  override clickGrid({ currentTarget: spot }: TouchEvent): void {
    if (this.clickNodeArr.includes(spot)) return;
    this.clickNodeArr.push(spot);
    this.findSpot(spot);
    this.updateLevelTitle();
  }

  override updateLevelTitle(): void {
    this.levelTitle.text = `找出${this.toFind}个${this.title}`;
  }
}
