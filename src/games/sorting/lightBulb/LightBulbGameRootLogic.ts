/*
 * Connects the tool buttons with the running stage. The stage reports its number of states through
 * recordNum, which shows or hides a node on the undo button, and that visibility also decides
 * whether undo is refused. The field isAddCon outlives a stage and is handed to each new one as
 * canAddContainer.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import LightBulbGameLogic from './LightBulbGameLogic';

/** Leads through the two stages and sells undo, time and one case a level. */
export default class LightBulbGameRootLogic extends ToolRoot<LightBulbGameLogic> {
  protected readonly logicType = LightBulbGameLogic;
  isAddCon = false;
  /**
   * Undo and the extra case both change the recorded states, so they wait until no batteries are
   * moving.
   */
  private readonly isReady = () => !this.levelLogic?.isMoving;

  get backVideoNode(): Node {
    return this.btnGroup.child('撤回')!.children[0];
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, 'recordNum', this.onRecordNum);
  }
  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.levelLogic!.canAddContainer = !this.isAddCon;
  }
  onRecordNum({ data }: Event<{ recordNum: number }>): void {
    this.backVideoNode.active = data.recordNum > 1;
  }

  onClickAddTime(): void {
    this.useTool({ reason: '点亮灯泡加时', apply: () => this.levelLogic?.addTime() });
  }
  onClickAddContainer(): void {
    this.useTool({
      reason: '点亮灯泡加一格',
      refuse: () => this.isAddCon && '不能再加了',
      isReady: this.isReady,
      apply: () => {
        // Stays false when there is no stage, so the one extra case is not used up for nothing.
        this.isAddCon = !!this.levelLogic;
        this.levelLogic?.addContainer();
      },
    });
  }
  onClickBack(): void {
    this.useTool({
      reason: '点亮灯泡撤回',
      refuse: () => !this.backVideoNode.active && '不能再撤回了',
      isReady: this.isReady,
      apply: () => this.levelLogic?.revoke(),
    });
  }
}
