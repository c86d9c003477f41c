import { tone } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { assign, Component, ease, Label, type Node, pictureNode, tween } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';
import { blameRing } from './art';
import { BallContainer } from './BallContainer';
import { BallCreateDropBtn } from './BallCreateDropBtn';
import { BallDrop } from './BallDrop';
import { BallEvent } from './BallEvent';
import { BallGuideTip } from './BallGuideTip';

/** Seconds from the hammer's blow to the last test, at least. */
const sinking = 2;
/** Up to where a drop is whole on the screen. */
const sightX = 290;

/** Shows through which drops the stage was lost; one that has rolled off the counter's end comes back into sight. */
function blame(drops: readonly Node[]): void {
  for (const drop of drops) {
    const ring = pictureNode('blame', blameRing());
    drop.add(ring);
    tween(ring).set({ scale: 2.4 }).to(0.25, { scale: 1 }, ease.backOut).start();
    tween(drop.child('look')!).set({ color: tone.berry.hi }).start();
    if (Math.abs(drop.x) <= sightX) continue;
    drop.get(RigidBody)!.simulated = false;
    tween(drop)
      .to(0.2, { x: sightX * Math.sign(drop.x) }, ease.quadOut)
      .start();
  }
}

/** One container to fill: nothing may fall beside it, and in the end nothing may stand over its rim. */
export class BallGameLogic extends Component {
  /** The stage that came last. */
  static Inst?: BallGameLogic;
  /** Whatever has its middle below this lies on the counter. */
  static limitMinY = 0;

  delayCheckTime = 3;
  delayCheckTimeCount = 0;
  canCheckGameOver = false;
  isGameOver = false;
  createDropBtns: BallCreateDropBtn[] = [];
  dropRoot!: Node;
  container!: BallContainer;
  guideTip?: BallGuideTip;
  createPoint = { x: 0, y: 0 };
  hideNode!: Node;
  limitUpY = 0;

  override onLoad(): void {
    const { node } = this;
    BallGameLogic.Inst = this;
    this.createDropBtns = node.all(BallCreateDropBtn);
    this.dropRoot = node.child('DropRoot')!;
    this.container = node.first(BallContainer)!;
    this.hideNode = node.child('hideNode')!;
    this.limitUpY = node.child('LimitPoint')!.y;
    BallGameLogic.limitMinY = node.child('2259')!.y;
    const { x, y } = node.child('CreatePoint')!;
    this.createPoint = { x, y };
    this.guideTip = node.first(BallGuideTip);
    node.first(ClickCtrl)!.enabled = false;
    this.listenTo(App.inst, EventDef.BallCreateDrop, this.onBallCreateDrop);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, BallEvent.UseHamer, this.showHideNode);
    this.listenTo(App.inst, BallEvent.NoUseHamer, this.onhideNode);
  }

  onUpdateFrameLoop(dt: number): void {
    if (this.isGameOver) return;
    for (const key of this.createDropBtns) key.onUpdate(dt);
    const fallen = this.dropRoot.children.filter(({ y }) => y < BallGameLogic.limitMinY);
    if (fallen.length) {
      blame(fallen);
      App.inst.dispatchEventWith(EventDef.GameOver, false);
    }
    if (this.isGameOver || !this.canCheckGameOver) return;
    // A hammer that is paid for gets its blow, and the pile time to sink after it.
    if (this.hideNode.active)
      this.delayCheckTimeCount = Math.min(this.delayCheckTimeCount, this.delayCheckTime - sinking);
    const left = Math.ceil(this.delayCheckTime - this.delayCheckTimeCount);
    this.node.child('wait')!.get(Label)!.text = left > 0 ? String(left) : '';
    if (left <= 0) this.checkGameOver();
    this.delayCheckTimeCount += dt;
  }

  onBallCreateDrop({ data: drop }: Event<Node>): void {
    assign(drop, this.createPoint);
    this.dropRoot.add(drop);
    const chute = this.node.child('chute')!;
    tween(chute).to(0.05, { scaleX: 1.08, scaleY: 0.98 }).to(0.1, { scaleX: 1, scaleY: 1 }).start();
    // Fast enough to be out of the next one's way, and a little askew, or they would stand in a tower.
    const askew = drop.get(BallDrop)!.isLong ? 0 : Math.sin(2.4 * this.dropRoot.children.length);
    assign(drop.get(RigidBody)!, { velocity: { x: 30 * askew, y: -520 }, angularVelocity: 90 * askew });
    if (this.createDropBtns.every(({ isDropAll }) => isDropAll)) this.canCheckGameOver = true;
    App.inst.dispatchEventWith(BallEvent.CheckBtnHamer);
  }

  checkGameOver(): void {
    const { container } = this;
    // A container that is being shaken takes its rim along.
    const rim = this.limitUpY - container.startY;
    const over = this.dropRoot.children.filter((drop) => {
      const outline = drop.get(BallDrop)!.outline.map((point) => container.node.toLocal(drop.toWorld(point)));
      return container.node.toLocal(drop.worldPlace).y > rim && !container.checkPolygonInSelfPolygon(outline);
    });
    blame(over);
    this.end(!over.length);
  }
  onGameOver({ data }: Event<boolean>): void {
    if (!this.isGameOver) this.end(data);
  }

  showHideNode(): void {
    this.hideNode.active = true;
  }
  onhideNode(): void {
    this.hideNode.active = false;
  }

  /** Puts the stage back to its start. */
  reset(): void {
    this.delayCheckTimeCount = 0;
    this.canCheckGameOver = false;
    for (const key of this.createDropBtns) key.onReset();
    for (const drop of [...this.dropRoot.children]) drop.destroy();
    this.container.onReset();
    this.guideTip?.onReset();
  }

  private end(win: boolean): void {
    this.isGameOver = true;
    if (win) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else MainUIUtils.showGameFail(1);
  }
}
