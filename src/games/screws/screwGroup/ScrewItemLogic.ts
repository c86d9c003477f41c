/*
 * Colours one half of a nut by choosing its figure's skin, and plays that figure's motions at
 * double speed. The chosen colour is stored beside the skin and starts as None.
 */
import { Component, Figure } from '../../../engine';
import { ScrewColorType, ScrewSkinArr } from './ScrewGroupEvent';

/** The front or the back half of a nut. */
export class ScrewItemLogic extends Component {
  curColorType = ScrewColorType.None;
  get itemSpine(): Figure {
    return this.node.child('spine')!.get(Figure)!;
  }

  initScrewNode(colour: ScrewColorType): void {
    this.curColorType = colour;
    this.itemSpine.skin = ScrewSkinArr[colour];
  }
  playAnim(name: string, loop: boolean): void {
    this.itemSpine.timeScale = 2;
    this.itemSpine.play(name, loop);
  }
  playIdle(): void {
    this.playAnim('daiji', true);
  }
}
