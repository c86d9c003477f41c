import { assign, stage } from '../../../engine';
import { Follower } from '../../../store/components/screen';

/** Neighbours overlap by their blank edges. */
export const tilePitch = 48;
export const rackSize = [490, 76] as const;
export const rackPitch = 75.5;
export const rackCount = 14;
/** The middle of the room left of the keys. */
export const rackX = -48;

/** What the title with the goals, and the screen's foot take. */
const [head, foot] = [270, 28];
/** Any wider, and the racks would reach the keys. */
const largest = 1.24;

/** On a short screen the tiles are wider than they are drawn, so that they can be read. */
const mostStretch = 1.2;

/** Lets the racks grow with the screen's height, and the tiles with them. */
export class Racks extends Follower {
  protected fit(): void {
    const scale = Math.min(largest, (stage.height - head - foot) / (rackCount * rackPitch));
    assign(this.node, { scaleX: Math.min(largest, mostStretch * scale), scaleY: scale });
    this.node.y = (foot - head) / 2;
  }
}
