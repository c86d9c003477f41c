/*
 * Translates the velocity of a character's body into its animation and facing on each update,
 * until a won or lost pose is on.
 */
import type { Point } from '../../../engine';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { DLPConstant } from '../common/rope/DLPDef';
import { DLPSpineObject } from '../common/rope/DLPSpineObject';

const { Idle, Move, Win, Lose } = DLPConstant.SpineAni;

/** A character with a body, who walks while that moves. */
export class DLPMovePlayerBase extends DLPSpineObject {
  polygonPoints: readonly Point[] = [];
  rigidBody!: RigidBody;

  override onLoad(): void {
    this.polygonPoints = this.node.get(BodyPolygon)!.points;
    this.rigidBody = this.node.get(RigidBody)!;
    super.onLoad();
  }

  onUpdate(): void {
    const { x, y } = this.rigidBody.velocity;
    this.playAnimation(x || y ? Move : Idle, true);
    // A purely vertical velocity leaves the last facing; x = -3 gives scaleX -1.
    if (x) this.node.scaleX = Math.sign(x);
  }

  /**
   * After Win or Lose, further requests are dropped, so `onUpdate` can't overwrite the final pose.
   */
  override playAnimation(name: string, loop: boolean): void {
    if (this.curAniName !== Win && this.curAniName !== Lose) super.playAnimation(name, loop);
  }
}
