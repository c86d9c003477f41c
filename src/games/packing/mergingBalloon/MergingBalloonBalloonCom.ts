import { Component, type Picture, type Point, Sprite } from '../../../engine';
import type { MergingBalloonColor } from './model';

export interface MergingBalloonColorInfo {
  color: MergingBalloonColor;
  frontSprite: Picture;
  behindSprite: Picture;
}

export class MergingBalloonBalloonCom extends Component {
  /** Set while it flies to a disk; it stays with the balloon when the disks close up under it. */
  onArrive?: () => void;
  private info!: MergingBalloonColorInfo;
  private front = false;

  get color(): MergingBalloonColor {
    return this.info.color;
  }
  get isFront(): boolean {
    return this.front;
  }
  set isFront(isFront: boolean) {
    this.front = isFront;
    this.node.first(Sprite)!.picture = isFront ? this.info.frontSprite : this.info.behindSprite;
  }

  setColor(info: MergingBalloonColorInfo): void {
    this.info = info;
    this.isFront = false;
  }
  /** Whether the skin covers a point of its own space. */
  covers({ x, y }: Point): boolean {
    return Math.hypot(x / this.node.width, y / this.node.height) <= 0.5;
  }
}
