import { Component, type TouchEvent } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { follow } from '../../../kits/screen/fillScreen';
import { RecaptureQYUtils } from './RecaptureQYUtils';

/** The finger drags the node, unless something sinks as it comes down. Where it was dropped is judged once all is still. */
export class Grip extends Component {
  onDrop!: () => void;
  private readonly finger = new FirstFinger();
  private held = false;

  onLoad(): void {
    this.node.on('start', this.take, this);
    this.node.on('end', this.drop, this);
    this.node.on('cancel', this.drop, this);
  }
  onDisable(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
  }

  private readonly take = (event: TouchEvent) => {
    // One finger moves one thing.
    if (!this.finger.leads(event) || event.touches.length > 1 || RecaptureQYUtils.haveSkinCount()) return;
    this.held = true;
    this.node.on('move', this.follow, this);
  };
  private readonly follow = (event: TouchEvent) => {
    if (!this.finger.leads(event)) return;
    follow(this.node, event.delta);
  };
  private readonly drop = (event: TouchEvent) => {
    if (!this.finger.leads(event) || !this.held) return;
    this.held = false;
    this.node.off('move', this.follow, this);
    this.judge();
  };
  private readonly judge = () => {
    if (RecaptureQYUtils.haveSkinCount()) this.scheduleOnce(this.judge, 0.05);
    else this.onDrop();
  };
}
