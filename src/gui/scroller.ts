import { Component, type TouchEvent } from '../engine';
import { hearWheel } from '../engine/mouse';

/** The way of a finger that makes it a drag and no click. */
const dragFrom = 12;

/** Moves a list's content by finger, with inertia, a soft end on both sides and, if asked for, page by page. */
export class Scroller extends Component {
  across = false;
  /** Length of a page to rest on; 0: anywhere. */
  page = 0;
  /** The content's length beyond the list's own. */
  room = 0;
  onScroll: () => void = () => {};

  private at = 0;
  private speed = 0;
  private isHeld = false;
  private isDragged = false;
  private moved = false;
  /** Where it glides to. */
  private goal?: number;

  override onLoad(): void {
    // Capture listeners hear also what belongs to a row's key.
    this.node.on('start', this.hold, this, true);
    this.node.on('move', this.drag, this, true);
    this.node.on('end', this.release, this, true);
    this.node.on('cancel', this.release, this, true);
    hearWheel(this.node, (way) => this.roll(way));
  }

  /** How far the content has been pushed to the left or up. */
  get offset(): number {
    return this.at;
  }
  scrollTo(offset: number, animated: boolean): void {
    const end = this.within(offset);
    this.speed = 0;
    this.goal = animated ? end : undefined;
    if (!animated) this.place(end);
  }

  override update(dt: number): void {
    if (this.isHeld) {
      // A finger that rests before it lets go throws nothing.
      if (!this.moved) this.speed *= 0.7;
      this.moved = false;
      return;
    }
    if (this.goal !== undefined) {
      const way = this.goal - this.at;
      const arrived = Math.abs(way) < 0.5;
      this.place(arrived ? this.goal : this.at + 0.2 * way);
      if (arrived) this.goal = undefined;
      return;
    }
    if (!this.speed) return;
    this.speed *= 0.95;
    if (Math.abs(this.speed) < 8) this.speed = 0;
    this.place(this.at + this.speed * dt);
    if (this.at !== this.within(this.at)) this.rest();
  }

  private roll(way: number): void {
    const { page, at, goal } = this;
    if (this.isHeld) return;
    if (!page) this.scrollTo((goal ?? at) + way, true);
    // A wheel sends many steps for one flick: the next page waits until this one is nearly there.
    else if (Math.abs((goal ?? at) - at) < 8) this.scrollTo((Math.round(at / page) + Math.sign(way)) * page, true);
  }

  private within(offset: number): number {
    return Math.min(this.room, Math.max(0, offset));
  }

  private place(offset: number): void {
    if (offset === this.at) return;
    this.at = offset;
    this.onScroll();
  }

  private hold(event: TouchEvent): void {
    const runs = Math.abs(this.speed) > 120 || (this.goal !== undefined && Math.abs(this.goal - this.at) > 8);
    this.isHeld = true;
    this.isDragged = false;
    this.speed = 0;
    this.goal = undefined;
    // A tap on a running list only stops it.
    if (runs && event.target !== this.node) event.take();
  }

  private drag(event: TouchEvent): void {
    if (!this.isHeld || this.room <= 0) return;
    const { delta, location, startLocation } = event;
    const way = this.across ? startLocation.x - location.x : location.y - startLocation.y;
    if (!this.isDragged) {
      if (Math.abs(way) <= dragFrom) return;
      this.isDragged = true;
      // A key that scrolls along under the finger must not be clicked.
      if (event.target !== this.node) event.take();
    }
    const step = this.across ? -delta.x : delta.y;
    const outside = this.at !== this.within(this.at);
    this.place(this.at + (outside ? 0.4 * step : step));
    this.speed = 0.4 * this.speed + 0.6 * 60 * step;
    this.moved = true;
  }

  private release(): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    if (this.page || this.at !== this.within(this.at)) this.rest();
  }

  /** Glides to the nearest place where it may stay. */
  private rest(): void {
    const { page, speed, at } = this;
    const turn = Math.abs(speed) > 300 ? Math.sign(speed) / 2 : 0;
    this.goal = this.within(page ? Math.round(at / page + turn) * page : at);
    this.speed = 0;
  }
}
