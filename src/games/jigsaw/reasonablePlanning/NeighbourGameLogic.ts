import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { NeighbourEventDef } from './NeighbourEventDef';

/** Ends the level as the board says, and keeps fingers off while a resident flies back. */
export class NeighbourGameLogic extends PlainGameLogic {
  override winDelay = 0.8;
  /** The fight is seen to its end. */
  override loseDelay = 1.3;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, NeighbourEventDef.NeighbourBlockInputActive, this.blockInput);
  }

  private blockInput({ data }: Event<boolean>): void {
    this.node.child('clickInput')!.active = data;
  }
}
