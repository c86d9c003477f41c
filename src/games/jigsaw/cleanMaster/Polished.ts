import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, type Point } from '../../../engine';
import { EffectPool } from '../../../kits/screen/EffectPool';

/** In shares of the floor, in the order in which they light up. */
const gleams = [
  [-0.3, 0.32],
  [0.18, 0.18],
  [-0.14, -0.02],
  [0.32, -0.12],
  [-0.3, -0.3],
  [0.12, -0.36],
] as const;

/** The floor sparkles once the last item is off it. */
export class Polished extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  private onOutcome({ data }: Event<{ win: boolean }>): void {
    if (!data.win) return;
    const { width, height } = this.node;
    // As large on the screen whatever the floor's size is.
    const light = (at: Point) => {
      this.node.first(EffectPool)!.play(this.node.toWorld(at)).scale = width / 400;
    };
    for (const [i, [x, y]] of gleams.entries())
      this.scheduleOnce(() => light({ x: x * width, y: y * height }), 0.1 * i);
  }
}
