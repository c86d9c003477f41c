import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { CommandChannelGameLogic } from './CommandChannelGameLogic';

/** Leads through the two harbours, and sells the undoing of a move and the turning about of a ship. */
export class CommandChannelRootLogic extends ToolRoot<CommandChannelGameLogic> {
  protected readonly logicType = CommandChannelGameLogic;

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickRevoke(): void {
    this.useTool({
      reason: '指挥航道撤回',
      refuse: () => !this.levelLogic?.stepStack.length && '无法撤回',
      apply: () => this.levelLogic?.revoke(),
    });
  }
  onClickFlip(): void {
    this.useTool({
      reason: '指挥航道翻转',
      refuse: () => this.levelLogic?.isSelectToFlip && '请先选中一艘船翻转',
      apply: () => this.levelLogic?.flip(),
    });
  }
}
