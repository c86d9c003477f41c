/*
 * Ties a figure's animation to the level's outcome: while this component is enabled, that event
 * starts `shengli` on the Figure of its own node.
 */
import { App } from '../../../../core/app/App';
import { Component, Figure } from '../../../../engine';
import { EventDef } from '../../../../flow/rules/EventDef';

/** Waits for power, and cheers when it comes. */
export class Onlooker extends Component {
  onEnable(): void {
    App.inst.on(EventDef.LevelOutcome, this.cheer, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.LevelOutcome, this.cheer, this);
  }
  private cheer(): void {
    this.node.get(Figure)!.play('shengli', true);
  }
}
