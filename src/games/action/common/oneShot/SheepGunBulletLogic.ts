/*
 * Carries one shot from launch to verdict on a physics body. A launch arrives as RoleAnimComplete
 * or by a direct call of startKnife, which aims, pushes and starts the shooter's protection anew.
 * Contacts of the body then just make a sound and turn the picture, while overlaps with named
 * nodes decide, and isGameOver lets a single verdict out as BulletGameOver. A pause puts the
 * velocity aside, and a resume pushes along it again.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Collider, Component, type Point, tween } from '../../../../engine';
import type { RigidBody } from '../../../../engine/physics';
import { SheepGunEvent } from './SheepGunEvent';

/** In place; no direction stays none. */
function normalise(vector: Point): Point {
  // (3, 4) has length 5 and becomes (0.6, 0.8). For (0, 0) the divisor is 1, which keeps NaN out
  // of the vector.
  const length = Math.hypot(vector.x, vector.y) || 1;
  vector.x /= length;
  vector.y /= length;
  return vector;
}
/**
 * In degrees from the x axis: (0, 1) gives 90, (-1, 0) gives 180.
 */
const headingOf = ({ x, y }: Point) => (Math.atan2(y, x) * 180) / Math.PI;

/** The shot. The first named piece that it overlaps decides the level. */
export class SheepGunBulletLogic extends Component {
  knifeRigid!: RigidBody;
  knifeSpeedNum = 0;
  /** For so long after a launch it passes through the shooter. */
  protectRoleTime = 0.3;

  isCanKnifeRole = false;
  isGameOver = false;
  flyDev: Point = { x: 0, y: 0 };
  pauseFlyDev?: Point;

  override onLoad(): void {
    this.listenTo(App.inst, SheepGunEvent.RoleAnimComplete, this.startKnife);
    this.listenTo(App.inst, EventDef.PauseGame, this.onPauseGame);
    this.listenTo(App.inst, EventDef.ResumeGame, this.onResumeGame);
  }

  startKnife({ data }: { data: Point }): void {
    this.flyDev = normalise(data);
    this.node.angle = headingOf(data);
    // By now `data` itself has length 1, so a longer line on the screen gives no stronger push.
    this.push(data);
    this.isCanKnifeRole = false;
    this.scheduleOnce(this.endProtection, this.protectRoleTime);
  }
  getFlyDev(): Point {
    return this.flyDev;
  }

  onBeginContact(): void {
    PlaySoundMgr.playSound('tan');
    // The choice is made when the 0.05 s are over, so a goal scored in between still settles the
    // ball.
    this.scheduleOnce(() => (this.isGameOver ? this.settleInGoal() : this.turn()), 0.05);
  }

  onCollisionEnter({ node: { name } }: Collider): void {
    if (this.isGameOver) return;
    const win = name === 'wolf' || name === 'qiumen';
    if (!win && !(name === 'sheep' && this.isCanKnifeRole)) return;
    this.isGameOver = true;
    // A ball in the goal stays visible and awake; settleInGoal stops it after a contact.
    if (name !== 'qiumen') {
      this.knifeRigid.awake = false;
      this.node.active = false;
    }
    App.inst.dispatchEventWith(SheepGunEvent.BulletGameOver, win);
  }

  private readonly endProtection = () => {
    this.isCanKnifeRole = true;
  };

  private push({ x, y }: Point): void {
    const strength = this.knifeSpeedNum * 100;
    this.knifeRigid.force({ x: strength * x, y: strength * y }, { x: 0, y: 0 });
  }

  private turn(): void {
    this.flyDev = normalise(this.knifeRigid.velocity);
    this.node.children[0].angle = headingOf(this.flyDev);
  }

  private settleInGoal(): void {
    this.knifeRigid.awake = false;
    tween(this.node)
      .to(0.1, { y: 140 })
      .to(0.2, { y: 200 })
      .to(0.2, { y: 140 })
      .to(0.1, { y: 160 })
      .to(0.1, { y: 140 })
      .start();
  }

  private onPauseGame(): void {
    // A second pause must not take the standstill of the first for the flight.
    this.pauseFlyDev ??= this.knifeRigid.velocity;
    this.knifeRigid.velocity = { x: 0, y: 0 };
  }
  private onResumeGame(): void {
    // Just the direction of the kept velocity counts; the strength comes from knifeSpeedNum again.
    if (this.pauseFlyDev) this.push(normalise(this.pauseFlyDev));
    this.pauseFlyDev = undefined;
  }
}
