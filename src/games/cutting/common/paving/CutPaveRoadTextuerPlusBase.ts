import { type Point, PolygonCollider } from '../../../../engine';
import { BodyPolygon, RigidBody } from '../../../../engine/physics';
import { TexturePlusBase } from '../../../../kits/cutting/TexturePlusBase';

/** By this tag walkers and balls know fallen ground. */
export const fallenTag = 2;

/** A piece of ground: stands until a cut frees it, then falls and stays where it comes to rest. */
export class CutPaveRoadTextuerPlusBase extends TexturePlusBase {
  /** It still stands. */
  isCanSplit = true;
  textureRigidBody?: RigidBody;
  /** Has been falling for a moment. */
  isDrop = false;

  updateRigBody(polygon: readonly Point[], gravityScale: number): void {
    this.textureRigidBody = this.node.addComponent(RigidBody, { gravityScale });
    this.node.addComponent(BodyPolygon, { tag: fallenTag, friction: 1, restitution: 0, points: polygon });
    this.scheduleOnce(() => {
      this.isDrop = true;
    }, 0.3);
    this.node.addComponent(PolygonCollider, { tag: fallenTag, points: polygon });
  }

  /** Once it has bounced up, it slides into its seat. */
  override update(): void {
    const { textureRigidBody: body, isDrop, node } = this;
    if (body && isDrop && body.velocity.y > 0) node.get(BodyPolygon)!.friction = 0;
  }
}
