import { ScreenLayout } from '../../../kits/screen/playArea';

/** For a plaque over a board: it doesn't grow with it, and its foot stays where it is on the board. */
export class OwnSize extends ScreenLayout {
  foot = 0;

  fit(): void {
    const scale = Math.min(1, 1 / this.node.parent!.scaleX);
    this.node.scale = scale;
    this.node.y = this.foot + (scale * this.node.height) / 2;
  }
}
