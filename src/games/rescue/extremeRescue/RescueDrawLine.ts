/*
 * Turns the player's finished stroke into a physical body and tells the game to start. Until then
 * it takes touches; afterwards it only answers contacts, where bees push it about. A reset removes
 * the body and puts the node back where init found it.
 */
import { App } from '../../../core/app/App';
import { assign } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { PhysicsUtil } from '../../../kits/physics/PhysicsUtil';
import LinePhysicsCollider from '../common/shield/LinePhysicsCollider';
import { ShieldLine } from '../common/shield/ShieldLine';
import { RescueBee } from './RescueBee';
import RescueDrawLineEvent from './RescueDrawLineEvent';

/** The shield, which every bee that hits it jolts. */
export class RescueDrawLine extends ShieldLine {
  bounceFactor = 400;
  bounceSpeedDamping = 0;
  rig?: RigidBody;
  initX = 0;
  initY = 0;
  protected override readonly touchName = 'TouchNode';

  /**
   * Must run before the first onReset, which would otherwise move the node to (0, 0).
   */
  init(): void {
    this.initX = this.node.x;
    this.initY = this.node.y;
  }
  onReset(): void {
    const { node } = this;
    this.wipe();
    this.touchNode.active = true;
    // Both parts are made anew with the next stroke; left in place, the old shape would remain.
    for (const part of [node.get(LinePhysicsCollider), this.rig]) if (part) node.removeComponent(part);
    this.rig = undefined;
    assign(node, { x: this.initX, y: this.initY, angle: 0 });
  }

  override createPy(): void {
    super.createPy();
    this.rig = this.node.get(RigidBody)!;
    // Asks the body to report its contacts, which the jolts depend on.
    this.rig.reportsContacts = true;
  }
  onBeginContact(contact: Contact, self: BodyShape, other: BodyShape): void {
    if (this.rig && other.node.get(RescueBee))
      PhysicsUtil.onBeginContact(contact, self, other, this.rig, this.bounceFactor, this.bounceSpeedDamping);
  }

  /**
   * The body must exist before the event goes out, because the game logic answers it by switching
   * physics on. Touches end first, so there is just one line.
   */
  protected finish(): void {
    this.touchNode.active = false;
    this.createPy();
    App.inst.dispatchEventWith(RescueDrawLineEvent.RescueGameStartTimeOut);
  }
}
