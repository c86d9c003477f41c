/*
 * Lets one finger drag a node and reports where it ends up. A start that is accepted stores the
 * place and begins listening for moves; the end stops that, then either puts the node back or
 * leads through `judge` to `onDrop`. `onDrop` must be set before the first drop, while `onTap` may
 * stay empty.
 */
import { assign, Component, type Point, type TouchEvent } from '../../../engine';
import { tremor } from '../../../engine/units';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { follow } from '../../../kits/screen/fillScreen';
import { RecaptureQYUtils } from './RecaptureQYUtils';

/** The finger drags the node, unless something sinks as it comes down. Where it was dropped is judged once all is still. */
export class Grip extends Component {
  onDrop!: () => void;
  onTap?: () => void;
  private readonly finger = new PieceFinger();
  private held = false;
  private from: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.listenTo(this.node, 'start', this.take);
    this.listenTo(this.node, 'end', this.drop);
    this.listenTo(this.node, 'cancel', this.drop);
  }

  private readonly take = (event: TouchEvent) => {
    // One finger moves one thing.
    if (!this.finger.leads(event) || event.touches.length > 1 || RecaptureQYUtils.haveSkinCount()) return;
    this.held = true;
    this.from = { x: this.node.x, y: this.node.y };
    this.listenTo(this.node, 'move', this.follow);
  };
  private readonly follow = (event: TouchEvent) => {
    if (this.finger.leads(event)) follow(this.node, event.delta);
  };
  private readonly drop = (event: TouchEvent) => {
    // A touch that `take` refused ends here too, and without `held` an interrupted one would throw
    // the node back to an old place.
    if (!this.finger.leads(event) || !this.held) return;
    this.held = false;
    this.node.off('move', this.follow, this);
    if (event.interrupted) {
      assign(this.node, this.from);
      return;
    }
    // A tap is judged as well, so `onDrop` follows `onTap`.
    if (event.strayed <= tremor) this.onTap?.();
    this.judge();
  };
  private readonly judge = () => {
    // Asks again every 0.05 seconds until the count is gone.
    if (RecaptureQYUtils.haveSkinCount()) this.scheduleOnce(this.judge, 0.05);
    else this.onDrop();
  };
}
