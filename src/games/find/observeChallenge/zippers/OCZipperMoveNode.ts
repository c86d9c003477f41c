/*
 * Runs a zipper's tab along its track and decides whether the zipper opens. A `start` event sends
 * the tab to `moveEndPos` with input blocked; on arrival the zipper fades, while a collision on
 * the way sends the tab home and plays the opening backwards. Either way the block is lifted once
 * the tab rests.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Collider, Component, type Node, type Point, PolygonCollider, stopTweens } from '../../../../engine';
import { slide } from '../../../../kits/pens/motions';
import { PenEventDef } from '../../../../kits/pens/PenEventDef';
import { OCZipperNode } from './OCZipperNode';
import { tabSpeed } from './zipper';

/**
 * Expects a direct child of the board's root. A higher index means that the zipper lies further
 * up.
 */
const layerOf = (zipper: Node) => zipper.parent!.children.indexOf(zipper);

/** A pull tab: it runs at the first touch, and is stopped by zippers that lie above its own. */
export class OCZipperMoveNode extends Component {
  /** In the zipper's space. */
  moveEndPos: Point = { x: 0, y: 0 };
  readonly moveSpeed = tabSpeed;
  isMoving = false;
  isCheckCollision = false;
  private home!: Point;
  private zipper!: OCZipperNode;

  override onLoad(): void {
    this.home = { x: this.node.x, y: this.node.y };
    this.zipper = this.node.parent!.get(OCZipperNode)!;
    this.node.on('start', this.moveToEnd, this);
  }

  moveToEnd(): void {
    const { node } = this;
    const collider = node.get(PolygonCollider);
    // Without its collider it has arrived, and only fades.
    if (this.isMoving || !collider) return;
    this.isMoving = true;
    App.inst.dispatchEventWith(PenEventDef.OpenInputBlock);
    this.isCheckCollision = true;
    this.zipper.playNormalAni();
    PlaySoundMgr.playSound('zip');
    slide(node, this.moveEndPos, this.moveSpeed)
      .call(() => {
        App.inst.dispatchEventWith(PenEventDef.HideInputBlock);
        App.inst.dispatchEventWith(PenEventDef.Freed, node.worldPlace);
        // With the collider gone, another `start` during the fade returns early in `moveToEnd`.
        node.removeComponent(collider);
        this.zipper.disappearNode();
        this.isMoving = false;
        this.isCheckCollision = false;
      })
      .start();
  }

  moveBack(): void {
    if (this.isMoving) return;
    this.isMoving = true;
    this.zipper.playReverseAni();
    slide(this.node, this.home, this.moveSpeed)
      .call(() => {
        this.zipper.playDaiji();
        App.inst.dispatchEventWith(PenEventDef.HideInputBlock);
        this.isMoving = false;
      })
      .start();
  }

  onCollisionEnter(other: Collider): void {
    // A tab whose zipper is child 2 runs on over child 1, but child 3 stops it.
    if (!this.isCheckCollision || !this.isMoving || layerOf(other.node) < layerOf(this.zipper.node)) return;
    // This has to be cleared before `moveBack`, which does nothing while a move is under way.
    this.isMoving = false;
    // Ends the forward slide, whose final callback would otherwise free this zipper.
    stopTweens(this.node);
    this.moveBack();
    other.node.get(OCZipperNode)?.zipperShake();
    // `moveBack` has set `isMoving` again, so this flag is what keeps the returning tab from being
    // stopped a second time.
    this.isCheckCollision = false;
    PlaySoundMgr.playSound('pengzhuang');
    App.inst.dispatchEventWith(PenEventDef.Stopped, this.node.worldPlace);
  }
}
