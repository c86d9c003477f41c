import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import BrainOnBusGameLogic from './BrainOnBusGameLogic';

/** Leads through the two stages and sells a wider bus, time and a seat for the head of the queue. */
export default class BrainOnBusRootLogic extends ToolRoot<BrainOnBusGameLogic> {
  protected readonly logicType = BrainOnBusGameLogic;

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickAddCol(): void {
    this.sell(
      '加一列',
      '无法添加',
      (logic) => logic.canAddCol(),
      (logic) => logic.addCol(),
    );
  }
  onClickAddTime(): void {
    this.useTool({ name: '加时', apply: () => this.levelLogic?.addTime() });
  }
  onClickSit(): void {
    this.sell(
      '入座',
      '无法操作',
      (logic) => logic.moveBusComplete && !!logic.headPlace(),
      (logic) => logic.sitOnePerson(),
    );
  }

  /** A reward that comes while the buses change waits for the next one. */
  private sell(
    name: string,
    refusal: string,
    isPossible: (logic: BrainOnBusGameLogic) => boolean,
    apply: (logic: BrainOnBusGameLogic) => void,
  ): void {
    const logic = this.levelLogic;
    if (logic)
      this.useTool({
        name,
        refuse: () => !isPossible(logic) && refusal,
        isReady: () => logic.moveBusComplete,
        apply: () => apply(logic),
      });
  }
}
