import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import type { Collider, FigureData, Node } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { Actor } from '../../../kits/actors/Actor';
import { sayAt } from '../../../kits/screen/refusal';
import { GRConnetNode } from './GRConnetNode';
import { type Outcome, Tag } from './GRDef';
import { floorY, stone } from './things';

/** Who stands under a stone. */
export class GRRoleNode extends Actor {
  above!: Node;
  /** How it looks when there is no room to jump. */
  calm!: FigureData;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onCollisionEnter(other: Collider): void {
    if (other.tag !== Tag.sharp) return;
    if (other.node.get(GRConnetNode) && !LevelOutcome.isDecided) this.blameHook();
    this.figure?.play('pengzhuang', false);
    this.scheduleOnce(() => this.play('shibai'), 0.3);
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
  }

  /** One sees a stone fall, but a hook looks like the way to save somebody. The words stay until the level begins again. */
  private blameHook(): void {
    const level = this.node.parent!;
    // Under the floor, between the keys.
    const at = level.toWorld({ x: 0, y: floorY - 150 });
    sayAt(level, at, '钩子会扎到小伙伴', undefined, Number.POSITIVE_INFINITY);
  }
  private onGameOver({ data }: Event<Outcome>): void {
    if (!data.result) return;
    if (this.figure && this.above.y < stone.y + stone.lift / 2) this.figure.data = this.calm;
    this.play('shengli');
  }
}
