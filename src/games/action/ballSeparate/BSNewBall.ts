/*
 * Keeps the wind zones it is given and, when asked, lets each zone that holds the ball's place
 * blow on its body; overlapping zones all act.
 */
import { RigidBody } from '../../../engine/physics';
import { BSBall } from './BSBall';
import type { BSWindLogic } from './BSWindLogic';

/** A ball that the wind takes along. */
export class BSNewBall extends BSBall {
  private winds: readonly BSWindLogic[] = [];

  initWind(list: readonly BSWindLogic[]): void {
    this.winds = list;
  }
  checkIsInWind(): void {
    for (const wind of this.winds) if (wind.node.holds(this.worldPos)) wind.blow(this.node.get(RigidBody)!);
  }
}
