/*
 * Moves a lurking figure on two events of the app: an attack sends it running to the place in the
 * event, and a won game makes it play `shibai`. A lost game leaves its motion as it is.
 */
import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { EventDef } from '../../../../../core/app/EventDef';
import { Component, Figure, type Point, tween } from '../../../../../engine';
import { outcomeOf } from '../../../../../flow/rules/LevelOutcome';
import { PLCEventDef } from '../PLCDef';

/** Lurks until water has put a machine out, then runs at it. */
export class PLCAttackAnimal extends Component {
  moveTime = 0.5;

  override onLoad(): void {
    this.listenTo(App.inst, PLCEventDef.AttackAnimal, this.onAttack);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onAttack({ data }: Event<Point>): void {
    this.node.first(Figure)!.play('shengli', true);
    // The world place is turned into the parent's coordinates first. Only x is used, so the figure
    // keeps its height.
    tween(this.node)
      .to(this.moveTime, { x: this.node.parent!.toLocal(data).x })
      .start();
  }

  private onGameOver({ data }: Event): void {
    if (outcomeOf(data).win) this.node.first(Figure)!.play('shibai', true);
  }
}
