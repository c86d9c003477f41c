/*
 * Watches the contacts of a dangerous body and announces the first one with a player on the app's
 * bus.
 */
import { App } from '../../../core/app/App';
import type { BodyShape, Contact } from '../../../engine/physics';
import { RescueComBase } from './RescueComBase';
import RescueDrawLineEvent from './RescueDrawLineEvent';
import { RescueRigidBodyBase } from './RescueRigidBodyBase';

/** What must not touch a player. */
export class RescueAttackCom extends RescueRigidBodyBase {
  isAttackPlayer = false;

  override onReset(): void {
    super.onReset();
    // Lets the same piece strike again after a reset.
    this.isAttackPlayer = false;
  }
  override onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    this.checkCollisionPlayer(other);
  }
  checkCollisionPlayer(other: BodyShape): void {
    // One report per attacker is enough. Shapes whose node carries no rescue piece, such as plain
    // walls, count as no player.
    if (this.isAttackPlayer || !other.node.get(RescueComBase)?.isPlayer) return;
    App.inst.dispatchEventWith(RescueDrawLineEvent.RecuseDead);
    this.isAttackPlayer = true;
  }
}
