/*
 * Connects the tool buttons to the current stage. Each handler passes sell a name, a test that
 * gives a reason to refuse or false, and the action itself. The stage's logic keeps the state that
 * both of them read.
 */
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { SpiderCardGameLogic } from './SpiderCardGameLogic';

/** Leads through the two stages and sells the four tools. */
export class SpiderCardRootLogic extends ToolRoot<SpiderCardGameLogic> {
  protected readonly logicType = SpiderCardGameLogic;

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    PlaySoundMgr.playMusic('bgm');
  }

  onClickOpenCol(): void {
    // Refused while an earlier choice is still pending, and when no column has a closed card left.
    this.sell(
      '明牌',
      (logic) => (logic.isOpenCol ? '请先点一列牌，把它翻开' : !logic.hasOpenCol() && '无法继续明牌'),
      (logic) => logic.startOpenCol(),
    );
  }
  onClickRevoke(): void {
    this.sell(
      '撤回',
      (logic) => !logic.stepStack.length && '无法撤回',
      (logic) => logic.revoke(),
    );
  }
  onClickUnlock(): void {
    this.sell(
      '解锁',
      (logic) => !logic.hasLockedCol() && '没有格子可解锁',
      (logic) => logic.unlock(),
    );
  }
  onClickTip(): void {
    this.sell(
      '提示',
      (logic) => {
        if (logic.tipInfo) return '已显示提示';
        if (logic.getCanDragInfo()) return false;
        // Before refusing, shows an empty column if there is one, since getCanDragInfo leaves such
        // moves out.
        logic.pointAtFreeCol();
        return '当前无可移动牌';
      },
      (logic) => logic.showTip(logic.getCanDragInfo()!),
    );
  }

  private sell(
    name: string,
    refuse: (logic: SpiderCardGameLogic) => string | false,
    apply: (logic: SpiderCardGameLogic) => void,
  ): void {
    // Read once, so that the test, the readiness check and the action all concern the same stage.
    // Without a stage the click does nothing.
    const logic = this.levelLogic;
    if (logic)
      this.useTool({
        reason: '',
        name,
        refuse: () => refuse(logic),
        isReady: () => logic.isAtRest,
        apply: () => apply(logic),
      });
  }
}
