import { App } from '../../../../core/app/App';
import { PourWaterEvent } from '../../../../kits/pouring/PourWaterEvent';
import { BrainHoleSortGameLogic } from '../../../../kits/stackSort/BrainHoleSortGameLogic';

/** Closes the cups while one pours. Their manager announces the outcome. */
export class PourWaterGameLogic extends BrainHoleSortGameLogic {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PourWaterEvent.StartPourWater, this.onStartPourWater);
    this.listenTo(App.inst, PourWaterEvent.EndPourWater, this.onEndPourWater);
  }

  onStartPourWater(): void {
    this.node.child('clickInput')!.active = true;
  }
  onEndPourWater(): void {
    this.node.child('clickInput')!.active = false;
  }
}
