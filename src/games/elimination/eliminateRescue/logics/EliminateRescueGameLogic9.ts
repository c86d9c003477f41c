import { WeldJoint } from '../../../../engine/physics';
import { EliminateRescueGameLogic } from './EliminateRescueGameLogic';

/** The role hangs above the board, and lets go once the ground is clear. */
export class EliminateRescueGameLogic9 extends EliminateRescueGameLogic {
  protected override walkOut(): void {
    this.scheduleOnce(() => {
      const pin = this.roleNode.get(WeldJoint);
      if (pin) this.roleNode.removeComponent(pin);
      super.walkOut();
    }, 0.5);
  }
}
