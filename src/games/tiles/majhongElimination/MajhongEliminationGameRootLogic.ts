/*
 * Connects the tool keys with the stage being played. Each key hands sell a refusal, a reason and
 * an action, and the action reaches the current stage. The marks on the keys follow the stage's
 * news about its bar, and two of the refusals read those same marks, so the marks also decide what
 * may be used.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { type Tool, ToolRoot } from '../../../kits/stages/ToolRoot';
import { MajhongEliminationGameLogic } from './MajhongEliminationGameLogic';
import { type BarNews, updateVideoBtn } from './things';

/** Leads through the two stages and sells undo, moving out, shuffle and one more slot. */
export class MajhongEliminationGameRootLogic extends ToolRoot<MajhongEliminationGameLogic> {
  protected readonly logicType = MajhongEliminationGameLogic;

  get isAddPos(): boolean {
    return !!this.levelLogic?.isAddOne;
  }

  override onLoad(): void {
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
    this.listenTo(App.inst, updateVideoBtn, this.onBarNews);
  }
  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    // A new stage sends no news until its bar changes, so the marks of the last stage are reset
    // here as for an empty bar.
    this.showMarks({ bottomLength: 0, outLength: 0 });
  }

  onClickMoveOut(): void {
    // Gives the message to show, or false when nothing stands in the way.
    const refuse = () => !this.mark('移除').active && '无法使用移除';
    this.sell({ reason: '麻将消消移出', refuse, apply: () => this.levelLogic?.onClickMoveOut() });
  }
  onClickMix(): void {
    const refuse = () => !this.levelLogic?.canShuffleHelp() && '打乱也凑不成三张，先撤回吧';
    this.sell({ reason: '麻将消消打乱', refuse, apply: () => this.levelLogic?.onClickMix() });
  }
  onClickBack(): void {
    const refuse = () => !this.mark('撤回').active && '无法再撤回了';
    this.sell({ reason: '麻将消消撤回', refuse, apply: () => this.levelLogic?.backOne() });
  }
  onClickAddPos(): void {
    const refuse = () => this.isAddPos && '无法继续增加格子';
    this.sell({ reason: '麻将消消加一格', refuse, apply: () => this.levelLogic?.addContainerPos() });
  }

  private sell(tool: Tool): void {
    const logic = this.levelLogic;
    // Holds on to the stage in which the key was pressed, and lets the tool work only while that
    // stage is at rest.
    if (logic) this.useTool({ ...tool, isReady: () => logic.isAtRest });
  }
  private mark(key: string): Node {
    // The key is the name given to toolKeys in the level; a name changed in one place only would
    // not be found here.
    return this.btnGroup.find(`${key}/mark`)!;
  }
  private onBarNews({ data }: Event<BarNews>): void {
    this.showMarks(data);
  }
  private showMarks({ bottomLength, outLength }: BarNews): void {
    this.mark('撤回').active = bottomLength > 0;
    // Moving out is open only while no tile is set aside, so a second use has to wait until all of
    // them are back in play.
    this.mark('移除').active = bottomLength > 0 && !outLength;
    this.mark('加一格').active = !this.isAddPos;
  }
}
