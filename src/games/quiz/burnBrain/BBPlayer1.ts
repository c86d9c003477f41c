import { BBGameLogic1 } from './BBGameLogic1';
import { BBPlayer } from './BBPlayer';

/** A pursuer that takes the shortest way. */
export class BBPlayer1 extends BBPlayer {
  protected override chooseStep(_lastId: number, otherId: number): number {
    return BBGameLogic1.inst.moves.aiSelectMovePointByFlody(this.curId, otherId);
  }
}
