/*
 * Turns the outcome and revive events of the app into motions of the figure on the same node. Each
 * reaction ends in `playInTurn`, where the last motion named loops, so a mood holds until the next
 * event. `cheer` comes from outside and reaches all onlookers below a node.
 */
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { Component, component, Figure, type FigureData, type Node, type NodeProps, node } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { playInTurn } from './playInTurn';

/** Stands beside the board of a stage and cares how it goes. */
export class Onlooker extends Component {
  /** Everybody below the node is glad for a moment. */
  static cheer(level: Node): void {
    // Once the level is decided, a cheer would end in the idle motion and wipe out the lasting
    // mood.
    if (!LevelOutcome.isDecided) for (const one of level.all(Onlooker)) one.play('shengli', 'daiji');
  }

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
    this.listenTo(App.inst, EventDef.GameRevive, this.onRevive);
  }

  feel(isGlad: boolean): void {
    this.play(isGlad ? 'shengli' : 'shibai');
  }

  protected onOutcome({ data }: Event<{ win: boolean }>): void {
    this.feel(data.win);
  }
  private onRevive(): void {
    this.play('daiji');
  }
  /**
   * The node must hold a Figure, as `onlooker` provides.
   */
  private play(...motions: string[]): void {
    playInTurn(this.node.get(Figure)!, motions);
  }
}

export const onlooker = (data: FigureData, place: NodeProps): Node =>
  node('onlooker', place, [component(Figure, { data, auto: 'daiji' }), component(Onlooker)]);
