import { Component, type Node } from '../engine';
import { EventDef } from '../flow/EventDef';
import { App } from './App';
import type { Event } from './Event';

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
