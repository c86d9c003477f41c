import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../core/services/SoundMgr';
import { ToolRoot } from '../stages/ToolRoot';
import type { TimedStacks } from './TimedStacks';

/** The root of a game of stacks, with its music and its undo. */
export abstract class StacksRoot<L extends TimedStacks<unknown>> extends ToolRoot<L> {
  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  /** Pressed during a move, the key only clicks. */
  onClickRevoke(): void {
    const logic = this.levelLogic;
    if (!logic) return;
    if (logic.stepQueue.length && logic.isMoving) SoundMgr.playSound('click');
    else
      this.useTool({
        name: '撤回',
        refuse: () => !logic.stepQueue.length && '无法再撤回了',
        isReady: () => logic.isAtRest,
        apply: () => logic.revoke(),
      });
  }
}
