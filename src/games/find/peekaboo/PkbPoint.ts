/*
 * Answers a dragged hider's question whether it may settle here: the pose must match and the asked
 * place must lie inside this outline. On success it hands back its own place to snap to.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component } from '../../../engine';
import { Outline } from '../../../kits/shapes/outline';
import { PkbEventDef, type PointQuestion } from './PkbEventDef';

/** Draws one hider in one pose onto itself. */
export class PkbPoint extends Component {
  playerId = 0;
  actionId = 0;
  private outline!: Outline;

  override onLoad(): void {
    this.outline = Outline.of(this.node);
    this.listenTo(App.inst, PkbEventDef.CheckInPoint, this.onCheckInPoint);
  }

  onCheckInPoint({ data }: Event<PointQuestion>): void {
    // Points of other hiders stay silent, because their `fail` would undo a placement already
    // granted.
    if (data.playerId !== this.playerId) return;
    if (data.actionId === this.actionId && this.outline.holds(data.pos)) data.suc(this.node.worldPlace);
    else data.fail();
  }
}
