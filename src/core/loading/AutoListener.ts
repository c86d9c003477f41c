import { Component, type Node } from '../../engine';
import { EventDef } from '../../flow/rules/EventDef';
import { App } from '../app/App';
import type { Event } from '../app/Event';

/** A piece that waits for a part that loads itself; the event's data is that part's node. */
export abstract class AutoListener extends Component {
  onLoad(): void {
    App.inst.on(EventDef.GameLevelAutoLoadResFinish, this.onGameLevelAutoLoadResFinish, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.GameLevelAutoLoadResFinish, this.onGameLevelAutoLoadResFinish, this);
  }
  abstract onGameLevelAutoLoadResFinish(event: Event<Node>): void;
}
