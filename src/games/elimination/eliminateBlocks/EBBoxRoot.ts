import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, ease, tween } from '../../../engine';
import { EBEventDef, type EdgeTurn } from './EBEventDef';

/** The frame of four coloured edges. */
export class EBBoxRoot extends Component {
  private rotateFinish?: () => void;

  override onLoad(): void {
    this.listenTo(App.inst, EBEventDef.EdgeRotate, this.onEdgeRotate);
  }
  override onDisable(): void {
    // A stage that ends during a turn must not leave the tool locked.
    this.finish();
  }

  onEdgeRotate({ data }: Event<EdgeTurn>): void {
    this.rotateFinish = data.rotateFinish;
    tween(this.node)
      .by(0.35, { angle: data.angle }, ease.backOut)
      .call(() => this.finish())
      .start();
  }

  private finish(): void {
    this.rotateFinish?.();
    this.rotateFinish = undefined;
  }
}
