/*
 * Lets the figure under this node act out the result. The outcome arrives on the app's event bus,
 * and its data picks one of two lists of animations, which are then played in turn.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Figure } from '../../../engine';
import { playInTurn } from '../../../kits/actors/playInTurn';

/** Who waits for the water. */
export class DRPlayer extends Component {
  winAniList: readonly string[] = [];
  loseAniList: readonly string[] = [];

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onGameOver({ data }: Event<boolean>): void {
    this.playResultAni(data ? this.winAniList : this.loseAniList);
  }
  playResultAni(names: readonly string[]): void {
    playInTurn(this.node.first(Figure)!, names);
  }
}
