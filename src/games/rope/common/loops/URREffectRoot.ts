/*
 * Turns each CreateEffect order into effect nodes under this node, one for every place in the
 * order, and starts them playing.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component, type Node } from '../../../../engine';
import { type EffectOrder, URREventDef } from './URREventDef';
import { URRIEffect } from './URROnceEffect';

export class URREffectRoot extends Component {
  /** What makes each effect, by its name. */
  effects: Record<string, () => Node> = {};

  override onLoad(): void {
    this.listenTo(App.inst, URREventDef.CreateEffect, this.onCreateEffect);
  }

  /**
   * Every effect is handed the same `cb`, so an order for two places can call it twice, and an
   * empty one not at all.
   */
  onCreateEffect({ data: { res, posArr, cb } }: Event<EffectOrder>): void {
    for (const place of posArr) {
      const effect = this.effects[res]();
      this.node.add(effect);
      effect.worldPlace = place;
      effect.get(URRIEffect)!.playAnimation(cb);
    }
  }
}
