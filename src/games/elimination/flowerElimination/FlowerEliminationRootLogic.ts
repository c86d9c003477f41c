/*
 * Connects the three tool keys with the level's logic and shows how many uses are left. A press
 * goes through offer, which drops a repeated tap and hands useTool the refusal, the readiness test
 * and the action; the action then writes the labels anew. The use counts live in the level logic,
 * so updateLevelNode has to refresh the labels for a new level.
 */
import type { Event } from '../../../core/app/Event';
import { Label, type Node, type TouchEvent } from '../../../engine';
import { OneTap } from '../../../kits/input/OneTap';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { FlowerEliminationGameLogic } from './FlowerEliminationGameLogic';

const adMaxTimes = 3;
const counts = { btnClean: 'cleanCount', btnPack: 'packCount', btnShuffle: 'shuffleCount' } as const;

export class FlowerEliminationRootLogic extends ToolRoot<FlowerEliminationGameLogic> {
  protected readonly logicType = FlowerEliminationGameLogic;
  /** A double tap on a key would spend two of its few uses. */
  private readonly presses = new OneTap();

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.refreshBtnLabels();
  }

  onClickClearBoxes(event?: TouchEvent): void {
    this.offer('btnClean', '无法清除', (logic) => !logic.isBoxesEmpty(), 'clearBoxFlowers', event);
  }
  onClickPack(event?: TouchEvent): void {
    this.offer('btnPack', '无法装一盆', (logic) => logic.hasEmptyPot(), 'packOnePot', event);
  }
  onClickShuffle(event?: TouchEvent): void {
    this.offer('btnShuffle', '无法打乱', (logic) => !logic.isFlowersEmpty(), 'shuffleAll', event);
  }

  private offer(
    key: keyof typeof counts,
    refusal: string,
    isOfUse: (logic: FlowerEliminationGameLogic) => boolean,
    tool: 'clearBoxFlowers' | 'packOnePot' | 'shuffleAll',
    event?: TouchEvent,
  ): void {
    const logic = this.levelLogic;
    // A call without an event skips the double tap check.
    if (!logic || (event && this.presses.tap(event))) return;
    this.useTool({
      name: tool,
      // Gives false when the tool may be used, else the message. After three uses the count alone
      // refuses.
      refuse: () => (logic[counts[key]] >= adMaxTimes || !isOfUse(logic) || !logic.canTouch) && refusal,
      isReady: () => logic.isAtRest,
      apply: () => {
        logic[tool]();
        this.refreshBtnLabels();
      },
    });
  }

  private refreshBtnLabels(): void {
    for (const [name, count] of Object.entries(counts)) {
      const key = this.btnGroup.child(name)!;
      // Without a level logic the count is taken as 0, so the label reads 3/3.
      const left = adMaxTimes - (this.levelLogic?.[count] ?? 0);
      key.child('label')!.first(Label)!.text = `${left}/${adMaxTimes}`;
      if (!left) key.child('mark')!.active = false;
    }
  }
}
