import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, ease, type Point, tween } from '../../../engine';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { MBEventDef } from './MBEventDef';

/** Lets a ring from the pool on its node close twice round each obstacle that holds a block. */
export class MBObstacleEffectRoot extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, MBEventDef.CreateObstacleEffect, this.onCreateObstacleEffect);
  }

  private onCreateObstacleEffect({ data }: Event<Point[]>): void {
    for (const place of data)
      tween(this.node.get(EffectPool)!.play(place))
        .set({ scale: 1.5 })
        .to(0.3, { scale: 1 }, ease.quadOut)
        .repeat(2)
        .start();
  }
}
