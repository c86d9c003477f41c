import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';

/** Shows its first child, the open door, when the level is won. */
export class BBDoor extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onGameOver({ data }: Event<boolean>): void {
    if (data) this.node.children[0].active = true;
  }
}
