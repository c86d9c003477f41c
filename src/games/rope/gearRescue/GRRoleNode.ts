import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import type { Collider, FigureData, Node } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import { type Outcome, Tag } from './GRDef';
import { stone } from './things';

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
    this.figure?.play('pengzhuang', false);
    this.scheduleOnce(() => this.play('shibai'), 0.3);
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
  }

  private onGameOver({ data }: Event<Outcome>): void {
    if (!data.result) return;
    if (this.figure && this.above.y < stone.y + stone.lift / 2) this.figure.data = this.calm;
    this.play('shengli');
  }
}
