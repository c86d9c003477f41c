import { Component, type Rect } from '../../../engine';
import { type ReachTheTopSpeedInfo, ReachTheTopSpeedType } from './ReachTheTopDef';

/** A floor that slides in from the side, phase by phase, until it crosses its place. */
export class ReachTheTopBlock extends Component {
  speedInfos: readonly ReachTheTopSpeedInfo[] = [];
  targetX = 0;
  speed = 0;
  private acceleration = 0;
  private phase = -1;
  private elapsed = 0;
  private isStopped = false;

  override start(): void {
    this.nextSpeed();
  }

  /** After the last phase its motion goes on. */
  nextSpeed(): void {
    const next = this.speedInfos[this.phase + 1];
    if (!next) return;
    this.phase++;
    this.elapsed = 0;
    const isSteady = next.speedType === ReachTheTopSpeedType.Velocity;
    this.acceleration = isSteady ? 0 : next.num;
    if (isSteady) this.speed = next.num;
  }

  onUpdate(dt: number): void {
    if (this.isStopped || this.phase < 0) return;
    const { node, targetX } = this;
    const before = node.x;
    this.elapsed += dt;
    this.speed += this.acceleration * dt;
    node.x += this.speed * dt;
    // A step that ends exactly on the place stops there too, or the block would sail on for good.
    if (before !== targetX && (before - targetX) * (node.x - targetX) <= 0) {
      node.x = targetX;
      this.isStopped = true;
    } else if (this.elapsed >= this.speedInfos[this.phase].time) this.nextSpeed();
  }

  getBlockCollider(): Rect {
    return this.node.child('block')!.worldBox();
  }
  hideArrow(): void {
    this.node.child('arrow')!.active = false;
  }
}
