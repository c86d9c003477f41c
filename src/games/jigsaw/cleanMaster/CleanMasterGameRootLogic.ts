/*
 * Starts the music when it is enabled and answers the three keys: more time and a restart go
 * through useTool under one shared reason, the answer through the inherited tip.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import { TipRoot } from '../../../kits/stages/TipRoot';
import { CleanMasterGameLogic } from './CleanMasterGameLogic';

const reason = '清理大师重置';

/** Leads through the two stages and sells time, a fresh start and the answer. */
export class CleanMasterGameRootLogic extends TipRoot<CleanMasterGameLogic> {
  protected readonly logicType = CleanMasterGameLogic;
  protected readonly tipReason = '清理大师提示';

  override onEnable(): void {
    super.onEnable();
    SoundMgr.playMusic('bgm');
  }

  onClickAddTime(): void {
    // Without a current stage the tool adds nothing.
    this.useTool({ reason, name: '加时', apply: () => this.levelLogic?.addTime() });
  }
  onClickReset(): void {
    this.useTool({ reason, apply: () => this.enterLevel(this.curSubLevel) });
  }
  onClickAnswer(): void {
    this.onClickTip();
  }
}
