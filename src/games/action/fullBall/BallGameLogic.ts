import { tone } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, Label, type Node, tween } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { EventDef } from '../../../flow/rules/EventDef';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';
import { BallContainer } from './BallContainer';
import { BallCreateDropBtn } from './BallCreateDropBtn';
import { BallDrop } from './BallDrop';
import { BallEvent } from './BallEvent';

/** One container to fill: nothing may fall beside it, and in the end nothing may stand over its rim. */
export class BallGameLogic extends Component {
  delayCheckTime = 3;
  delayCheckTimeCount = 0;
  canCheckGameOver = false;
  isGameOver = false;
  createDropBtns: BallCreateDropBtn[] = [];
  dropRoot!: Node;
  container!: BallContainer;
  private hideNode!: Node;
  private limitUpY = 0;
  private limitMinY = 0;

  onLoad(): void {
    const { node } = this;
    this.createDropBtns = node.all(BallCreateDropBtn);
    this.dropRoot = node.child('DropRoot')!;
    this.container = node.first(BallContainer)!;
    this.hideNode = node.child('hideNode')!;
    this.limitUpY = node.child('LimitPoint')!.y;
    this.limitMinY = node.child('2259')!.y;
    node.first(ClickCtrl)!.enabled = false;
    App.inst.on(EventDef.BallCreateDrop, this.onBallCreateDrop, this);
    App.inst.on(EventDef.GameOver, this.onGameOver, this);
    App.inst.on(BallEvent.UseHamer, this.showHideNode, this);
    App.inst.on(BallEvent.NoUseHamer, this.onhideNode, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.BallCreateDrop, this.onBallCreateDrop, this);
    App.inst.off(EventDef.GameOver, this.onGameOver, this);
    App.inst.off(BallEvent.UseHamer, this.showHideNode, this);
    App.inst.off(BallEvent.NoUseHamer, this.onhideNode, this);
  }

  onUpdateFrameLoop(dt: number): void {
    if (this.isGameOver) return;
    for (const key of this.createDropBtns) key.onUpdate(dt);
    if (this.dropRoot.children.some(({ y }) => y < this.limitMinY))
      App.inst.dispatchEventWith(EventDef.GameOver, false);
    if (this.isGameOver || !this.canCheckGameOver) return;
    const left = Math.ceil(this.delayCheckTime - this.delayCheckTimeCount);
    this.node.child('wait')!.get(Label)!.text = left > 0 ? String(left) : '';
    if (left <= 0) this.checkGameOver();
    this.delayCheckTimeCount += dt;
  }

  onBallCreateDrop({ data: drop }: Event<Node>): void {
    const { x, y } = this.node.child('CreatePoint')!;
    Object.assign(drop, { x, y });
    this.dropRoot.add(drop);
    // Fast enough to be out of the next one's way, and a little askew, or they would stand in a tower.
    const askew = Math.sin(2.4 * this.dropRoot.children.length);
    Object.assign(drop.get(RigidBody)!, { velocity: { x: 30 * askew, y: -520 }, angularVelocity: 90 * askew });
    if (this.createDropBtns.every(({ isDropAll }) => isDropAll)) this.canCheckGameOver = true;
    App.inst.dispatchEventWith(BallEvent.CheckBtnHamer);
  }

  checkGameOver(): void {
    const { container } = this;
    const over = this.dropRoot.children.filter((drop) => {
      const outline = drop.get(BallDrop)!.outline.map((point) => container.node.toLocal(drop.toWorld(point)));
      return drop.y > this.limitUpY && !container.checkPolygonInSelfPolygon(outline);
    });
    for (const drop of over) tween(drop).set({ color: tone.berry.base }).blink(1, 4).start();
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

  private end(win: boolean): void {
    this.isGameOver = true;
    if (win) App.inst.dispatchEventWith(EventDef.SubGameOver);
    else MainUIUtils.showGameFail(1);
  }
}
