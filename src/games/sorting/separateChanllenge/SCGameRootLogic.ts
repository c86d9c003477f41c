/*
 * Connects the undo and shuffle buttons with the running board. Each click hands useTool a reason,
 * a refusal, a readiness test and the action, all of which look up levelLogic when they are
 * called.
 */
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import SCGameLogic from './SCGameLogic';

/** Leads through the two boards and sells undo and shuffle. */
export default class SCGameRootLogic extends ToolRoot<SCGameLogic> {
  protected readonly logicType = SCGameLogic;
  private readonly isReady = () => !this.levelLogic?.isMoving;

  get btnCheHui(): Node {
    return this.btnGroup.child('撤回')!;
  }

  override onUpdateFrameLoop(): void {
    // Follows the board in each frame, so the child shows only while there is a step to undo.
    this.btnCheHui.children[0].active = !!this.levelLogic?.getIsCanWithdraw();
  }

  onClickCheHui(): void {
    this.useTool({
      reason: '硬币分类撤回',
      // Gives false when the tool may be used, otherwise the words for the refusal.
      refuse: () => !this.levelLogic?.getIsCanWithdraw() && '无法再撤回了',
      isReady: this.isReady,
      apply: () => this.levelLogic?.withdrawStep(),
    });
  }
  onClickMix(): void {
    this.useTool({
      reason: '硬币分类洗牌',
      refuse: () => !this.levelLogic?.canMix() && '没有混色的槽，不用洗牌',
      isReady: this.isReady,
      apply: () => this.levelLogic?.mixAllNode(),
    });
  }
}
