import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, ease, tween } from '../../../../engine';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';
import type { CupNodeLogic } from '../../../../kits/pouring/CupNodeLogic';

/** A cross over what a target wanted, once it has lost the level by getting something else. */
export class WrongDrink extends Component {
  cup!: CupNodeLogic;

  override onLoad(): void {
    this.node.scale = 0;
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onGameOver({ data }: Event): void {
    if (outcomeOf(data).win || !this.cup.checkIsGetWaterFinish().isWrong) return;
    tween(this.node).to(0.26, { scale: 1 }, ease.backOut).start();
  }
}
