import { stage } from '../../../../engine';
import { Follower } from '../../../../store/components/screen';

const designHeight = 1334;

/** Takes a share of the room that a screen has above and below the design, so that nothing crowds in its middle. */
export class Apart extends Follower {
  share = 0;
  private home?: number;

  protected fit(): void {
    this.home ??= this.node.y;
    this.node.y = this.home + this.share * Math.max(0, stage.height - designHeight);
  }
}
