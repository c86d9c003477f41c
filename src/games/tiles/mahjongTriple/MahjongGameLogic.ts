/*
 * Joins the tool keys to the stage being played: a key hands `useTool` a reason, a check that
 * answers a text if the tool must be refused, and the deed itself. The board tells of an opened
 * slot by an event on `App`, and the mark on the add key follows it, as it does when a stage
 * arrives.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { GamingData } from '../../../core/app/GamingData';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { generatedStages } from './generated';
import { MahjongBoard, slotOpened } from './MahjongBoard';

/** Leads through the two stages and sells undo, shuffle and one more slot. */
export class MahjongGameLogic extends ToolRoot<MahjongBoard> {
  protected readonly logicType = MahjongBoard;

  override onLoad(): void {
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
    this.listenTo(App.inst, slotOpened, this.markAddKey);
  }

  override enterLevel(stageNumber: number): void {
    const record = GamingData.curGameLevelConfig;
    // The record is replaced by a copy, not altered, before the base class enters the level.
    if (!record.arrayParam) GamingData.curGameLevelConfig = { ...record, arrayParam: generatedStages };
    super.enterLevel(stageNumber);
  }
  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.markAddKey();
  }

  onClickRefresh(): void {
    this.useTool({
      reason: '麻将洗牌',
      // Without a stage the call gives `undefined`, and its negation refuses too.
      refuse: () => !this.levelLogic?.canShuffleHelp() && '洗牌也凑不成三张，先撤回吧',
      apply: () => this.levelLogic?.shuffle(),
    });
  }
  onClickBack(): void {
    this.useTool({
      reason: '麻将撤回',
      refuse: () => !this.levelLogic?.canBackOne() && '没有可撤回麻将',
      apply: () => this.levelLogic?.backOne(),
    });
  }
  onClickAdd(): void {
    this.useTool({
      reason: '麻将加一格',
      refuse: () => this.levelLogic?.isAddOne && '无法继续增加格子',
      apply: () => this.levelLogic?.addContainerPos(),
    });
  }

  private markAddKey(): void {
    this.btnGroup.find('加一格/mark')!.active = !this.levelLogic?.isAddOne;
  }
}
