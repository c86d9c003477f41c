import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, type Point, stopTweens, type TouchEvent } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { follow } from '../../../kits/screen/fillScreen';
import { HunterManEventDef } from './HunterManEventDef';

/** A piece that follows the finger and tells the rules where it was dropped. They decide where it stands then. */
export abstract class PieceMover extends Component {
  canDrag = false;
  draging = false;
  /** Shared by all pieces of a board: only one of them is moved at a time. */
  finger = new FirstFinger();
  /** The drop after which it is locked. */
  protected abstract readonly dropEvent: string;

  override onLoad(): void {
    this.node.on('start', this.onTouchStart, this);
    this.node.on('move', this.onTouchMove, this);
    this.node.on('end', this.onTouchEnd, this);
    this.node.on('cancel', this.onTouchEnd, this);
    this.listenTo(App.inst, HunterManEventDef.DragCoolDown, this.coolDown);
    this.listenTo(App.inst, this.dropEvent, this.restAlitter);
  }

  coolDown(): void {
    this.canDrag = true;
  }
  restAlitter(): void {
    this.canDrag = false;
  }

  protected onTouchStart(event: TouchEvent): void {
    if (!this.finger.leads(event) || !this.canDrag) return;
    this.draging = true;
    stopTweens(this.node);
    this.node.siblingIndex = Number.POSITIVE_INFINITY;
  }
  protected onTouchEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.draging = false;
    this.canDrag = false;
    this.report(event.location);
    SoundMgr.playSound('click');
  }
  protected abstract report(pos: Point): void;

  private onTouchMove(event: TouchEvent): void {
    if (!this.draging || !this.finger.leads(event)) return;
    follow(this.node, event.delta);
  }
}
