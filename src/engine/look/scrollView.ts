import { Component } from '../component';
import { hearWheel } from '../mouse';
import type { Node } from '../node';
import type { TouchEvent } from '../touchEvent';

/** Scrolls `content` up and down inside its node, with inertia; the content hangs from the upper edge. */
export class ScrollView extends Component {
  content!: Node;
  private speed = 0;
  private held = false;

  override onLoad(): void {
    this.node.clip = (world) => this.node.holds(world);
    this.node.on('start', this.hold, this);
    this.node.on('move', this.watch, this, true);
    this.node.on('move', this.drag, this);
    this.node.on('end', this.release, this);
    this.node.on('cancel', this.release, this);
    hearWheel(this.node, (way) => this.scrollTo(this.offset + way));
    this.place(0);
  }

  override update(dt: number): void {
    if (this.held || Math.abs(this.speed) < 5) return;
    this.speed *= 0.94;
    this.place(this.offset + this.speed * dt);
  }

  /** How far the content has been pushed up. */
  get offset(): number {
    return this.content.y - this.top;
  }

  scrollTo(offset: number): void {
    this.speed = 0;
    this.place(offset);
  }

  private get top(): number {
    return (1 - this.node.anchorY) * this.node.height - (1 - this.content.anchorY) * this.content.height;
  }

  private place(offset: number): void {
    const most = Math.max(0, this.content.height - this.node.height);
    this.content.y = this.top + Math.min(most, Math.max(0, offset));
  }

  private hold(): void {
    this.held = true;
    this.speed = 0;
  }

  /** A key that scrolls along under the finger must not be clicked. */
  private watch(event: TouchEvent): void {
    if (event.target !== this.node && Math.abs(event.location.y - event.startLocation.y) > 12) event.take();
  }

  private drag({ delta }: TouchEvent): void {
    this.speed = delta.y * 60;
    this.place(this.offset + delta.y);
  }

  private release(): void {
    this.held = false;
  }
}
