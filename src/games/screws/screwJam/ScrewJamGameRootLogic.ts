import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { SoundMgr } from '../../../core/services/SoundMgr';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import ScrewJamGameLogic from './ScrewJamGameLogic';

/** Leads through the stages and sells the sixth slot and a filled box. */
export default class ScrewJamGameRootLogic extends ToolRoot<ScrewJamGameLogic> {
  protected readonly logicType = ScrewJamGameLogic;
  /** Once a level; a later stage gets its sixth slot only by a revive. */
  isAddWaitPos = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
  }
  override onEnable(): void {
    super.onEnable();
    SoundMgr.playMusic('bgm');
  }

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.levelLogic!.canAddWaitPos = !this.isAddWaitPos;
  }

  onClickAddPos(): void {
    this.useTool({
      reason: '螺钉装箱加位置',
      refuse: () => this.isAddWaitPos && '没有可增加位置了',
      // A loss that is being shown is undone only by its own window.
      apply: () => !this.levelLogic?.isGameOver && this.onGameRevive(),
    });
  }
  onClickSendBox(): void {
    const { levelLogic } = this;
    if (!levelLogic) return;
    const wasFull = !levelLogic.need;
    this.useTool({
      reason: '螺钉装箱装满',
      // Who presses at a full box hears so. Else the reward waits for the next box that takes screws, if one comes.
      isReady: () => levelLogic.isJamOpen || (!levelLogic.need && (wasFull || levelLogic.isLastJam)),
      apply: () => levelLogic.clickSendBox(),
    });
  }

  onGameRevive(): void {
    this.isAddWaitPos = true;
    this.btnGroup.children[0].children[0].active = false;
    this.levelLogic?.addWaitPos();
  }
}
