import { App } from '../../../core/App';
import { CommonTipSystem } from '../../../core/CommonTipSystem';
import type { Event } from '../../../core/Event';
import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import { SoundMgr } from '../../../core/SoundMgr';
import { UIDef } from '../../../core/UIDef';
import { UIWind } from '../../../core/UIWind';
import type { Node } from '../../../engine';
import { EventDef } from '../../../flow/EventDef';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import BlocksUpgradeGameLogic from './BlocksUpgradeGameLogic';

/** Leads through the two stages and sells tip, undo and reset. */
export default class BlocksUpgradeRootLogic extends ToolRoot<BlocksUpgradeGameLogic> {
  protected readonly logicType = BlocksUpgradeGameLogic;
  btnTip!: Node;
  btnBack!: Node;
  /** The tip of the first stage, and that of the second, is paid for. */
  isShowTip_1 = false;
  isShowTip_2 = false;

  onLoad(): void {
    super.onLoad();
    this.btnTip = this.btnGroup.child('答案')!;
    this.btnBack = this.btnGroup.child('撤回')!;
    this.canBack = false;
    App.inst.on(EventDef.IsCanBack, this.updateBtnBack, this);
    PlaySoundMgr.playMusic('bgm');
  }
  onDisable(): void {
    super.onDisable();
    App.inst.off(EventDef.IsCanBack, this.updateBtnBack, this);
  }

  updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.canBack = false;
  }
  updateBtnBack({ data }: Event<{ isCanBack: boolean }>): void {
    this.canBack = data.isCanBack;
  }

  /** Who has paid for the first tip sees the second once for nothing. */
  onClickTip(): void {
    const isFirst = this.curSubLevel === 1;
    const isFree = !isFirst && !this.isShowTip_2 && !this.tipBadge.active;
    if (isFree || (isFirst ? this.isShowTip_1 : this.isShowTip_2)) {
      SoundMgr.playSound('click');
      if (isFree) this.tipBadge.active = true;
      this.showTip();
      return;
    }
    this.useTool({
      reason: isFirst ? '方块升级提示1' : '方块升级提示2',
      apply: () => {
        if (isFirst) this.isShowTip_1 = true;
        else this.isShowTip_2 = true;
        this.tipBadge.active = false;
        this.showTip();
      },
    });
  }
  onClickBack(): void {
    this.useTool({
      reason: '方块升级撤回',
      refuse: () => !this.canBack && '无法再撤回了',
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
        this.canBack = false;
      },
    });
  }

  private showTip(): void {
    UIWind.show(UIDef.Urls.UI.GameTipUI);
  }
  private get tipBadge(): Node {
    return this.btnTip.children[0];
  }
  /** Told by the badge of the key. */
  private get canBack(): boolean {
    return this.btnBack.children[0].active;
  }
  private set canBack(can: boolean) {
    this.btnBack.children[0].active = can;
  }
}
