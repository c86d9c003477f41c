import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { EventDef } from '../../../../../core/app/EventDef';
import { Component, Figure } from '../../../../../engine';
import { outcomeOf } from '../../../../../flow/rules/LevelOutcome';

/** Looks on, and hopes that the player loses. */
export class PLCAlien extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onGameOver({ data }: Event): void {
    // A jar that fills too late does not change the outcome.
    this.enabled = false;
    const figure = this.node.first(Figure)!;
    if (outcomeOf(data).win) figure.play('shibai').onEnd = () => figure.play('shibai2', true);
    else figure.play('shengli', true);
  }
}
