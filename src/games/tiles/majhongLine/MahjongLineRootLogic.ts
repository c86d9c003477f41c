/*
 * Connects the tool keys with the stage being played: each key builds a tool whose apply calls the
 * stage's logic. Undo and shuffle pass through useAtRest, because they change the tiles, while
 * time can be added during a link too. The stage's undo stack reports by the event
 * updateIsCanBack, which switches the mark on the undo key.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import type { Node } from '../../../engine';
import { type Tool, ToolRoot } from '../../../kits/stages/ToolRoot';
import { MahjongLineGameLogic } from './MahjongLineGameLogic';
import { updateIsCanBack } from './things';

/** Leads through the two stages and sells time, undo and shuffle. */
export class MahjongLineRootLogic extends ToolRoot<MahjongLineGameLogic> {
  protected readonly logicType = MahjongLineGameLogic;

  private get backMark(): Node {
    return this.btnGroup.find('撤回/mark')!;
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, updateIsCanBack, this.showBackMark);
  }
  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    // A new stage has nothing to undo yet, so a mark left from the one before must go.
    this.backMark.active = false;
  }

  onClickAddTime(): void {
    this.useTool({ reason: '麻将连连看加时', apply: () => this.levelLogic?.addTime() });
  }
  onClickBack(): void {
    // The mark doubles as the state: while it shows, this gives false and the undo goes ahead,
    // otherwise the text to refuse with.
    const refuse = () => !this.backMark.active && '无法再撤回了';
    this.useAtRest({ reason: '麻将连连看撤回', refuse, apply: () => this.levelLogic?.setBack() });
  }
  onCickMix(): void {
    this.useAtRest({ reason: '麻将连连看洗牌', apply: () => this.levelLogic?.mixNode() });
  }

  private useAtRest(tool: Tool): void {
    // Without a stage this counts as ready, and the optional calls in apply then do nothing.
    this.useTool({ ...tool, isReady: () => this.levelLogic?.isAtRest ?? true });
  }
  private showBackMark({ data }: Event<{ isCanBack: boolean }>): void {
    this.backMark.active = data.isCanBack;
  }
}
