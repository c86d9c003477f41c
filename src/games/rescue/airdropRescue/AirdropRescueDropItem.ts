import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { assign } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { MouseJoint } from '../../../kits/physics/MouseJoint';

/** Of the collider by which the target area knows a crate. */
export const crateTag = 10;
/** Units a second. Piles may settle as slowly as that for half a minute. */
const creep = 6;

/** A crate: it hangs under its plane until it is dropped, and can be dragged from then on. */
export class AirdropRescueDropItem extends MouseJoint {
  isDroped = false;
  private gravityScale = 1;
  private home: Point = { x: 0, y: 0 };

  private get crateBody(): RigidBody {
    return this.node.get(RigidBody)!;
  }
  /** One that is held doesn't, however calm the finger. */
  get liesStill(): boolean {
    const { x, y } = this.crateBody.velocity;
    return !this.target && Math.hypot(x, y) < creep;
  }
  get isSunk(): boolean {
    return !this.target && this.node.y < 0;
  }

  override onLoad(): void {
    super.onLoad();
    this.home = { x: this.node.x, y: this.node.y };
    this.gravityScale = this.crateBody.gravityScale;
    assign(this.crateBody, { gravityScale: 0, simulated: false });
    this.node.get(BodyPolygon)!.sensor = true;
  }
  override lateUpdate(): void {
    if (!this.isDroped) assign(this.node, this.home);
  }

  dropDown(vx: number): void {
    const { crateBody: body, gravityScale } = this;
    this.isDroped = true;
    assign(body, { gravityScale, type: 'dynamic', simulated: true });
    this.node.get(BodyPolygon)!.sensor = false;
    body.awake = true;
    body.velocity = { x: vx, y: 0 };
  }

  /** The crate that wins has only just touched the camp: it comes down in it, whatever its swing was. */
  settle(x: number): void {
    this.target = undefined;
    assign(this.crateBody, {
      gravityScale: this.gravityScale,
      angularVelocity: 0,
      velocity: { x: 3 * (x - this.node.x), y: this.crateBody.velocity.y },
    });
  }

  /** A tap on a crate that still hangs is a tap on the sky. */
  override hitTest(point: Point): boolean {
    return this.isDroped && super.hitTest(point);
  }
  override onTouchBegan(event: TouchEvent): void {
    super.onTouchBegan(event);
    this.crateBody.gravityScale = 0;
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchEnd(event: TouchEvent): void {
    if (this.target) this.slowDown(this.target);
    super.onTouchEnd(event);
    this.crateBody.gravityScale = this.gravityScale;
  }

  /** Let go in full swing, it would fly past the place where the finger was lifted. */
  private slowDown(finger: Point): void {
    const { x, y } = this.crateBody.velocity;
    const speed = Math.hypot(x, y);
    const most = 2 * distance(this.node.toWorld(this.touchPos), finger);
    if (speed > most) this.crateBody.velocity = { x: (x * most) / speed, y: (y * most) / speed };
  }
}
