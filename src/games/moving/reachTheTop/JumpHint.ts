import { Component } from '../../../engine';
import { guideHand } from '../../../kits/screen/GuideHand';

/** Seconds after the start: who taps on seeing the hand, which takes as long again to fade in, jumps in time. */
const due = 0.6;
const spot = [96, -250] as const;

/** On the tap area: the first tap only starts the level, so a hand shows that the next one jumps. */
export class JumpHint extends Component {
  override onLoad(): void {
    this.node.on('start', this.onStart, this);
  }

  private onStart(): void {
    this.node.off('start', this.onStart, this);
    this.scheduleOnce(() => this.node.parent!.add(guideHand([spot, spot])), due);
  }
}
