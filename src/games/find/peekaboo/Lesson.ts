import { Component, type Node } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';
import { guideHand } from '../../../kits/screen/GuideHand';
import type { PkbPlayer } from './PkbPlayer';

/** Shows one hider's way: taps until its pose is right, then the drag. */
export class Lesson extends Component {
  player!: PkbPlayer;
  pose = 0;
  goal: Spot = [0, 0];
  private hand?: Node;

  override start(): void {
    this.show();
    this.player.node.on('end', () => this.scheduleOnce(() => this.show()), this);
  }

  private show(): void {
    const { node, inPos, canTouch, actionIndex } = this.player;
    // It shows the drag of a pose that a tap has changed.
    if (this.hand?.valid) this.hand.destroy();
    if (inPos || !canTouch) return;
    const here: Spot = [node.x, node.y];
    this.hand = guideHand(actionIndex === this.pose ? [here, this.goal] : [here]);
    this.node.add(this.hand);
  }
}
