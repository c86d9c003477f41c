import { App } from '../../../../core/app/App';
import { PourWaterEvent } from '../../../../kits/pouring/PourWaterEvent';
import { BrainHoleSortGameLogic } from '../../../../kits/stackSort/BrainHoleSortGameLogic';

/** Closes the cups while one pours. Their manager announces the outcome. */
export class PourWaterGameLogic extends BrainHoleSortGameLogic {
  onLoad(): void {
    super.onLoad();
    App.inst.on(PourWaterEvent.StartPourWater, this.onStartPourWater, this);
    App.inst.on(PourWaterEvent.EndPourWater, this.onEndPourWater, this);
  }
  onDisable(): void {
    super.onDisable();
    App.inst.off(PourWaterEvent.StartPourWater, this.onStartPourWater, this);
    App.inst.off(PourWaterEvent.EndPourWater, this.onEndPourWater, this);
  }

  onStartPourWater(): void {
    this.node.child('clickInput')!.active = true;
  }
  onEndPourWater(): void {
    this.node.child('clickInput')!.active = false;
  }
}
