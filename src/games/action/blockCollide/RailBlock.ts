import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point, type TouchEvent, tween } from '../../../engine';
import { tremor } from '../../../engine/units';
import { isMereTap } from '../../../kits/input/isTap';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { sayWish } from '../../../kits/screen/nudge';

/** Units a step: faster, and a rising block would throw whoever rides on it out of the picture. */
const fastest = { across: 18, up: 9 };
/** Let go so near to an end of its rail, it goes there. */
const snap = 45;

/** A block that the finger slides along its rail. */
export class RailBlock extends Component {
  from: Point = { x: 0, y: 0 };
  to: Point = { x: 0, y: 0 };
  /** Where it is wanted, where it is, and where the finger holds it; all measured along the rail. */
  private wanted = 0;
  private place = 0;
  private grip = 0;
  /** Where the touch found it wanted. */
  private found = 0;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    this.place = this.wanted = this.along(this.node);
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
  }

  override update(): void {
    const { from, to, length, node } = this;
    if (this.wanted === this.place) return;
    const most = from.x === to.x ? fastest.up : fastest.across;
    const left = this.wanted - this.place;
    this.place = Math.abs(left) <= most ? this.wanted : this.place + Math.sign(left) * most;
    node.x = from.x + ((to.x - from.x) * this.place) / length;
    node.y = from.y + ((to.y - from.y) * this.place) / length;
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const touched = this.along(this.node.parent!.toLocal(event.location));
    if (event.type === 'start') {
      this.grip = touched - this.place;
      this.found = this.wanted;
    }
    // Broken off, it stays where the finger left it.
    if (!event.interrupted) this.wanted = Math.max(0, Math.min(this.length, touched - this.grip));
    if (event.type === 'move') return;
    const isHeld = event.type === 'start';
    PlaySoundMgr.playSound(isHeld ? 'xuanzhong' : 'fangxia');
    tween(this.node.child('look')!)
      .to(0.12, { scale: isHeld ? 1.06 : 1 })
      .start();
    if (isHeld) return;
    if (this.wanted < snap) this.wanted = 0;
    else if (this.wanted > this.length - snap) this.wanted = this.length;
    // Below it, for somebody may stand on it.
    if (isMereTap(event, tremor) && this.wanted === this.found) sayWish(this.node, '拖一拖', this.node.child('look'));
  }

  private get length(): number {
    return Math.hypot(this.to.x - this.from.x, this.to.y - this.from.y);
  }
  private along({ x, y }: Point): number {
    const { from, to } = this;
    return ((x - from.x) * (to.x - from.x) + (y - from.y) * (to.y - from.y)) / this.length;
  }
}
