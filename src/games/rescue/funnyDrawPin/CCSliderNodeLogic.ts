import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, type TouchEvent } from '../../../engine';
import { PieceFinger } from '../../../kits/input/PieceFinger';

/** A pin, the child "slider", that follows a finger along this node's x axis. */
export class CCSliderNodeLogic extends Component {
  maxPos = 300;
  minPos = -300;
  sliderNode!: Node;
  isTouch = false;
  private readonly finger = new PieceFinger();

  onLoad(): void {
    this.sliderNode = this.node.child('slider')!;
    this.sliderNode.on('start', this.touchNodeStart, this);
    this.sliderNode.on('move', this.touchNodeMove, this);
    this.sliderNode.on('end', this.touchNodeEnd, this);
    this.sliderNode.on('cancel', this.touchNodeEnd, this);
  }

  touchNodeStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.isTouch = true;
    this.sliderNode.child('look')!.scaleY = 1.15;
    PlaySoundMgr.playSound('chou');
  }
  touchNodeMove(event: TouchEvent): void {
    if (!this.finger.leads(event) || !this.isTouch) return;
    const { x } = this.node.toLocal(event.location);
    if (x >= this.minPos && x <= this.maxPos) this.sliderNode.x = x;
  }
  touchNodeEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.isTouch = false;
    this.sliderNode.child('look')!.scaleY = 1;
  }
}
