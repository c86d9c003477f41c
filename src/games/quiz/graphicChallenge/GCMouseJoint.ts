import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { distance, pointInPolygon } from '../../../engine/geometry';
import { BodyPolygon, RevoluteJoint, RigidBody } from '../../../engine/physics';
import { isTap } from '../../../kits/input/isTap';
import { MouseJoint } from '../../../kits/physics/MouseJoint';
import { keepInReach } from '../../../kits/screen/playArea';

/** Who shifts a piece by less doesn't see it move. */
const unseen = 4;

/** Pulls a piece after the finger, and stops it dead when it is let go. */
export class GCMouseJoint extends MouseJoint {
  /** The piece is dynamic only while it is held. */
  isTouchDynamic = false;
  /** For a touch that has left everything as it was. */
  onTap?: () => void;
  private hasMoved = false;

  override onLoad(): void {
    super.onLoad();
    this.frequency = 10;
  }

  override hitTest(point: Point): boolean {
    return pointInPolygon(this.node.toLocal(point), this.node.get(BodyPolygon)?.points ?? []);
  }
  override onTouchBegan(event: TouchEvent): void {
    if (this.isTouchDynamic) {
      const body = this.node.get(RigidBody)!;
      body.type = 'dynamic';
      // The force is measured by its mass, which a static body lacks.
      body.sync();
    }
    super.onTouchBegan(event);
    this.hasMoved = false;
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    this.noteMove(event);
  }
  protected noteMove({ location, startLocation }: TouchEvent): void {
    this.hasMoved ||= distance(location, startLocation) > unseen;
  }
  override onTouchEnd(event: TouchEvent): void {
    this.staticBodys(this.node.all(RigidBody));
    const held = this.node.toWorld(this.touchPos);
    if (distance(held, event.startLocation) > 1) this.comeBack(held);
    super.onTouchEnd(event);
    PlaySoundMgr.playSound('fangxia');
    if (!this.hasMoved && isTap(event)) this.onTap?.();
  }

  /** A wing stays on its hinge, by which it can always be taken. */
  protected comeBack(held: Point): void {
    if (!this.node.get(RevoluteJoint)) keepInReach(this.node, held);
  }

  staticBodys(bodies: readonly RigidBody[]): void {
    for (const body of bodies) {
      if (this.isTouchDynamic) body.type = 'static';
      body.velocity = { x: 0, y: 0 };
      body.angularVelocity = 0;
    }
  }
}
