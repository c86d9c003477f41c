/*
 * Keeps track of what holds a ring or a clasp, and sends it off when nothing does. Collisions with
 * hold colliders change `connectNodeArr` and are passed on through `App.inst`, so that closed
 * rings and clasps can keep their own counts. Nothing leaves on a collision alone:
 * `checkNodeConnect` looks at the counts when that event arrives. A ring then flies off and
 * reports `RingMoveOut`, while a clasp merely fades and is destroyed.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Collider, Component, type Node, type Point, tween } from '../../../engine';
import { holdTag, RingEvent } from './RingRemovalDef';

/** A ring that is turned, a closed one that grips others, or a clasp. Each leaves once nothing holds it. */
export class RRRingNodeLogic extends Component {
  isStableRing = false;
  isLockCatch = false;
  tweenTime = 0.3;
  movePos: Point = { x: 0, y: 0 };
  moveDis = 300;
  /** The end of the way, in which whatever leaves fades. */
  fadeTime = 0.1;
  /** What holds it now; of a clasp, the rings that hung in it at the start. */
  connectNodeArr: Node[] = [];
  /** The grips of a closed ring that have been let go. */
  readonly releaseNode = new Set<Node>();
  lockCatchNum = 0;
  isRemove = false;
  isShaking = false;

  get connectReleaseNum(): number {
    return this.releaseNode.size;
  }

  override onLoad(): void {
    // Needs `connectNodeArr` to be filled before the node loads.
    if (this.isLockCatch) this.lockCatchNum = this.connectNodeArr.length;
    this.listenTo(App.inst, RingEvent.checkNodeConnect, this.checkNodeConnect);
    this.listenTo(App.inst, RingEvent.onCollisionEnter, this.onCollisionEnterFun);
    this.listenTo(App.inst, RingEvent.onCollisionExit, this.onCollisionExitFun);
  }

  onCollisionEnter({ tag, node }: Collider): void {
    if (tag !== holdTag || this.connectNodeArr.includes(node)) return;
    this.connectNodeArr = [...this.connectNodeArr, node];
    App.inst.dispatchEventWith(RingEvent.onCollisionEnter, { exitNode: node });
  }
  onCollisionExit({ tag, node }: Collider): void {
    if (tag !== holdTag || !this.connectNodeArr.includes(node)) return;
    this.connectNodeArr = this.connectNodeArr.filter((hold) => hold !== node);
    App.inst.dispatchEventWith(RingEvent.onCollisionExit, { exitNode: node });
  }
  onCollisionEnterFun({ data: { exitNode } }: Event<{ exitNode: Node }>): void {
    this.releaseNode.delete(exitNode);
    if (this.isLockCatch && exitNode === this.node) this.lockCatchNum++;
  }
  onCollisionExitFun({ data: { exitNode } }: Event<{ exitNode: Node }>): void {
    if (this.isStableRing && this.connectNodeArr.includes(exitNode)) this.releaseNode.add(exitNode);
    if (this.isLockCatch && exitNode === this.node) this.lockCatchNum--;
  }

  checkNodeConnect(): void {
    // An open ring gains no entries in `releaseNode`, so its holds are simply those it touches. A
    // closed one with two grips stays while one is let go, 2 - 1, and leaves at 2 - 2.
    const holds = this.isLockCatch ? this.lockCatchNum : this.connectNodeArr.length - this.connectReleaseNum;
    if (this.isRemove || holds !== 0) return;
    // Set first, so that another check during the departure returns at once.
    this.isRemove = true;
    this.removePolygon();
    if (this.isLockCatch) this.tweenDis();
    else this.tweenMove();
  }
  removePolygon(): void {
    // Grips are child nodes with their own colliders, so each collider is taken from the node that
    // carries it.
    for (const collider of this.node.all(Collider)) collider.node.removeComponent(collider);
  }

  tweenMove(): void {
    this.flyOff(this.node);
  }
  tweenDis(): void {
    PlaySoundMgr.playSound('开槽');
    tween(this.node)
      .to(this.tweenTime, { opacity: 0, scale: 1.4 })
      .call(() => this.node.destroy())
      .start();
  }
  tweenShake(): void {
    // A second shake begun in mid-swing would take the tilted angle for the one to return to.
    if (this.isShaking) return;
    this.isShaking = true;
    PlaySoundMgr.playSound('cuowu');
    const { angle } = this.node;
    const shake = tween(this.node);
    for (let i = 0; i < 3; i++)
      shake
        .to(0.05, { angle: angle + 10 })
        .to(0.1, { angle: angle - 10 })
        .to(0.05, { angle });
    shake
      .call(() => {
        this.isShaking = false;
      })
      .start();
  }

  /** Sends the ring, or what stands for it, towards `movePos`; then the ring counts as gone. */
  protected flyOff(mover: Node): void {
    const { node, movePos } = this;
    // Stretches or shortens the way to `moveDis`, whatever the distance to `movePos`. From (100,
    // 0) towards (300, 100) is about 224, so the share is 1.34 and the end lies near (368, 134).
    // With no distance the 1 avoids a division by zero and the mover aims at the ring's own place.
    const share = this.moveDis / (Math.hypot(movePos.x - node.x, movePos.y - node.y) || 1);
    const [x, y] = [node.x + (movePos.x - node.x) * share, node.y + (movePos.y - node.y) * share];
    PlaySoundMgr.playSound('xiaomubiao');
    tween(mover)
      .delay(0.1)
      .to(this.tweenTime, { x, y })
      .call(() => App.inst.dispatchEventWith(RingEvent.RingMoveOut, { moveNode: node }))
      .start();
    // Runs beside the first tween and ends with it: with a `tweenTime` of 0.3 and a `fadeTime` of
    // 0.1, the fade lasts from 0.3 to 0.4.
    tween(mover)
      .delay(0.1 + this.tweenTime - this.fadeTime)
      .call(() => this.fades())
      .to(this.fadeTime, { opacity: 0 })
      .start();
  }

  protected fades(): void {}
}
