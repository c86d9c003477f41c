import { Component, type Picture, Sprite } from '../../../engine';
import type { Link } from '../../../kits/graphs/links';
import { BBPlayerType } from './BBDef';

export class BBLine extends Component {
  /** "1,2" */
  twoPointId = '';
  movePlayerType = BBPlayerType.全部;
  /** The line's pictures, by who may travel it. */
  lineSpriteFrame: readonly Picture[] = [];

  get pair(): Link {
    const [a, b] = this.twoPointId.split(',').map(Number);
    return [a, b];
  }
  /** As it is drawn, so that the hunter's shortest way is the one that looks shortest. */
  get lineLength(): number {
    return Math.round(this.node.width);
  }

  setSpr(index: number): void {
    this.node.first(Sprite)!.picture = this.lineSpriteFrame[index];
  }
}
