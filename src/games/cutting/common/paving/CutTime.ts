import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, ease, type Node, type Tween, tween } from '../../../../engine';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';

/** Shows how long one may still cut after a cut, and that it is over. */
export class CutTime extends Component {
  /** Grows from its left end. */
  bar!: Node;
  seconds = 1;
  private running?: Tween;

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.StartIncision, this.onCut);
    this.listenTo(App.inst, RopeCutRescueEvent.DrawLineEnd, this.onEnd);
  }

  private onCut(): void {
    this.running?.stop();
    this.bar.scaleX = 1;
    this.running = tween(this.bar).to(this.seconds, { scaleX: 0 }).start();
  }
  private onEnd(): void {
    tween(this.node).to(0.25, { scale: 0.6, opacity: 0 }, ease.quadIn).start();
  }
}
