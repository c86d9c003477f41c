/*
 * Moves one bullet and carries its mark for removal. `setDestroy` only raises the flag; the
 * manager sees it in its next update, takes the bullet out and calls `unuse`, which lowers the
 * flag for the next use and asks for a game-over check.
 */
import { App } from '../../../core/app/App';
import { DataUtil } from '../../../core/services/DataUtil';
import { Component, type Picture, type Point, Sprite } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { FSEventDef } from './FSEventDef';

export class FSBullet extends Component {
  textures: readonly Picture[] = [];
  needDestroy = false;

  private get body(): RigidBody {
    return this.node.get(RigidBody)!;
  }

  shoot(impulse: Point, gravity?: number, showsRandomPicture = true, clearsVelocity = true): void {
    const { body, textures } = this;
    // A reused bullet may still have its old speed, and an impulse would add to that.
    if (clearsVelocity) body.velocity = { x: 0, y: 0 };
    body.impulse(impulse);
    // Without a gravity, or with 0, the body keeps the scale it had.
    if (gravity) body.gravityScale = gravity;
    if (showsRandomPicture && textures.length)
      this.node.get(Sprite)!.picture = textures[DataUtil.randomMinToMax(0, textures.length - 1)];
  }
  setDestroy(): void {
    this.needDestroy = true;
  }
  /** In the next step, since a body can't be moved during its contacts. */
  updatePos(worldPos: Point, callback?: () => void): void {
    const { x, y } = this.node.parent!.toLocal(worldPos);
    this.scheduleOnce(() => {
      this.node.x = x;
      this.node.y = y;
      this.body.awake = true;
      callback?.();
    });
  }
  unuse(): void {
    this.needDestroy = false;
    App.inst.dispatchEventWith(FSEventDef.CheckGameOver);
  }
}
