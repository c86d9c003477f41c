/*
 * Waits on the application's bus for a wish for an effect, turns the world position that comes
 * with it into this node's own space, and starts the effect there if one was made.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, type Point } from '../../../engine';
import { putEffect } from '../../../kits/screen/CommonSpineAni';
import { PGHEventDef } from './PGHEventDef';
import { PGHIEffect } from './PGHIEffect';

/** The layer on which hits are shown. */
export class PGHEffectRoot extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, PGHEventDef.CreateEffect, this.onCreateEffect);
  }

  onCreateEffect({ data: { worldPos, res } }: Event<{ worldPos: Point; res: string }>): void {
    putEffect(res, this.node, this.node.toLocal(worldPos))?.get(PGHIEffect)?.playAnimation();
  }
}
