import { TipRoot } from '../../../kits/stages/TipRoot';
import { MovePencilGameLogic } from './MovePencilGameLogic';

/** Leads through the two stages, and sells their restart and their answers. */
export class MovePencilRootLogic extends TipRoot<MovePencilGameLogic> {
  protected readonly logicType = MovePencilGameLogic;
  protected readonly tipReason = '移走铅笔提示';

  onClickReset(): void {
    this.useTool({ reason: '移走铅笔重置', apply: () => this.enterLevel(this.curSubLevel) });
  }
}
