import { TipRoot } from '../../../kits/stages/TipRoot';
import PlacementGameLoigc from './PlacementGameLoigc';

/** Leads through the two stages and sells the answer and a fresh start. */
export default class PlacementGameRootLogic extends TipRoot<PlacementGameLoigc> {
  protected readonly logicType = PlacementGameLoigc;
  protected readonly tipReason = '合理放置它提示';

  onClickReset(): void {
    this.useTool({
      reason: '合理放置它重置',
      clicks: false,
      apply: () => this.levelLogic && this.enterLevel(this.curSubLevel),
    });
  }
}
