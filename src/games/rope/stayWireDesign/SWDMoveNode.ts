/*
 * Lets a finger drag a pin and passes the finger's place to two callbacks. The pin does not judge
 * a drop: the game logic does, and then sets its slot number or sends it back to where it was
 * grabbed.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point, TouchEvent } from '../../../engine';
import { assign } from '../../../engine';
import { DragToPlace } from '../../../kits/input/DragToPlace';

/** Hears the finger's place in the world. */
type TouchCallback = (point: Point, node: Node) => void;

/** A pin that the wire runs through. */
export class SWDMoveNode extends DragToPlace {
  /** The number of its slot. */
  posIndex = 0;
  lastPos: Point = { x: 0, y: 0 };
  override threshold = 0;
  private callbacks?: { move: TouchCallback; end: TouchCallback };

  override onLoad(): void {
    super.onLoad();
    this.lastPos = this.home;
  }

  setTouchCallback(move: TouchCallback, end: TouchCallback): void {
    this.callbacks = { move, end };
  }
  resetPos(): void {
    assign(this.node, this.lastPos);
  }
  setPosIndex(index: number): void {
    this.posIndex = index;
  }
  getPosIndex(): number {
    return this.posIndex;
  }

  protected override onGrab(): void {
    // The numbers are copied, since the node itself moves during the drag.
    this.lastPos = { x: this.node.x, y: this.node.y };
    this.node.scale = 1.2;
    PlaySoundMgr.playSound('xuanzhong');
  }
  protected override onDrag({ location }: TouchEvent): void {
    this.callbacks?.move(location, this.node);
  }
  protected onDrop({ location }: TouchEvent): void {
    this.node.scale = 1;
    this.callbacks?.end(location, this.node);
  }
  /**
   * A tap ends as a drop: its own slot counts as taken, so the pin goes back to lastPos.
   */
  protected override onTap(event: TouchEvent): void {
    this.onDrop(event);
  }
}
