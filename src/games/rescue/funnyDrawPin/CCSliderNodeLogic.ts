import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, type TouchEvent } from '../../../engine';
import { isTap } from '../../../kits/input/isTap';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { nudge } from '../../../kits/screen/nudge';

/** A pin, the child "slider", that follows a finger along this node's x axis. */
export class CCSliderNodeLogic extends Component {
  maxPos = 300;
  minPos = -300;
  sliderNode!: Node;
  isTouch = false;
  /** Since the finger came down. */
  private hasMoved = false;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    this.sliderNode = this.node.child('slider')!;
    this.sliderNode.on('start', this.touchNodeStart, this);
    this.sliderNode.on('move', this.touchNodeMove, this);
    this.sliderNode.on('end', this.touchNodeEnd, this);
    this.sliderNode.on('cancel', this.touchNodeEnd, this);
  }

  touchNodeStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.isTouch = true;
    this.hasMoved = false;
    this.sliderNode.child('look')!.scaleY = 1.15;
    PlaySoundMgr.playSound('chou');
  }
  touchNodeMove(event: TouchEvent): void {
    // It takes its place from the finger: one that only rolls at the ring's rim would pull it out.
    if (!this.finger.leads(event) || !this.isTouch || (!this.hasMoved && isTap(event))) return;
    this.hasMoved = true;
    const { x } = this.node.toLocal(event.location);
    if (x >= this.minPos && x <= this.maxPos) this.sliderNode.x = x;
  }
  touchNodeEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.isTouch = false;
    const look = this.sliderNode.child('look')!;
    look.scaleY = 1;
    if (!this.hasMoved && isTap(event)) nudge(look, { x: this.sliderNode.x > this.maxPos / 2 ? -16 : 16 }, '滑一滑');
  }
}
