/*
 * Looks after one bank: it has its passengers judged, finds the slot for one who changes sides,
 * and announces the win once it is empty. Requests come as events that both banks hear, so the
 * slot and win handlers first compare the side. `space` has to be set before `onLoad`, which
 * passes it on to the passengers.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { RCCheckGameLose } from './RCCheckGameLose';
import { RCEventDef, RCSpace, type SlotWish, type WinCheck } from './RCDef';
import { RCPlayer } from './RCPlayer';
import { RCShip } from './RCShip';

/** A bank. Each of its children is the slot of the passenger whose number is its name. */
export class RCGroundRoot extends RCCheckGameLose {
  space = RCSpace.左;

  override onLoad(): void {
    super.onLoad();
    // Uses `init` because setting `curSpace` would already ask for a slot, and this bank listens
    // for that only from the next line on.
    for (const player of this.node.all(RCPlayer)) player.init(this.space);
    this.listenTo(App.inst, RCEventDef.SetPlayerOrignalParent, this.onSetPlayerOrignalParent);
    this.listenTo(App.inst, RCEventDef.CheckGameWin, this.onCheckGameWin);
  }

  protected onCheckGameLose(): void {
    this.judge(this.node, RCShip.inst, this.space);
  }

  private onSetPlayerOrignalParent({ data: { space, id, success } }: Event<SlotWish>): void {
    if (space !== this.space) return;
    const slot = this.node.child(`${id}`);
    if (slot) success(slot);
    else console.error('没有找到对应的位置！ id:', id);
  }

  private onCheckGameWin({ data: { space, shipPlayerCount } }: Event<WinCheck>): void {
    if (space !== this.space || shipPlayerCount) return;
    // Slots stay when their passengers leave, so emptiness is judged by what the slots hold.
    if (this.node.children.every((slot) => !slot.children.length)) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
}
