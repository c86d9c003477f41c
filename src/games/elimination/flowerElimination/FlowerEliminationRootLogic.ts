import type { Event } from '../../../core/app/Event';
import { Label, type Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { FlowerEliminationGameLogic } from './FlowerEliminationGameLogic';

const adMaxTimes = 3;
const counts = { btnClean: 'cleanCount', btnPack: 'packCount', btnShuffle: 'shuffleCount' } as const;

export class FlowerEliminationRootLogic extends ToolRoot<FlowerEliminationGameLogic> {
  protected readonly logicType = FlowerEliminationGameLogic;

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.refreshBtnLabels();
  }

  onClickClearBoxes(): void {
    this.offer('btnClean', '无法清除', (logic) => !logic.isBoxesEmpty(), 'clearBoxFlowers');
  }
  onClickPack(): void {
    this.offer('btnPack', '无法装一盆', (logic) => logic.hasEmptyPot(), 'packOnePot');
  }
  onClickShuffle(): void {
    this.offer('btnShuffle', '无法打乱', (logic) => !logic.isFlowersEmpty(), 'shuffleAll');
  }

  private offer(
    key: keyof typeof counts,
    refusal: string,
    isOfUse: (logic: FlowerEliminationGameLogic) => boolean,
    tool: 'clearBoxFlowers' | 'packOnePot' | 'shuffleAll',
  ): void {
    const logic = this.levelLogic;
    if (!logic) return;
    this.useTool({
      name: tool,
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
      const left = adMaxTimes - (this.levelLogic?.[count] ?? 0);
      key.child('label')!.first(Label)!.text = `${left}/${adMaxTimes}`;
      if (!left) key.child('mark')!.active = false;
    }
  }
}
