/*
 * Runs the cannon's firing cycle. The start event sets the state and begins a recoil; when that
 * ends, the bullet is counted off and announced with its place and impulse, and the cannon then
 * fires again, rests or ends the game.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure, Label, type Node } from '../../../engine';
import { FSEventDef, type Shot } from './FSEventDef';

enum State {
  Start,
  Stop,
}

/** Fires one bullet at the end of each recoil, while the key is held and bullets are left. */
export class FSCannon extends Component {
  count = 20;
  cannonAngle = 0;
  shootPower = 100;
  bulletGravity = 1;
  speed = 1;
  state?: State;
  isShooting = false;
  private barrel!: Node;
  private figure!: Figure;

  get haveCount(): boolean {
    return this.count > 0;
  }

  override onLoad(): void {
    this.barrel = this.node.child('bg')!;
    this.barrel.angle = this.cannonAngle;
    this.figure = this.barrel.first(Figure)!;
    this.figure.timeScale = this.speed;
    this.showCount();
    this.listenTo(App.inst, FSEventDef.StartShoot, this.onStartShoot);
  }

  onStartShoot({ data }: Event<boolean>): void {
    this.state = data ? State.Start : State.Stop;
    if (data) this.shoot();
  }

  shoot(): void {
    // Pressing the key again during a recoil starts no second one; the running recoil reads the
    // new state when it ends.
    if (this.isShooting || !this.haveCount) return;
    this.isShooting = true;
    this.figure.play('sheji').onComplete = () => {
      this.isShooting = false;
      // The bullet is paid for only here, so letting go of the key in mid-recoil still fires it.
      // With one bullet left, the count drops to 0, the shot goes out and game over follows at
      // once.
      this.count--;
      this.showCount();
      this.dispatchCreateBullet();
      if (!this.haveCount) App.inst.dispatchEventWith(EventDef.GameOver);
      else if (this.state === State.Start) this.shoot();
      else this.figure.play('daiji', true);
    };
  }

  dispatchCreateBullet(): void {
    const { barrel, shootPower } = this;
    // The angle is read at each shot. Power 100 at 60 degrees gives an impulse of about (50,
    // 86.6).
    const angle = DataUtil.angleToRad(barrel.angle);
    const shot: Shot = {
      pos: barrel.child('shootPos')!.worldPlace,
      impulse: { x: shootPower * Math.cos(angle), y: shootPower * Math.sin(angle) },
      gravity: this.bulletGravity,
    };
    PlaySoundMgr.playSound('kaipao');
    App.inst.dispatchEventWith(FSEventDef.CreateBullet, shot);
  }

  private showCount(): void {
    this.node.first(Label)!.text = String(this.count);
  }
}
