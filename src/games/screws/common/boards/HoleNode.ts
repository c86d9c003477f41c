/*
 * Tracks which boards overlap a hole, which ones its screw pins, and whether a screw sits in it.
 * Touches go out as events on the shared dispatcher, and news of pins and unlocking comes back the
 * same way, while collider callbacks keep the overlap list. ScrewHistory copies these three pieces
 * of state and writes them back on undo, so they must stay plain replaceable values.
 */
import type { Event } from '../../../../core/app/Event';
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import { BlockTouchUI } from '../../../../core/windows/BlockTouchUI';
import { UIDef } from '../../../../core/windows/UIDef';
import { UIWind } from '../../../../core/windows/UIWind';
import { type Collider, Component, type Node, stopTweens, tween } from '../../../../engine';
import { notYet } from '../../../../kits/input/notYet';
import { FunnyScrewGameEvent, type Pinned, type Released } from './FunnyScrewGameEvent';
import { ScrewGroupUtil } from './ScrewGroupUtil';

/** A hole in the wall: screws are welded to it and boards pinned. */
export class HoleNode extends Component {
  isLock = false;
  /** A screw sits in it. */
  isWeld = false;
  /** The boards that overlap it. */
  colliderNodeArr: Node[] = [];
  /** The boards that the screw placed in it has pinned. */
  currWeldBox: Node[] = [];
  /**
   * True while the opening tween runs and touches are blocked, so onDisable knows whether there is
   * a block to lift.
   */
  private isOpening = false;

  override onLoad(): void {
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.Unlock, this.onUnlock);
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.RevoluteJoint, this.onRevoluteJoint);
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.UnRevoluteJoint, this.onUnRevoluteJoint);
    this.node.on('start', this.touchHole, this);
    const lock = this.node.child('lock');
    if (this.isLock && lock) tween(lock).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).forever().start();
  }
  override onDisable(): void {
    if (this.isOpening) BlockTouchUI.hide();
  }

  touchHole(): void {
    if (this.isLock) {
      const callBack = () => {
        QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.HoleBought);
        QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.Unlock);
      };
      UIWind.show(UIDef.Urls.UI.GameTipVideoUI, { callBack });
    }
    // A locked hole sends this too, after offering the video, so a listener can't take it to mean
    // that the hole is open.
    QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.ClickHole, { holeNode: this.node });
  }

  setWeldState(isWeld: boolean): void {
    this.isWeld = isWeld;
  }
  setCurrWeldBox(board: Node): void {
    if (!this.currWeldBox.includes(board)) this.currWeldBox.push(board);
  }
  getCurrWeldBox(): readonly Node[] {
    return this.currWeldBox;
  }

  onUnlock(): void {
    // Every hole hears Unlock, so one without a lock must drop out here. Clearing isLock also
    // keeps a second Unlock from running the animation and blocking touches again.
    const lock = this.isLock && this.node.child('lock');
    this.isLock = false;
    if (!lock) return;
    this.isOpening = true;
    BlockTouchUI.showUI(notYet);
    // The pulse from onLoad runs forever and would fight the opening tween over the scale.
    stopTweens(lock);
    const opening = tween(lock);
    // The steps add up to zero: the lock stands at +5, -5, +5 and then 0, back where it began.
    for (const by of [5, -10, 10, -5]) opening.by(0.1, { x: by, y: by });
    opening
      .to(0.2, { scale: 1.2 })
      .to(0.5, { scale: 0 })
      .call(() => {
        lock.active = this.isOpening = false;
        BlockTouchUI.hide();
      })
      .start();
  }

  onRevoluteJoint({ data }: Event<Pinned>): void {
    if (data.hole === this.node) for (const board of data.boxNodeArr) this.setCurrWeldBox(board);
  }
  onUnRevoluteJoint({ data }: Event<Released>): void {
    // A new array leaves any list that getCurrWeldBox handed out earlier as it was.
    if (data.revoluteNode === this.node) this.currWeldBox = [];
  }

  onCollisionEnter({ node }: Collider): void {
    if (ScrewGroupUtil.isHardNode(node.group) && !this.colliderNodeArr.includes(node)) this.colliderNodeArr.push(node);
  }
  onCollisionStay(other: Collider): void {
    // Adds a board that touches but is missing from the list, as can happen when an undo puts an
    // older list back. The includes check prevents duplicates.
    this.onCollisionEnter(other);
  }
  onCollisionExit({ node }: Collider): void {
    // The group isn't checked here, so a board that changed group while overlapping is still taken
    // out.
    this.colliderNodeArr = this.colliderNodeArr.filter((other) => other !== node);
  }
}
