/*
 * Runs the rounds of the game between the places and the input. A car that starts closes the
 * input; once it has arrived, the new empty place is sent to all places and the win is checked. If
 * the game is not won, the input opens again, and after a win it stays closed.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { PMPointNode } from './PMPointNode';
import { type MoveInfo, PMEventDef, TypeEnum } from './PMType';

/** One place is empty. Won when every coloured place holds the car of its colour; nothing loses. */
export class ParkMasterGameLogic extends GameLogicBase {
  /** The name of the empty point. */
  currEmptyPoint = '';

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PMEventDef.RoundStart, this.onRoundStart);
    this.listenTo(App.inst, PMEventDef.RoundEnd, this.onRoundEnd);
    this.listenTo(App.inst, PMEventDef.UpdateEmptyPoint, this.onUpdateEmptyPoint);
    this.initNodeZindex();
    // The first call comes without an event, so it uses the empty place set by the level and asks
    // for no turning. It also opens the input for the first time.
    this.scheduleOnce(() => this.onUpdateEmptyPoint(), 0.5);
  }

  private onRoundStart(): void {
    this.node.child('inputNode')!.active = true;
  }
  private onRoundEnd(): void {
    this.node.child('inputNode')!.active = false;
  }

  /** Leaves room for a car between any two lanes. */
  private initNodeZindex(): void {
    // Lane 1 gets 2 and lane 2 gets 4, so a car on lane 1 fits in at 3.
    for (const [i, child] of this.node.child('GameNode')!.children.entries()) child.zIndex = 2 * i;
  }

  private onUpdateEmptyPoint(event?: Event<{ emptyPoint: string }>): void {
    if (event) this.currEmptyPoint = event.data.emptyPoint;
    const info: MoveInfo = {
      emptyPoint: Number(this.currEmptyPoint),
      emptyPointNode: this.node.child('pointNode')!.child(this.currEmptyPoint)!,
      isRotation: !!event,
    };
    App.inst.dispatchEventWith(PMEventDef.UpdateMoveInfo, info);
    this.checkWin();
  }

  private checkWin(): void {
    const points = this.node.child('pointNode')!.all(PMPointNode);
    if (points.every((point) => point.getCurrPointType() === TypeEnum.None || point.checkIsParkRight()))
      this.gameOver(true, this.winDelay);
    else this.onRoundEnd();
  }
}
