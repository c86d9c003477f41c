/*
 * Puts the tip window and a fresh start of the same level behind two tool keys. Both hand their
 * action to useTool as a callback instead of running it at the click.
 */
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { LevelSystem } from '../../../flow/levels/LevelSystem';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { PutOutNailGameLogic } from './PutOutNailGameLogic';

/** Leads through the stages, and sells the tip and a new beginning. */
export class PutOutNailRootLogic extends ToolRoot<PutOutNailGameLogic> {
  protected readonly logicType = PutOutNailGameLogic;

  onClickTip(): void {
    this.useTool({ reason: '', name: '提示', apply: () => UIWind.show(UIDef.Urls.UI.GameTipUI) });
  }
  onClickRestart(): void {
    const apply = () => {
      // Stops the schedule before the level is entered again, so that it does not run on into the
      // new attempt.
      this.stopSchedule();
      LevelSystem.gotoSameLevel();
    };
    this.useTool({ reason: '', name: '重来', apply });
  }
}
