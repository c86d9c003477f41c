/*
 * Handles the touches and motions of an object in a pile. A finger that is lifted sends a request
 * with two callbacks to the pile's root, which calls one of them: the object then leaves, shakes,
 * or asks to be tapped if it was pulled. Leaving sets `isLeaved` at once, and the node is
 * destroyed only after the motion. The root, the neighbours and whoever is trapped read that flag,
 * so it has to be set before anything else happens.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../core/services/SoundMgr';
import { assign, type Node, type Point, PolygonCollider, type TouchEvent, tween } from '../../../../engine';
import { distanceToSegment } from '../../../../engine/geometry';
import { isTap } from '../../../../kits/input/isTap';
import type { OneTake } from '../../../../kits/input/OneTap';
import { TouchBase } from '../../../../kits/input/TouchBase';
import { swing } from '../../../../kits/pens/motions';
import { PenEventDef } from '../../../../kits/pens/PenEventDef';
import { sayWish } from '../../../../kits/screen/nudge';
import { Outline } from '../../../../kits/shapes/outline';
import { type LeaveRequest, OCEventDef } from './OCEventDef';

/** Many are thinner than a fingertip, which takes the nearest one this close where it lies on none. */
const fingertip = 30;

/** One object of the pile. Its outline feels a finger, and what lies bare beside it. */
export class OCObj extends TouchBase {
  shakeExtent = 5;
  shakeTime = 0.1;
  shakeCount = 3;
  leaveUpHeight = 50;
  leaveUpTime = 0.5;
  /** In the parent's space. */
  leavePos: Point = { x: 0, y: 0 };
  leaveTime = 0.5;
  /** Marks elsewhere in the level that go with it. */
  errors: Node[] = [];
  /** Of the whole pile. */
  takes!: OneTake;
  /**
   * True from the start of the leaving motion, while the node still stands among its siblings.
   */
  isLeaved = false;
  private isShaking = false;
  private outline!: Outline;

  get polygon(): Point[] {
    return this.outline.world();
  }

  override onLoad(): void {
    super.onLoad();
    this.outline = new Outline(this.node, Outline.of(this.node.first(PolygonCollider)!.node).points);
    // An object that is leaving lets the finger through to what lies below it.
    this.node.hitTest = (world) => !this.isLeaved && (this.outline.holds(world) || this.isNearest(world));
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // `takes` is shared by the whole pile, so that the second tap of a double tap does not take
    // the next object as well.
    if (this.isLeaved || event.interrupted || this.takes.tap(event)) return;
    // A finger that slid but is still on the outline counts as a tap; only one that ends outside
    // has pulled.
    const isPulled = !isTap(event) && !this.outline.holds(event.location);
    if (!isPulled) PlaySoundMgr.playSound('click');
    // The index is read at the touch, since it drops whenever a lower sibling is destroyed.
    const request: LeaveRequest = {
      siblingIndex: this.node.parent!.children.indexOf(this.node),
      leave: () => (isPulled ? sayWish(this.node, '点一下') : this.playLeaveAnimation()),
      shake: () => this.playShakeAnimation(),
    };
    App.inst.dispatchEventWith(OCEventDef.CheckCanLeave, request);
  }

  private isNearest(world: Point): boolean {
    const far = this.distanceTo(world);
    if (far > fingertip) return false;
    const others = this.node.parent!.all(OCObj).filter((other) => other !== this && !other.isLeaved);
    // An object under the finger goes before any that is merely near. The comparison is strict, so
    // of two equally near objects neither takes the touch.
    return others.every((other) => !other.outline.holds(world) && other.distanceTo(world) > far);
  }
  private distanceTo(world: Point): number {
    const { polygon } = this;
    // For the first corner, `at(-1)` gives the last one, which closes the outline.
    return Math.min(...polygon.map((corner, i) => distanceToSegment(world, polygon.at(i - 1)!, corner)));
  }

  playShakeAnimation(): void {
    // A second swing on top of a running one would start from a tilted position.
    if (this.isShaking) return;
    this.isShaking = true;
    SoundMgr.playSound('error');
    App.inst.dispatchEventWith(PenEventDef.Stopped);
    swing(this.node, this.shakeExtent, 0, this.shakeTime, this.shakeCount)
      .call(() => {
        this.isShaking = false;
      })
      .start();
    const mark = this.node.child('error');
    if (!mark) return;
    assign(mark, { active: true, opacity: 255 });
    tween(mark)
      .to(2 * this.shakeTime * this.shakeCount, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  playLeaveAnimation(): void {
    const { node } = this;
    this.isLeaved = true;
    App.inst.dispatchEventWith(PenEventDef.Freed, node.worldPlace);
    // Rises by 50 for half a second and then takes another half to reach `leavePos`, so the node
    // goes about one second after the touch.
    tween(node)
      .by(this.leaveUpTime, { y: this.leaveUpHeight })
      .to(this.leaveTime, this.leavePos)
      .call(() => {
        for (const error of this.errors) error.destroy();
        node.destroy();
        // Sent after the node is destroyed, because the root wins the level when it finds no
        // object left.
        App.inst.dispatchEventWith(OCEventDef.CheckGameOver);
      })
      .start();
  }
}
