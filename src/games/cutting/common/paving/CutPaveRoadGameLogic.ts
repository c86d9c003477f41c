/*
 * Runs a level in two phases: until closeDraw has set isEndDraw nobody moves, and from then on the
 * countdown and the walker advance together in each step. The walker reports the goal or a fall as
 * a GameOver event, which the base class turns into onWin or onLoss.
 */
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Node } from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';
import { PavingGameLogic } from './PavingGameLogic';

/** Cut ground falls and makes a road, on which somebody then walks to the goal. */
export class CutPaveRoadGameLogic extends PavingGameLogic {
  /** One motion or two; the second one goes on. */
  winAnimArr: readonly string[] = [];
  failAnimArr: readonly string[] = [];

  roleLoic!: CutPaveRoadRoleLogic;
  isRoleArriveEnd = false;

  override onLoad(): void {
    super.onLoad();
    this.roleLoic = this.node.first(CutPaveRoadRoleLogic)!;
  }

  override onUpdateFrameLoop(dt: number): void {
    const { roleRigidbody } = this.roleLoic;
    // The walker's own onUpdate isn't called any more after a win, so its sideways speed is
    // cancelled here. The vertical speed is kept, so that it can still drop onto the ground.
    if (this.isRoleArriveEnd) {
      roleRigidbody.velocity = { x: 0, y: roleRigidbody.velocity.y };
      return;
    }
    if (LevelOutcome.isDecided) return;
    this.closeDraw();
    if (!this.isEndDraw) return;
    this.countDown.onUpdate(dt);
    this.roleLoic.onUpdate(dt);
  }

  override onCountDownTimeFinish(): void {
    this.roleLoic.roleRigidbody.velocity = { x: 0, y: 0 };
    this.tellEnd({ result: this.isRoleArriveEnd });
  }

  protected onWin(): void {
    this.isRoleArriveEnd = true;
    this.showWin('shengli2');
  }
  protected onLoss(_endNode?: Node): void {
    this.roleLoic.playRoleAnimArr(this.failAnimArr, true);
  }
  protected showWin(sound: string): void {
    PlaySoundMgr.playSound(sound);
    this.roleLoic.playRoleAnimArr(this.winAnimArr, true);
    this.endSpine?.play('shengli', true);
  }
}
