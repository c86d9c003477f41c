import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { MouseJoint } from '../../../kits/physics/MouseJoint';
import { inReach } from '../../../kits/screen/playArea';

/** Pulls a piece after the finger, and stops it dead when it is let go. */
export class GCMouseJoint extends MouseJoint {
  /** The piece is dynamic only while it is held. */
  isTouchDynamic = false;

  onLoad(): void {
    super.onLoad();
    this.frequency = 10;
  }

  hitTest(point: Point): boolean {
    return pointInPolygon(this.node.toLocal(point), this.node.get(BodyPolygon)?.points ?? []);
  }
  onTouchBegan(event: TouchEvent): void {
    if (this.isTouchDynamic) {
      const body = this.node.get(RigidBody)!;
      body.type = 'dynamic';
      // The force is measured by its mass, which a static body lacks.
      body.sync();
    }
    super.onTouchBegan(event);
    PlaySoundMgr.playSound('xuanzhong');
  }
  /** What lay under a key could not be taken again. */
  onTouchMove(event: TouchEvent): void {
    super.onTouchMove({ ...event, location: inReach(event.location) });
  }
  onTouchEnd(event: TouchEvent): void {
    this.staticBodys(this.node.all(RigidBody));
    super.onTouchEnd(event);
    PlaySoundMgr.playSound('fangxia');
  }

  staticBodys(bodies: readonly RigidBody[]): void {
    for (const body of bodies) {
      if (this.isTouchDynamic) body.type = 'static';
      body.velocity = { x: 0, y: 0 };
      body.angularVelocity = 0;
    }
  }
}
