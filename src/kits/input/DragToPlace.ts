import { Component, ease, type Point, type TouchEvent, type Tween, tween } from '../../engine';
import { distance } from '../../engine/geometry';
import type { FirstFinger } from './FirstFinger';
import { PieceFinger } from './PieceFinger';

/**
 * A piece that is tapped, or dragged to a place. A game's piece extends it and decides in `onDrop` where it belongs:
 * `goHome` or `settleAt`. For touches by its shape, give the node a `hitTest` from its `Outline`.
 */
export abstract class DragToPlace extends Component {
  /** Switched off in mid-drag, the piece stays where it is and is not dropped. */
  canDrag = true;
  /** A touch is a drag once it is farther than this from its start; that move leaves the piece alone. 0: at once. */
  threshold = 10;
  /**
   * `anchor` jumps under the finger; `grip` keeps the very point by which it was taken there, also when the piece grows;
   * `steps` adds each move to where it is.
   */
  follows: 'anchor' | 'grip' | 'steps' = 'anchor';
  /** Its drawing order while it is held. */
  heldZIndex = 999;
  /** Where the board itself listens too, it gives its own one to all pieces. */
  finger: Pick<FirstFinger, 'leads'> = new PieceFinger();
  /** In the parent's space; at first its place at load. */
  home: Point = { x: 0, y: 0 };
  isHeld = false;
  isDragging = false;
  /** In the piece's own space. */
  private grip: Point = { x: 0, y: 0 };
  private restZIndex = 0;
  private glide?: Tween;

  override onLoad(): void {
    this.home = { x: this.node.x, y: this.node.y };
  }
  override onEnable(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.listenTo(this.node, type, this.hear);
  }
  override onDisable(): void {
    this.letGo();
  }

  /** The finger has come down on it. */
  protected onGrab?(event: TouchEvent): void;
  /** The touch has become a drag. */
  protected onDragStart?(event: TouchEvent): void;
  /** After every move of the piece. */
  protected onDrag?(event: TouchEvent): void;
  /** A drag has ended. */
  protected abstract onDrop(event: TouchEvent): void;
  /** A touch has ended that never was a drag. */
  protected onTap?(event: TouchEvent): void;

  goHome(seconds = 0, done?: () => void): void {
    this.glide?.stop();
    if (seconds > 0) {
      const way = tween(this.node).to(seconds, { ...this.home }, ease.quadOut);
      this.glide = way.call(() => done?.()).start();
      return;
    }
    this.put(this.home);
    done?.();
  }
  /** Snaps to a point of the world, which is its home from now on. */
  settleAt(world: Point, seconds = 0, done?: () => void): void {
    this.home = this.inParent(world);
    this.goHome(seconds, done);
  }

  protected followTo(finger: Point): void {
    const { x, y } = this.inParent(finger);
    const held = this.inParent(this.node.toWorld(this.grip));
    this.put({ x: this.node.x + x - held.x, y: this.node.y + y - held.y });
  }

  private hear(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.grab(event);
    else if (event.type === 'move') this.move(event);
    else this.release(event);
  }
  private grab(event: TouchEvent): void {
    this.letGo();
    if (!this.canDrag) return;
    const { node } = this;
    this.grip = this.follows === 'grip' ? node.toLocal(event.location) : { x: 0, y: 0 };
    this.isHeld = true;
    this.restZIndex = node.zIndex;
    node.zIndex = this.heldZIndex;
    this.onGrab?.(event);
  }
  private move(event: TouchEvent): void {
    if (!this.isHeld || !this.canDrag) return;
    const { location, startLocation, delta } = event;
    if (!this.isDragging) {
      if (distance(location, startLocation) <= this.threshold) return;
      this.isDragging = true;
      // Only now: a piece that is merely tapped on its way home shall get there.
      this.glide?.stop();
      this.onDragStart?.(event);
      if (this.threshold > 0) return;
    }
    if (this.follows === 'steps') {
      const { x, y } = this.node.worldPlace;
      this.node.worldPlace = { x: x + delta.x, y: y + delta.y };
    } else this.followTo(location);
    this.onDrag?.(event);
  }
  private release(event: TouchEvent): void {
    const { isHeld, isDragging } = this;
    this.letGo();
    if (!isHeld || !this.canDrag) return;
    if (isDragging) this.onDrop(event);
    else this.onTap?.(event);
  }
  private letGo(): void {
    if (this.isHeld) this.node.zIndex = this.restZIndex;
    this.isHeld = false;
    this.isDragging = false;
  }

  private inParent(world: Point): Point {
    return this.node.parent!.toLocal(world);
  }
  private put({ x, y }: Point): void {
    this.node.x = x;
    this.node.y = y;
  }
}
