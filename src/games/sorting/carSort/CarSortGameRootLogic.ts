/*
 * Connects the tool keys of the car game to the level being played. A click hands `useTool` a
 * reason and an action, and for undo and the extra lane also a refusal text and a readiness check
 * that waits for `isMoving` to end. Two flags hold the state: `isCanBack` follows the
 * `updateBtnBackVideo` event, and `isAddOne` is set once a lane is added.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { SoundMgr } from '../../../core/services/SoundMgr';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import CarSortGameLogic from './CarSortGameLogic';

/** Leads through the two stages and sells time, undo and, once a level, the locked lanes. */
export default class CarSortGameRootLogic extends ToolRoot<CarSortGameLogic> {
  protected readonly logicType = CarSortGameLogic;
  isAddOne = false;
  isCanBack = false;

  override onEnable(): void {
    this.listenTo(App.inst, 'updateBtnBackVideo', this.onUpdateBtnBackVideo);
    super.onEnable();
    SoundMgr.playMusic('bgm');
  }
  override onDisable(): void {
    super.onDisable();
    this.isAddOne = false;
  }
  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    // The flag belongs to the root, so a lane added in one stage leaves the next stage's level
    // with `canAddRoad` false, until `onDisable` clears it.
    this.levelLogic!.canAddRoad = !this.isAddOne;
  }
  onUpdateBtnBackVideo({ data }: Event<{ stepLength: number }>): void {
    // A `stepLength` of 1 still means that nothing can be undone; 2 is the first value that lights
    // the key.
    this.isCanBack = data.stepLength > 1;
    this.btnGroup.child('撤回')!.children[0].active = this.isCanBack;
  }

  clickAddTime(): void {
    this.useTool({ reason: '汽车排序加时', apply: () => this.levelLogic?.addTime() });
  }
  clickBack(): void {
    this.useTool({
      reason: '汽车排序撤回',
      refuse: () => !this.isCanBack && '无法再撤回了',
      isReady: () => !this.levelLogic?.isMoving,
      apply: () => this.levelLogic?.revoke(),
    });
  }
  clickAddRoad(): void {
    this.useTool({
      reason: '汽车排序加一格',
      refuse: () => this.isAddOne && '无法再添加了',
      isReady: () => !this.levelLogic?.isMoving,
      apply: () => {
        this.isAddOne = true;
        this.levelLogic?.addRoad();
      },
    });
  }
}
