/*
 * Keeps the balls in flight: they come in through the launch event or as rows from a gate, and go
 * when they stick, are used up or leave the field. Used balls wait in a pool for their next
 * flight, whereas stuck ones are dropped without pooling, since the plank keeps their nodes.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { assign, instantiate, type Node, type Point, type Prefab } from '../../../engine';
import { FFBall } from './FFBall';
import { type FFBallType, FFConstant, FFEvent, type Launch } from './FFDef';
import { FFMgrBase } from './FFMgrBase';
import { ballRadius } from './things';

/** The flying balls. Its node is the field. */
export class FFBallMgr extends FFMgrBase<FFBall> {
  ballPrefab!: Prefab;
  protected readonly pieceType = FFBall;
  private readonly pool: Node[] = [];

  override onEnable(): void {
    this.listenTo(App.inst, FFEvent.LaunchBall, this.onLaunchBall);
  }
  override onDisable(): void {
    // Idle balls have been taken off the tree, so they must be destroyed one by one.
    for (const idle of this.pool.splice(0)) idle.destroy();
  }

  override onUpdate(): void {
    this.ctrls = this.ctrls.filter((ball) => {
      // Comes before needDestroy: a ball with both marks must not be pooled while the plank still
      // holds it.
      if (ball.needAttach) ball.removePhysics();
      else if (ball.needDestroy || !this.node.holds(ball.worldPos)) {
        ball.node.remove();
        ball.unuse();
        this.pool.push(ball.node);
      } else return true;
      return false;
    });
  }

  onLaunchBall({ data: { type, pos, velocity } }: Event<Launch>): void {
    const { VelocityMul } = FFConstant;
    this._addBall(
      this.node.toLocal(pos),
      undefined,
      { x: velocity.x * VelocityMul, y: velocity.y * VelocityMul },
      type,
    );
  }

  /** A row of balls round `pos`, pushed in from the sides of the field. */
  addBallByOperate(count: number, pos: Point, offset: number, velocity: Point, camp: FFBallType, gate: Node): void {
    const width = 2 * ballRadius;
    const half = (width * count + offset * (count - 1)) / 2;
    const edge = this.node.width / 2;
    const outermost = edge - ballRadius;
    const step = width + offset;
    // With radius 10, offset 5 and count 3, half is 35 and step 25, so round x = 0 the balls stand
    // at -25, 0 and 25. In a field 200 wide, a row round x = 80 would reach 115, so it is pushed
    // in to 40, 65 and 90.
    let first = pos.x - half + ballRadius;
    if (pos.x - half < -edge) first = -outermost;
    else if (pos.x + half > edge) first = outermost - step * (Math.ceil(count) - 1);
    for (let i = 0; i < count; i++) {
      const x = first + i * step;
      // A row wider than the field loses the balls that do not fit.
      if (Math.abs(x) <= outermost) this._addBall({ x, y: pos.y }, gate, velocity, camp);
    }
  }

  _addBall({ x, y }: Point, gate: Node | undefined, velocity: Point, camp: FFBallType): void {
    const made = assign(this.pool.pop() ?? instantiate(this.ballPrefab), { x, y });
    this.node.add(made);
    this.ctrls.push(assign(made.get(FFBall)!, { isOperateTarget: gate, velocity, battleType: camp }));
  }
}
