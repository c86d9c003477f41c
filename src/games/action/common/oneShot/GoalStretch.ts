import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Node, type TouchEvent } from '../../../../engine';
import { PieceFinger } from '../../../../kits/input/PieceFinger';
import { goalScale } from './board';

/** Two fingers stretch the goal. A mouse has only one: that pulls it away from its foot. */
export class GoalStretch extends Component {
  goal!: Node;
  /** They invite to pull as long as that helps. */
  arrows: readonly Node[] = [];
  /** Keeps a second finger that misses the goal from aiming. */
  private readonly finger = new PieceFinger(true);
  private last?: { fingers: number; span: number };

  override onLoad(): void {
    this.node.on('start', this.take, this);
    this.node.on('move', this.pull, this);
  }

  private take(event: TouchEvent): void {
    this.finger.leads(event);
    if (event.touches.length === 1) PlaySoundMgr.playSound('xuanzhong');
    this.last = this.gripOf(event);
  }

  private pull(event: TouchEvent): void {
    const { last, goal } = this;
    const grip = this.gripOf(event);
    this.last = grip;
    if (last?.fingers !== grip.fingers) return;
    const scale = goal.scaleY + (grip.span - last.span) / 130;
    goal.scale = Math.min(goalScale.large, Math.max(goalScale.small, scale));
    for (const arrow of this.arrows) arrow.active = goal.scaleY < goalScale.large;
  }

  private gripOf({ touches }: TouchEvent) {
    const a = touches[0].location;
    const b = touches[1]?.location ?? this.goal.worldPlace;
    const span = Math.hypot(a.x - b.x, a.y - b.y);
    // A single finger does the work of both, as if the other went the opposite way.
    return { fingers: touches.length, span: touches.length === 1 ? 2 * span : span };
  }
}
