import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, Component } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';
import type { CutPaveRoadGameLogic } from './CutPaveRoadGameLogic';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';
import type { Pool } from './level';

/** How deep one is in the water when one swims. */
const afloat = 20;

/** On a walker: who falls into water paddles there, in sight, while the clock runs on. */
export class Swimmer extends Component {
  logic!: CutPaveRoadGameLogic;
  /** In the parent's space. */
  pools: readonly Pool[] = [];
  private isAfloat = false;

  override update(): void {
    if (this.isAfloat) return;
    const { x, y } = this.node;
    const pool = this.pools.find(([left, right, surface]) => x > left && x < right && y < surface - afloat);
    if (!pool) return;
    this.isAfloat = true;
    PlaySoundMgr.playSound('sink');
    this.node.get(RigidBody)!.simulated = false;
    assign(this.node, { y: pool[2] - afloat - 24, angle: 0 });
    this.logic.failAnimArr = ['luoshui'];
    this.node.get(CutPaveRoadRoleLogic)!.playRoleAnimation('luoshui', true);
  }
}
