/*
 * Lets a figure idle beside the level until LevelOutcome arrives, then switches its clip by the
 * win flag. The factory puts Figure and Onlooker on one node, since feel looks the figure up
 * there.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component, component, Figure, type FigureData, type NodeProps, node } from '../../../../engine';
import { EventDef } from '../../../../flow/rules/EventDef';

/** Someone who watches the level, and cheers or droops at its end. */
export class Onlooker extends Component {
  onEnable(): void {
    App.inst.on(EventDef.LevelOutcome, this.onOutcome, this);
  }
  onDisable(): void {
    // Names the same handler and owner as onEnable, so that this listener is the one that goes.
    App.inst.off(EventDef.LevelOutcome, this.onOutcome, this);
  }

  feel(isGlad: boolean): void {
    this.node.get(Figure)!.play(isGlad ? 'shengli' : 'shibai', true);
  }

  protected onOutcome({ data }: Event<{ win: boolean }>): void {
    this.feel(data.win);
  }
}

export const onlooker = (data: FigureData, place: NodeProps) =>
  node('onlooker', place, [component(Figure, { data, auto: 'daiji' }), component(Onlooker)]);
