/*
 * Runs the keys around the sliding board: undo and reset go through useTool, which takes the
 * reason, the action and, for undo, a refusal and a readiness check. Whether an undo is possible
 * is kept in no field but in the visibility of the undo key's badge, set by the IsCanBack event
 * and cleared when a stage is entered or reset.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { TipRoot } from '../../../kits/stages/TipRoot';
import BlocksUpgradeGameLogic from './BlocksUpgradeGameLogic';

/** Leads through the two stages and sells tip, undo and reset. */
export default class BlocksUpgradeRootLogic extends TipRoot<BlocksUpgradeGameLogic> {
  protected readonly logicType = BlocksUpgradeGameLogic;
  protected readonly tipReason = '方块升级提示';
  btnBack!: Node;

  override onLoad(): void {
    super.onLoad();
    // Must be found first, since canBack writes through this node.
    this.btnBack = this.btnGroup.child('撤回')!;
    this.canBack = false;
    this.listenTo(App.inst, EventDef.IsCanBack, this.updateBtnBack);
    PlaySoundMgr.playMusic('bgm');
  }

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.canBack = false;
  }
  updateBtnBack({ data }: Event<{ isCanBack: boolean }>): void {
    this.canBack = data.isCanBack;
  }

  onClickBack(): void {
    this.useTool({
      reason: '方块升级撤回',
      refuse: () => !this.canBack && '无法再撤回了',
      // An undo clicked during a slide waits until the blocks rest.
      isReady: () => !this.levelLogic?.isMoving,
      apply: () => this.levelLogic?.startBack(),
    });
  }
  onClickReset(): void {
    this.useTool({
      reason: '方块升级重置',
      apply: () => {
        this.enterLevel(this.curSubLevel);
        CommonTipSystem.showCommonTip('重置成功');
        // The stage has begun anew, with no swipe to take back.
        this.canBack = false;
      },
    });
  }

  /** Told by the badge of the key. */
  private get canBack(): boolean {
    return this.btnBack.children[0].active;
  }
  private set canBack(can: boolean) {
    this.btnBack.children[0].active = can;
  }
}
