/*
 * Plays one animation when the level is won and another when it is lost, and goes back to the idle
 * one on a revive. Listening starts in onLoad and ends in onDisable, which passes the same
 * handlers and context.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../flow/rules/EventDef';
import { Actor } from '../../../../kits/actors/Actor';

/** Stands beside a stage and feels its outcome. */
export class Onlooker extends Actor {
  onLoad(): void {
    super.onLoad();
    App.inst.on(EventDef.LevelOutcome, this.feel, this);
    App.inst.on(EventDef.GameRevive, this.hope, this);
  }
  onDisable(): void {
    super.onDisable();
    App.inst.off(EventDef.LevelOutcome, this.feel, this);
    App.inst.off(EventDef.GameRevive, this.hope, this);
  }

  private feel({ data }: Event<{ win: boolean }>): void {
    this.play(data.win ? 'shengli' : 'shibai');
  }
  private hope(): void {
    this.play(this.idle);
  }
}
