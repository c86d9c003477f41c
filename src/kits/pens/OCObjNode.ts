/*
 * Turns a tap on a pen into a slide of its clip or of the pen itself. A pen that gets through is
 * destroyed, takes its locks along and asks for a check of the game. One whose clip hits something
 * is stopped by OCClipNode, shakes, and slides back home. The input block opened at the start
 * lasts until either way is finished.
 */
import { App } from '../../core/app/App';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { type Point, PolygonCollider, type TouchEvent } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { placeOf } from '../input/isTap';
import { TouchBase } from '../input/TouchBase';
import { nudge } from '../screen/nudge';
import { slide, swing } from './motions';
import { OCClipNode } from './OCClipNode';
import type { OCLockNode } from './OCLockNode';
import { PenEventDef } from './PenEventDef';

/** A pen: a tap slides it off the table, a tap on its clip slides the clip off the pen. */
export class OCObjNode extends TouchBase {
  /** In the parent's space. */
  penMoveEndPos: Point = { x: 0, y: 0 };
  penMoveSpeed = 500;
  isShakeX = true;
  shakeExtent = 5;
  /**
   * Seconds for one half of a swing: with 3 swings of 0.1 each way the shake lasts 0.6.
   */
  shakeTime = 0.1;
  shakeCount = 3;
  connectLockArr: OCLockNode[] = [];
  isPenLeaved = false;
  isPenMoving = false;
  private isShaking = false;
  private home!: Point;
  private clip!: OCClipNode;

  override onLoad(): void {
    super.onLoad();
    // Kept from the start, because a stopped pen has to return exactly here.
    this.home = { x: this.node.x, y: this.node.y };
    this.clip = this.node.child('clip')!.get(OCClipNode)!;
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (this.isPenLeaved || event.interrupted) return;
    if (this.checkClickInClip(placeOf(event))) this.clip.clipMove();
    else this.penMove();
  }

  /**
   * Once the clip has left, the whole pen answers for itself.
   */
  checkClickInClip(location: Point): boolean {
    return !this.clip.isClipLeaved && pointInPolygon(location, this.clip.clipPolygon);
  }

  /** Rid of its clip, it waits for a tap of its own. */
  showWayOut(): void {
    const { node, penMoveEndPos: end } = this;
    // Scales the way to 20 units: for an end 300 across and 400 up the distance is 500, the share
    // 0.04 and the nudge (12, 16).
    const share = 20 / Math.hypot(end.x - node.x, end.y - node.y);
    nudge(node, { x: share * (end.x - node.x), y: share * (end.y - node.y) });
  }

  penMove(): void {
    if (this.isPenMoving) return;
    const { node } = this;
    this.isPenMoving = true;
    App.inst.dispatchEventWith(PenEventDef.OpenInputBlock);
    // The pen has no collision handler of its own; its clip reports for it, and only while this is
    // set.
    this.clip.isCheckCollision = true;
    PlaySoundMgr.playSound('slide');
    slide(node, this.penMoveEndPos, this.penMoveSpeed)
      .call(() => {
        App.inst.dispatchEventWith(PenEventDef.HideInputBlock);
        node.active = false;
        node.removeComponent(node.get(PolygonCollider)!);
        node.destroy();
        this.isPenLeaved = true;
        this.isPenMoving = false;
        this.destroyLockNodes();
        // Sent last, when isPenLeaved is set and the locks have lost their colliders, so that
        // listeners find the pen gone.
        App.inst.dispatchEventWith(PenEventDef.CheckGameOver);
      })
      .start();
  }

  /**
   * Called by the clip, which has already stopped the slide and cleared isPenMoving; penMoveBack
   * needs that to get past its guard.
   */
  penShake(): void {
    if (this.isShaking) return;
    this.isShaking = true;
    const [x, y] = this.isShakeX ? [this.shakeExtent, 0] : [0, this.shakeExtent];
    swing(this.node, x, y, this.shakeTime, this.shakeCount)
      // The last swing may touch the obstacle anew; reported after the return has begun, that would stop it for ever.
      .delay(1 / 30)
      .call(() => {
        this.isShaking = false;
        this.penMoveBack();
      })
      .start();
  }

  penMoveBack(): void {
    console.log('笔回到原位');
    if (this.isPenMoving) return;
    this.isPenMoving = true;
    // Collisions count on the way back too: another one stops the pen, shakes it and sends it home
    // again.
    this.clip.isCheckCollision = true;
    slide(this.node, this.home, this.penMoveSpeed)
      .call(() => {
        App.inst.dispatchEventWith(PenEventDef.HideInputBlock);
        this.isPenMoving = false;
      })
      .start();
  }

  destroyLockNodes(): void {
    const { home, penMoveEndPos: end } = this;
    // Measured from home, as the pen already stands at its end and the difference from there would
    // be zero.
    for (const lock of this.connectLockArr) lock.destroyLockNode({ x: end.x - home.x, y: end.y - home.y });
  }
}
