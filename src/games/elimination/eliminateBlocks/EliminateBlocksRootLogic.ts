/*
 * Offers the tool that turns the frame. A click goes through `useTool`, which gets the turn as a
 * callback, and the event then reaches both grid and frame. `isRotating` blocks further turns
 * until the frame calls `rotateFinish`.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { EBEventDef, type EdgeTurn } from './EBEventDef';
import { EliminateBlocksGameLogic } from './EliminateBlocksGameLogic';

export class EliminateBlocksRootLogic extends ToolRoot<EliminateBlocksGameLogic> {
  protected readonly logicType = EliminateBlocksGameLogic;
  isRotating = false;

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickRotate(): void {
    if (!this.isRotating) this.useTool({ reason: '消灭方块旋转', clicks: false, apply: () => this.rotate() });
  }

  private rotate(): void {
    // Checked again, because `useTool` decides when this runs.
    if (this.isRotating || !this.levelLogic) return;
    SoundMgr.playSound('close');
    this.isRotating = true;
    const rotateFinish = () => {
      this.isRotating = false;
    };
    // The grid swaps its colours at once, while the frame takes 0.35 s to follow.
    App.inst.dispatchEventWith(EBEventDef.EdgeRotate, { angle: -90, rotateFinish } satisfies EdgeTurn);
  }
}
