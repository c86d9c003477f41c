/*
 * Listens for the level's outcome from loading until it is disabled, and plays `shengli` on a win
 * or `shibai` otherwise.
 */
import { App } from '../../../../core/App';
import type { Event } from '../../../../core/Event';
import { EventDef } from '../../../../flow/EventDef';
import { Actor } from '../../../../kits/actors/Actor';

/** Somebody beside the board who cares how it ends. */
export class Onlooker extends Actor {
  onLoad(): void {
    super.onLoad();
    App.inst.on(EventDef.LevelOutcome, this.onOutcome, this);
  }
  /**
   * Callback and target must match those given in `onLoad`, or the listener would stay registered.
   */
  onDisable(): void {
    super.onDisable();
    App.inst.off(EventDef.LevelOutcome, this.onOutcome, this);
  }

  private onOutcome({ data }: Event<{ win: boolean }>): void {
    this.play(data.win ? 'shengli' : 'shibai');
  }
}
