import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node, tween } from '../../../engine';
import { report } from '../common/scenes/ReportedLogic';
import { QWEventDef } from './QWEventDef';

/** Shows how far the climber has come, and wins the level at the goal. */
export class QWPercent extends Component {
  goal = 1;
  /** Rises from 0 to `length`. */
  marker!: Node;
  length = 0;
  private climbed = 0;

  override onEnable(): void {
    this.listenTo(App.inst, QWEventDef.PlayerClimbFinish, ({ data: height }: Event<number>) => this.rise(height));
  }

  private rise(height: number): void {
    this.climbed += height;
    const share = Math.min(1, this.climbed / this.goal);
    tween(this.marker)
      .to(0.3, { y: share * this.length })
      .start();
    // Each ladder sinks a hair into the one below.
    if (share > 0.97) report(true);
    else PlaySoundMgr.playSound('xiaowan');
  }
}
