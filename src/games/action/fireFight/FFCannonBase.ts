import { App } from '../../../core/app/App';
import { DataUtil } from '../../../core/services/DataUtil';
import { Component, ease, Figure, type Point, stopTweens, tween } from '../../../engine';
import { FFBallType, FFCannonState, FFEvent, type Launch } from './FFDef';

/** How far beside the cannon its gunner stands, and up to where there is room for that. */
const beside = 86;
const roomBeside = 230;

/** A cannon that slides along its edge of the field. Its ball leaves at the end of the recoil. */
export class FFCannonBase extends Component {
  cannonType = FFBallType.Self;
  launchBallVelocity: Point = { x: 0, y: 1 };
  launchTimeout = 0.1;
  isLaunching = false;
  private side = -1;
  private _state = FFCannonState.Idle;

  get state(): FFCannonState {
    return this._state;
  }
  set state(state: FFCannonState) {
    if (state === this._state) return;
    this._state = state;
    if (state === FFCannonState.Idle) this.playIdle();
    else this.startLaunch();
  }
  get worldPos(): Point {
    return this.node.worldPlace;
  }

  onUpdate(_dt: number): void {}

  /** Tells whether it has hit an edge. */
  setCannonPosX(dx: number): boolean {
    const { node } = this;
    const most = (node.parent!.width - node.width) / 2;
    const wanted = node.x + dx;
    node.x = DataUtil.clamp(-most, most, wanted);
    this.seatGunner();
    return Math.abs(wanted) > most;
  }

  /** Whoever serves the cannon stands beside it, never off the table. */
  private seatGunner(): void {
    const { x } = this.node;
    const side = Math.abs(x) < roomBeside ? this.side : -Math.sign(x);
    const gunner = this.node.child('gunner');
    // It has jumped clear in the frame that decides, which all cannons still finish.
    if (side === this.side || !gunner) return;
    this.side = side;
    tween(gunner)
      .to(0.2, { x: side * beside })
      .start();
  }

  startLaunch(once = false): void {
    if (this.isLaunching) return;
    this.isLaunching = true;
    this.node.first(Figure)!.play('putong_kaipao').onComplete = () => {
      this.isLaunching = false;
      const pos = this.node.child('LaunchPos')!.worldPlace;
      const launch: Launch = { type: this.cannonType, pos, velocity: this.launchBallVelocity };
      App.inst.dispatchEventWith(FFEvent.LaunchBall, launch);
      if (once || this.state === FFCannonState.Idle) this.playIdle();
      else this.scheduleOnce(this.launchAgain, this.launchTimeout);
    };
  }
  playIdle(): void {
    if (!this.isLaunching) this.node.first(Figure)!.play('daiji', true);
  }

  /** The cannon is gone; its gunner jumps clear and stays to see how it ends. */
  blowUp(): void {
    const gunner = this.node.child('gunner')!;
    // It may still be changing sides.
    stopTweens(gunner);
    gunner.moveTo(this.node.parent!, 'pose');
    tween(gunner).by(0.18, { y: 70 }, ease.quadOut).by(0.2, { y: -70 }, ease.quadIn).start();
    this.node.active = false;
  }

  private readonly launchAgain = () => this.startLaunch();
}
