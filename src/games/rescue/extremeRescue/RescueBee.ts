import { DataUtil } from '../../../core/services/DataUtil';
import type { Point } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import type { BodyShape, Contact } from '../../../engine/physics';
import { RescueAttackCom } from './RescueAttackCom';
import { RescueGameLogic } from './RescueGameLogic';

enum BeeState {
  attack,
  bounce,
}

const atRest = 0.8;
/** Without it a bee that the line has knocked away would drift off for good. */
const bounceDamping = 14;

/** Flies straight at the player, and again after every bump. */
export class RescueBee extends RescueAttackCom {
  speed = 100;
  state = BeeState.attack;
  moveVec: Point = { x: 0, y: 0 };
  /** Where it flies before it turns to the player. */
  firstMovePos?: Point;

  override onUpdate(): void {
    this.findPlayer();
    const { firstMovePos: first, node } = this;
    if (first && Math.hypot(first.x - node.x, first.y - node.y) < 10) this.firstMovePos = undefined;
  }
  override onReset(): void {}
  override onBeginContact(contact: Contact, self: BodyShape, other: BodyShape): void {
    this.rigibodyCom.velocity = { x: 0, y: 0 };
    this.rigibodyCom.damping = bounceDamping;
    this.state = BeeState.bounce;
    super.onBeginContact(contact, self, other);
  }

  findPlayer(): void {
    if (this.state === BeeState.attack) {
      const { x, y } = this.firstMovePos ?? RescueGameLogic.playerPos;
      this.setMoveVec(x - this.node.x, y - this.node.y);
      this.setSelfAngle();
      return;
    }
    const { x, y } = this.rigibodyCom.velocity;
    if (Math.abs(x) > atRest || Math.abs(y) > atRest) return;
    this.state = BeeState.attack;
    this.rigibodyCom.damping = 0;
  }
  setMoveVec(dx: number, dy: number): void {
    const share = this.speed / (Math.hypot(dx, dy) || 1);
    this.moveVec = { x: dx * share, y: dy * share };
    this.rigibodyCom.velocity = this.moveVec;
  }
  /** Head first, and never on its back. */
  setSelfAngle(): void {
    const { node } = this;
    node.angle = angleOf(this.moveVec);
    const turn = Math.abs(node.angle);
    if (turn !== 90 && turn !== 180) node.scaleY = (turn < 90 ? 1 : -1) * Math.abs(node.scaleY);
  }
  /** Somewhere between two corners. */
  setFirstMovePos([from, to]: readonly Point[]): void {
    if (to) this.firstMovePos = { x: DataUtil.randomMinToMax(from.x, to.x), y: DataUtil.randomMinToMax(from.y, to.y) };
  }
}
