/*
 * Each update moves the cannon and then counts towards the next shot, with a separate random timer
 * for each. The ranges are drawn from again whenever a stretch or a wait ends. While the speed
 * range is still [0, 0] the cannon stands still.
 */
import { DataUtil } from '../../../core/services/DataUtil';
import { FFCannonBase } from './FFCannonBase';
import { FFConstant } from './FFDef';

type Range = readonly [min: number, max: number];
const drawFrom = (range: Range) => DataUtil.randomMinToMax(...range);

/** The computer's cannon wanders to and fro and fires by chance. */
export class FFCannonAI extends FFCannonBase {
  velocityX: Range = [0, 0];
  orignDirection = 1;
  moveTime: Range = [0, 0];
  launchTime: Range = [0, 0];

  private curDirection?: number;
  private moveTimeCount = 0;
  private curMoveTimeCount = 0;
  private launchTimeCount = 0;
  private curLaunchTimeCount?: number;

  /**
   * Draws anew at every read, so the speed varies from frame to frame.
   */
  get curVelocityX(): number {
    return drawFrom(this.velocityX);
  }

  override onUpdate(dt: number): void {
    this.setPos(dt);
    this.setLaunch(dt);
  }

  private setPos(dt: number): void {
    if (this.curDirection !== undefined) this.moveTimeCount += dt;
    if (this.curDirection === undefined || this.moveTimeCount >= this.curMoveTimeCount) {
      this.moveTimeCount = 0;
      this.curMoveTimeCount = drawFrom(this.moveTime);
      // The first stretch follows orignDirection; a later one turns round.
      this.curDirection = this.curDirection === undefined ? this.orignDirection : -this.curDirection;
    }
    // The sign comes from curDirection alone, hence the abs. A speed of 2 over 0.02 seconds gives
    // 2 * 0.02 * 100 = 4 units.
    const dx = Math.abs(this.curVelocityX) * dt * FFConstant.VelocityMul * this.curDirection;
    if (this.setCannonPosX(dx)) this.curDirection *= -1;
  }

  private setLaunch(dt: number): void {
    // The recoil does not count towards the wait for the next shot.
    if (this.isLaunching) return;
    this.curLaunchTimeCount ??= drawFrom(this.launchTime);
    this.launchTimeCount += dt;
    if (this.launchTimeCount < this.curLaunchTimeCount) return;
    this.launchTimeCount = 0;
    this.curLaunchTimeCount = drawFrom(this.launchTime);
    this.startLaunch(true);
  }
}
