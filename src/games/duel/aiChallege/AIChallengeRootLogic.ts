import { GamingData } from '../../../core/app/GamingData';
import { TipRoot } from '../../../kits/stages/TipRoot';
import { AIChallengeGameLogic } from './AIChallengeGameLogic';

/** Leads through two duels, and sells their tips and a fresh start. */
export class AIChallengeRootLogic extends TipRoot<AIChallengeGameLogic> {
  protected readonly logicType = AIChallengeGameLogic;
  protected readonly tipReason = 'ai挑战提示';

  onClickReset(): void {
    this.useTool({ reason: '移走铅笔重置', apply: () => this.enterLevel(GamingData.curGamePro) });
  }
}
