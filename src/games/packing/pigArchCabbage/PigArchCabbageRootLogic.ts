/*
 * Plays the music and offers the undo through useTool, handing it a refusal text for when
 * stepStack is empty and the logic's revoke for when it is not.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import PigArchCabbageGameLogic from './PigArchCabbageGameLogic';

/** Leads through the two stages and sells the undo. */
export default class PigArchCabbageRootLogic extends ToolRoot<PigArchCabbageGameLogic> {
  protected readonly logicType = PigArchCabbageGameLogic;

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickRevoke(): void {
    const logic = this.levelLogic;
    if (logic) this.useTool({ refuse: () => !logic.stepStack.length && '无法撤回', apply: () => logic.revoke() });
  }
}
