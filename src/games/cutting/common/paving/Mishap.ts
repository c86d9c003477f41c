import { PlaySoundMgr } from '../../../../core/PlaySoundMgr';
import { Component } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';
import type { CutPaveRoadGameLogic } from './CutPaveRoadGameLogic';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';
import type { Pool } from './level';
import type { PavingGameLogic } from './PavingGameLogic';

/** Seconds without a step forward after which somebody gives up. */
const patience = 0.9;
/** How deep one is in the water when one swims. */
const afloat = 20;

/** On whoever is on the way: its time is over as soon as it can't arrive any more, in the water or before a wall. */
export class Mishap extends Component {
  logic!: PavingGameLogic;
  /** In the parent's space. */
  pools: readonly Pool[] = [];
  private reached = Number.NaN;
  private waited = 0;
  private isOver = false;

  update(dt: number): void {
    const walker = this.node.get(CutPaveRoadRoleLogic);
    if (this.isOver || (walker && !walker.isMoveForward)) return;
    const { x, y } = this.node;
    const pool = this.pools.find(([left, right, surface]) => x > left && x < right && y < surface - afloat);
    if (pool) this.sink(pool, walker);
    else if (!(Math.abs(x - this.reached) < 10)) {
      this.reached = x;
      this.waited = 0;
    } else {
      this.waited += dt;
      if (this.waited > patience) this.end();
    }
  }

  private sink([, , surface]: Pool, walker?: CutPaveRoadRoleLogic): void {
    PlaySoundMgr.playSound('sink');
    this.end();
    if (!walker) return;
    // It stays afloat.
    const body = this.node.get(RigidBody)!;
    Object.assign(body, { gravityScale: 0, fixedRotation: true, velocity: { x: 0, y: 0 } });
    Object.assign(this.node, { y: surface - afloat - 24, angle: 0 });
    (this.logic as CutPaveRoadGameLogic).failAnimArr = ['luoshui'];
  }
  private end(): void {
    this.isOver = true;
    this.logic.countDown.timeCount = -1;
  }
}
