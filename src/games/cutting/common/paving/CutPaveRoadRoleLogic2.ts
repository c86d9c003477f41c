import { BodyPolygon } from '../../../../engine/physics';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';

/** A walker that counts as fallen from angles of its own on, and slips over fallen ground instead of hopping. */
export class CutPaveRoadRoleLogic2 extends CutPaveRoadRoleLogic {
  /** Degrees: forwards and backwards. */
  minAngle = -90;
  maxAngle = 90;

  protected override hasToppled(): boolean {
    const { angle } = this.node;
    return angle <= this.minAngle || angle >= this.maxAngle;
  }
  protected override topple(): void {
    super.topple();
    this.roleRigidbody.velocity = { x: 0, y: 0 };
  }
  protected override onFallenGround(): void {
    const shape = this.node.get(BodyPolygon);
    if (shape) shape.friction = 0;
  }
}
