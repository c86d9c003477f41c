import { Component, stage } from '../../../engine';
import { playArea } from '../../../kits/screen/playArea';

/** Shows a scrolling node only while it is clear of the display at the top. */
export class BelowPlaque extends Component {
  /** How far the node reaches above its place. */
  reach = 0;

  override update(): void {
    const { y, height } = playArea();
    const top = this.node.worldPlace.y - stage.middle.y + this.reach;
    this.node.opacity = 255 * Math.max(0, Math.min(1, (y + height - top) / 40));
  }
}
