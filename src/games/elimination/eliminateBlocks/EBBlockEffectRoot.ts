/*
 * Shows a burst wherever a block vanishes, and takes finished bursts from a pool before it makes
 * new ones. The sound plays for the first burst only; `havePlaying` then mutes the others until
 * the grid reports that its blocks rest.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, instantiate, type Node, type Prefab } from '../../../engine';
import { EBBlockEffect } from './EBBlockEffect';
import { EBEventDef, type Vanishing } from './EBEventDef';

/** The layer of bursts; it sounds once a swipe. */
export class EBBlockEffectRoot extends Component {
  liveTime = 0.5;
  effectPrefab!: Prefab;
  havePlaying = false;
  private readonly pool: Node[] = [];

  override onLoad(): void {
    this.listenTo(App.inst, EBEventDef.CreateEffect, this.onCreateEffect);
    this.listenTo(App.inst, EBEventDef.ClearPlaySoundFlag, this.onClearPlaySoundFlag);
  }
  override onDisable(): void {
    // Pooled bursts are detached from the layer, so they have to be destroyed by hand.
    for (const burst of this.pool.splice(0)) burst.destroy();
  }

  onCreateEffect({ data: { color, pos, angle } }: Event<Vanishing>): void {
    const burst = this.pool.pop() ?? instantiate(this.effectPrefab);
    this.node.add(burst);
    burst.angle = angle;
    burst.worldPlace = pos;
    burst.get(EBBlockEffect)!.init(color, this.liveTime, () => {
      // Detached before it is pooled, so the next use can add it again.
      burst.remove();
      this.pool.push(burst);
    });
    if (this.havePlaying) return;
    this.havePlaying = true;
    PlaySoundMgr.playSound('xiaochu');
  }
  onClearPlaySoundFlag(): void {
    this.havePlaying = false;
  }
}
