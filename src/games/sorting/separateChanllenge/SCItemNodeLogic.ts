/*
 * Holds a coin's colour and switches between its face and a grey cover. Covering leaves
 * curColorType as it is, so the colour can still be counted and dealt.
 */
import { Component, type Node, Sprite, tween } from '../../../engine';
import { coin } from './art';
import { SCColorType } from './SCGameUtil';

/** One coin. */
export class SCItemNodeLogic extends Component {
  curColorType = SCColorType.None;
  isShowGrey = false;

  get typeShow(): Node {
    return this.node.child('face')!;
  }
  get greyNode(): Node {
    return this.node.child('grey')!;
  }

  initItemNode(color: SCColorType): void {
    this.curColorType = color;
    // The board compares these names to find grooves of several colours.
    this.node.name = String(color);
    this.typeShow.get(Sprite)!.picture = coin(color);
  }
  showGrey(): void {
    this.setGrey(true);
    // Lets hideGrey grow the face from nothing.
    this.typeShow.scale = 0;
  }
  hideGrey(): void {
    this.setGrey(false);
    tween(this.typeShow).to(0.1, { scale: 1 }).start();
  }
  getIsShowGrey(): boolean {
    return this.isShowGrey;
  }

  private setGrey(isGrey: boolean): void {
    this.isShowGrey = isGrey;
    this.greyNode.active = isGrey;
    this.typeShow.active = !isGrey;
  }
}
