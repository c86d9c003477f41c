import { App } from '../../../core/app/App';
import type { Collider } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { Tag } from '../common/ropes/RopeDef';
import { RopedPiece } from '../common/ropes/RopedPiece';
import { CRWMWearMatchEvent } from './CRWMWearMatchEvent';

/** A garment on ropes; it reports every touch of the ground until it has come down. */
export class CRWMWearNodeLogic extends RopedPiece {
  onCollisionEnter(other: Collider): void {
    if (other.tag !== Tag.ground || this.isDrop) return;
    this.isDrop = this.getIsAllRopeBroken();
    if (this.isDrop) this.node.removeComponent(this.node.get(RigidBody)!);
    App.inst.dispatchEventWith(CRWMWearMatchEvent.WearNodeDropGround, { wearNode: this.node, isDrop: this.isDrop });
  }
  onCollisionStay(other: Collider): void {
    this.onCollisionEnter(other);
  }
}
