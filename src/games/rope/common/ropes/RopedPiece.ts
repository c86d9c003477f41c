import { Component } from '../../../../engine';
import type { BodyShape, Contact } from '../../../../engine/physics';
import type { PhysicsRope } from './PhysicsRope';

/** Something that hangs on ropes, and may hold others by them. */
export abstract class RopedPiece extends Component {
  ropeLogicArr: (PhysicsRope | undefined)[] = [];
  /** It has come down for good. */
  isDrop = false;

  getConnectRopeNode(): PhysicsRope[] {
    return this.ropeLogicArr.filter((rope) => rope !== undefined);
  }
  getIsAllRopeBroken(): boolean {
    return this.ropeLogicArr.every((rope) => !rope || rope.getIsRopeBroken());
  }
  brokenAllRope(): void {
    for (const rope of this.ropeLogicArr) rope?.onBrokenAllRope();
  }

  /** Pieces pass each other: one that came to lie on another would never land. */
  onPreSolve(contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (other.node.get(RopedPiece)) contact.enabled = false;
  }
}
