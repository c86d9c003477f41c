/*
 * Connects the tool buttons with the stage that is being played. Each tool is described to useTool
 * by a reason and an action, and two of them add a refusal and a condition for being ready. The
 * marks on the buttons follow the state of the stage: the undo mark shows whether there is a pour
 * to take back, the cup mark whether the extra cup is still to be had.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { PourWaterEvent } from '../../../kits/pouring/PourWaterEvent';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { PWPourWaterGameLogic } from './PWPourWaterGameLogic';

/** Leads through the two stages and sells the three aids. */
export class PWPourWaterRootLogic extends ToolRoot<PWPourWaterGameLogic> {
  protected readonly logicType = PWPourWaterGameLogic;
  /** The extra cup of this stage was taken. */
  isAddCup = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PourWaterEvent.UpdateBtn, this.updateShowBtnBack);
  }
  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  override enterLevel(stageNumber: number): void {
    super.enterLevel(stageNumber);
    this.isAddCup = false;
    this.markOf('增加瓶子').active = true;
  }
  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.updateShowBtnBack();
  }

  clickAddTime(): void {
    // Has no condition, so it may come during a pour; the stage then keeps its cover.
    this.useTool({ reason: '新倒水加时', apply: () => this.levelLogic?.addTime() });
  }
  clickBack(): void {
    this.useTool({
      reason: '新倒水撤回',
      // False lets the tool go on, a text refuses it. With no stage loaded it refuses as well.
      refuse: () => !this.levelLogic?.getIsCanBack() && '无法再回退到上一步了',
      isReady: this.rests,
      apply: () => {
        this.levelLogic?.backLastStep();
        this.updateShowBtnBack();
      },
    });
  }
  clickAddCup(): void {
    this.useTool({
      reason: '新倒水加瓶子',
      // One extra cup per stage: the flag is set on use and cleared on entering a stage.
      refuse: () => this.isAddCup && '无法再添加空瓶了',
      isReady: this.rests,
      apply: () => {
        this.isAddCup = true;
        this.markOf('增加瓶子').active = false;
        this.levelLogic?.addNewCup();
      },
    });
  }
  updateShowBtnBack(): void {
    // With no stage loaded the mark is hidden.
    this.markOf('撤回').active = this.levelLogic?.getIsCanBack() ?? false;
  }

  /**
   * An arrow function, so that it keeps its object when handed over as a bare value.
   */
  private readonly rests = () => !this.levelLogic?.isPouring;
  private markOf(tool: string): Node {
    return this.btnGroup.child(tool)!.children[0];
  }
}
