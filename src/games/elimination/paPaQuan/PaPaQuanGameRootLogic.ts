/*
 * Passes the tip and shuffle keys through useTool to the level; levelLogic is read again inside
 * apply, so a level gone by then is skipped.
 */
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { PaPaQuanGameLogic } from './PaPaQuanGameLogic';

export class PaPaQuanGameRootLogic extends ToolRoot<PaPaQuanGameLogic> {
  protected readonly logicType = PaPaQuanGameLogic;

  onClickTip(): void {
    if (this.levelLogic) this.useTool({ reason: '啪啪圈加时', apply: () => this.levelLogic?.showGameTip() });
  }
  onClickMix(): void {
    if (this.levelLogic) this.useTool({ reason: '啪啪圈打乱', apply: () => this.levelLogic?.mixGame() });
  }
}
