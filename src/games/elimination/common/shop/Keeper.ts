import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, Figure } from '../../../../engine';
import { playInTurn } from '../../../../kits/actors/playInTurn';

/** Who stands behind the counter: glad of everything that is cleared, and sorry for a loss. */
export class Keeper extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
    this.listenTo(App.inst, EventDef.GameRevive, this.cheer);
  }

  cheer(): void {
    playInTurn(this.node.get(Figure)!, ['manyi', 'daiji']);
  }
  private onOutcome({ data }: Event<{ win: boolean }>): void {
    playInTurn(this.node.get(Figure)!, [data.win ? 'shengli' : 'shibai']);
  }
}
