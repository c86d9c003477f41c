import { Component } from '../../../engine';
import { rectsMeet } from '../../../engine/geometry';
import { CommandChannelMoveState } from './CommandChannelDef';
import { CommandChannelShip } from './CommandChannelShip';
import { hull, pitch } from './harbour';

/** What a ship on a crossing reaches into a berth beside it. */
const overhang = hull.height - pitch / 2;

/** A ship that is stopped right after its turn has too little room: its picture is pressed in between its neighbours. */
export class Squeeze extends Component {
  private bow = 0;
  private stern = 0;

  override lateUpdate(dt: number): void {
    const ship = this.node.parent!.get(CommandChannelShip)!;
    const pressing = ship.moveState === CommandChannelMoveState.Stop && ship.curArrowIndex ? this.neighbours(ship) : [];
    const share = Math.min(1, 20 * dt);
    this.bow += ((pressing.some((ahead) => ahead > 0) ? overhang : 0) - this.bow) * share;
    this.stern += ((pressing.some((ahead) => ahead < 0) ? overhang : 0) - this.stern) * share;
    this.node.scaleY = 1 - (this.bow + this.stern) / hull.height;
    this.node.y = (this.stern - this.bow) / 2;
  }

  /** How far ahead the ships lie that overlap this one. */
  private neighbours(ship: CommandChannelShip): number[] {
    const box = ship.getAABB();
    return ship.levelLogic.ships
      .filter((other) => other !== ship && other.node.active && rectsMeet(box, other.getAABB()))
      .map(({ node }) => ship.node.toLocal(node.worldPlace).y);
  }
}
