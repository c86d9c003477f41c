import { Component, type Node } from '../../engine';
import { App } from '../app/App';
import type { Event } from '../app/Event';
import { EventDef } from '../app/EventDef';

/** A piece that waits for a part that loads itself; the event's data is that part's node. */
export abstract class AutoListener extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameLevelAutoLoadResFinish, this.onGameLevelAutoLoadResFinish);
  }
  abstract onGameLevelAutoLoadResFinish(event: Event<Node>): void;
}
