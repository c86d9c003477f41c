/*
 * Moves a wolf once the search for paths is over. With a path it walks cell by cell to its prey,
 * vanishes and reports wolfWalkEnd; without one it paces on the spot. Apart from that, a wolf that
 * has been swiped off the screen reports moveOut.
 */
import { App } from '../../../core/app/App';
import { type Node, stopTweens, type TouchEvent, tween } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { PRRPiece } from './PRRPiece';
import { PRRPigNode } from './PRRPigNode';
import type { CellRecord } from './PullRopeRescueMapNode';

/** Walks to its prey, or paces where it has no path. */
export class PRRWolfNode extends PRRPiece {
  moveSpeed = 150;
  /** Time and length of one pacing step, and how often it paces to and fro. */
  moveTime = 0.5;
  moveDis = 40;
  moveRound = 1;
  /** It can be swiped off the screen; for that it needs a body. */
  isCanMoveOut = false;
  protected readonly isWolf = true;
  private hasPaced = false;
  private isOut = false;

  getIsOut(): boolean {
    return this.isOut;
  }
  override update(): void {
    // The flag makes the report go out once, although the wolf stays beyond 450.
    if (this.isOut || Math.abs(this.node.x) < 450) return;
    this.isOut = true;
    App.inst.dispatchEventWith('moveOut');
  }

  startMove(path: readonly CellRecord[], hasTarget: boolean, prey?: Node): void {
    this.play('yidong');
    if (hasTarget && prey) this.walk(path, prey);
    else if (!this.hasPaced) this.pace();
  }

  protected override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    // The push works even where the wolf may not be dragged, and only sideways.
    const body = this.isCanMoveOut && this.node.get(RigidBody);
    if (body) body.velocity = { x: 100 * event.delta.x, y: 0 };
  }
  protected onPlayerWon(): void {
    this.play('shibai');
    stopTweens(this.node);
  }

  private walk(path: readonly CellRecord[], prey: Node): void {
    const { node } = this;
    // The first cell is where the wolf stands and the last is replaced by the prey itself, so a
    // path of four cells gives two cells and the prey. A path of one cell leaves no goals, and the
    // wolf arrives at once.
    const goals = path.length > 1 ? [...path.slice(1, -1).map(({ gridNode }) => gridNode), prey] : [];
    // Cells and prey may have other parents, so their places are turned into the wolf's own space
    // first.
    const places = goals.map((goal) => node.parent!.toLocal(goal.worldPlace));
    const arrive = () => {
      node.active = false;
      App.inst.dispatchEventWith('wolfWalkEnd', { wolfNode: node });
      prey.get(PRRPigNode)!.playDaJia();
    };
    const walk = tween(node);
    for (const [i, { x, y }] of places.entries()) {
      const from = i ? places[i - 1] : node;
      const side = Math.round(x - from.x) > 0 ? 1 : -1;
      // The time follows from the length, which keeps the speed even: 75 units take half a second.
      walk.call(() => this.face(side)).to(Math.hypot(x - from.x, y - from.y) / this.moveSpeed, { x, y });
    }
    if (places.length) walk.call(arrive).start();
    else arrive();
  }

  private pace(): void {
    const { node, moveTime, moveDis } = this;
    // Reads the scale only when called, so the two turns in a round cancel out.
    const turn = () => this.face(-node.scaleX);
    this.hasPaced = true;
    // 40 forth, 80 back and 40 forth end where the round began, after two seconds.
    tween(node)
      .by(moveTime, { x: moveDis })
      .call(turn)
      .by(2 * moveTime, { x: -2 * moveDis })
      .call(turn)
      .by(moveTime, { x: moveDis })
      .repeat(this.moveRound)
      .start();
  }
}
