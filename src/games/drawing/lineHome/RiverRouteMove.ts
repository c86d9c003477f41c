import { Figure } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { RouteMove } from '../../../kits/moving/RouteMove';
import { RiverLoseType, RiverMoveDir, type RiverWayPoint } from './RiverDef';
import { RiverGameLogic } from './RiverGameLogic';

/** Walks a drawn route, faces its way and moves the figure. */
export class RiverRouteMove extends RouteMove<RiverWayPoint> {
  moveDir = RiverMoveDir.左右;
  zhuangcheAniIsLoop = true;
  /** Set where two routes cross, so that both walkers get there at the same moment. */
  staticSpeed?: number;
  private figure?: Figure;
  private animation = '';

  set spineSpeed(pace: number) {
    if (this.figure) this.figure.timeScale = pace;
  }

  override onLoad(): void {
    this.figure = this.node.first(Figure);
    this.playAnimation('daiji');
  }

  override setMoveConfig(): void {
    super.setMoveConfig();
    const { point, time } = this.wayPoints![this._wayPointIndex];
    const { touchTime, isSameSpeed } = RiverGameLogic.inst;
    // A point without a time of its own has no pace to replay.
    const pace = isSameSpeed || !time ? 1 : distance(this.node, point) / time;
    this.moveSpeed = touchTime * (this.staticSpeed || pace);
  }
  beforeMoveCallback(): void {
    if (this.moveDir === RiverMoveDir.左右) this.setScaleX();
    else this.setAngle();
    this.playAnimation('yidong');
  }
  moveAllCallback(): void {
    this.playAnimation('daiji');
  }

  playWinAni(): void {
    this.playAnimation('shengli');
  }
  playLoseAni(type: RiverLoseType): void {
    this.playAnimation(type === RiverLoseType.Collision ? 'zhuangche' : 'shibai');
  }
  playAnimation(name: string, loop = true, onComplete?: () => void): void {
    const { figure } = this;
    if (!figure) {
      onComplete?.();
      return;
    }
    const again = loop && (name !== 'zhuangche' || this.zhuangcheAniIsLoop);
    if (again && name === this.animation) return;
    if (name !== 'yidong') this.spineSpeed = 1;
    this.animation = name;
    const play = figure.play(name, again);
    if (!again) play.onEnd = onComplete;
  }

  /** The figure goes, and what it has turned into comes. */
  changeSpine(): void {
    if (this.figure) this.figure.node.active = false;
    const changed = this.node.child('changeSpine');
    if (!changed) {
      console.error('没有找到变身的动画！');
      return;
    }
    changed.active = true;
    this.figure = changed.first(Figure);
    this.playAnimation('shengli', true);
  }
}
