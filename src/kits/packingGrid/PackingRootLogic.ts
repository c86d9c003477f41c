import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import type { Node } from '../../engine';
import { type Tool, ToolRoot } from '../stages/ToolRoot';
import { PackingGameLogic } from './PackingGameLogic';

/** Leads through the two stages of a packing game and sells the sixth slot, the swap and the fill. */
export abstract class PackingRootLogic extends ToolRoot<PackingGameLogic> {
  /** Videos are reported as this and the tool's name. */
  protected abstract readonly videoReason: string;
  /** The sixth slot can be bought in every stage, not once a level. */
  protected abstract readonly slotEveryStage: boolean;
  /** The tools that serve once have been used. */
  isAddWaitPos = false;
  isCanChange = false;
  protected readonly logicType = PackingGameLogic;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameRevive, this.onGameRevive);
    PlaySoundMgr.playMusic('bgm');
  }

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    if (this.slotEveryStage) this.isAddWaitPos = false;
    if (this.levelLogic) this.levelLogic.isSlotSold = this.isAddWaitPos;
  }

  onClickAddPos(): void {
    this.sell('加位置', { refuse: () => this.isAddWaitPos && '没有可增加位置了', apply: () => this.onGameRevive() });
  }
  onClickChangePos(): void {
    this.sell('交换', {
      refuse: () => this.isCanChange && '不能再交换位置了',
      apply: () => {
        this.isCanChange = true;
        this.hideBadge(1);
        this.levelLogic?.startChange();
      },
    });
  }
  onClickSendBox(): void {
    const { levelLogic } = this;
    const wasFull = levelLogic?.grid.isBoxFull;
    // Who presses at a full box hears so. Else those who were tapped for this one get in first.
    const isReady = () => !!levelLogic && (levelLogic.isRoomKnown || (!!wasFull && levelLogic.grid.isBoxFull));
    this.sell('装满', { isReady, apply: () => this.levelLogic?.clickSendBox() });
  }

  onGameRevive(): void {
    this.isAddWaitPos = true;
    this.hideBadge(0);
    this.levelLogic?.addWaitPos();
  }

  /** A reward that finds the stage lost waits for its revive. */
  private sell(name: string, { isReady = () => true, ...tool }: Pick<Tool, 'refuse' | 'isReady' | 'apply'>): void {
    const isPlayed = () => this.levelLogic?.isGameOver === false;
    if (isPlayed()) this.useTool({ ...tool, isReady: () => isPlayed() && isReady(), reason: this.videoReason + name });
  }
  private hideBadge(key: number): void {
    this.btnGroup.children[key].children[0].active = false;
  }
}
