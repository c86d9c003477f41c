import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { ease, type Node, type Point, stopTweens, tween } from '../../../../engine';
import { EventDef } from '../../../../flow/rules/EventDef';
import { FoodQueueGameLogic, layoutOf } from '../../../../kits/stackSort/FoodQueueGameLogic';
import { CarNodeLogic } from './CarNodeLogic';
import { RoleNodeLogic } from './RoleNodeLogic';

const roleOf = (node: Node) => node.get(RoleNodeLogic)!;

/** Stacks as queues of people that hang down from their heads. Sorted queues get into the cars, which drive off. */
export class RoleQueueGameLogic extends FoodQueueGameLogic {
  moveSpeed = 300;
  /** The corridor below the queues. */
  minY = -500;
  /** Where roles enter the cars, in each queue's own space. */
  carDoorY = 107;
  /** The nearest get in first; otherwise all take the same time. */
  isOneByOne = false;
  carLogicArr: CarNodeLogic[] = [];

  onLoad(): void {
    super.onLoad();
    this.carLogicArr = this.node.all(CarNodeLogic);
  }

  /** The run steps out downwards. */
  protected raise(role: Node): void {
    tween(role).by(this.selectTime, { y: -30 }, ease.quadOut).start();
    roleOf(role).playMove(1, 0.5);
  }

  moveBack(roles: Node[]): void {
    const home = this.lastParentNode!;
    for (const role of roles.toReversed()) {
      stopTweens(role);
      tween(role)
        .by(this.selectTime, { y: 40 })
        .call(() => this.join(role, home))
        .start();
    }
  }

  moveNode(): void {
    const queue = this.currContainer!;
    const wasEmpty = !queue.children.length;
    const head = this.node.toLocal(queue.worldPlace);
    const { spacingY } = layoutOf(queue);
    const arrived = this.arrivals(wasEmpty);
    let y = head.y - queue.height - (wasEmpty ? 0 : this.slowY);
    let half = 0;
    this.moveNodeArr.forEach((role, k) => {
      role.zIndex = 20 + k;
      y -= role.height / 2 + (k || !wasEmpty ? spacingY : 0) + half;
      half = role.height / 2;
      this.walk(role, { x: head.x, y }, 0.05 * k, arrived);
    });
  }

  /** Down to the corridor, along it, and up into the queue. */
  private walk(role: Node, slot: Point, wait: number, arrived: () => void): void {
    const logic = roleOf(role);
    const down = { x: role.x, y: this.minY };
    const along = { x: slot.x, y: this.minY };
    stopTweens(role);
    logic.playMove(1, 1);
    tween(role)
      .delay(wait)
      .to(this.getMoveTime(role, down), down)
      .call(() => {
        if (along.x < down.x) role.scaleX = -logic.roleScale;
        logic.playMove(2, 1);
      })
      .to(this.getMoveTime(down, along), along)
      .call(() => logic.playMove(3, 1))
      .to(this.getMoveTime(along, slot), slot)
      .call(() => {
        role.scaleX = logic.roleScale;
        arrived();
      })
      .start();
  }

  mvoeNode2(): void {
    const queue = this.currContainer!;
    for (const role of this.moveNodeArr)
      tween(role)
        .by(this.slowTime, { y: this.slowY })
        .call(() => this.join(role, queue))
        .start();
    this.scheduleOnce(this.endMove, 0.4);
  }

  changeParent(): void {
    for (const role of this.moveNodeArr) this.join(role, this.currContainer!);
    this.scheduleOnce(this.endMove, 0.3);
  }

  private join(role: Node, queue: Node): void {
    roleOf(role).playIdle();
    this.attach(role, queue);
  }

  checkWin(): void {
    this.showNum();
    if (!this.isAllSorted()) return;
    console.log('.........排序结束');
    this.canNotTouch();
    this.gotoCar();
  }

  gotoCar(): void {
    PlaySoundMgr.playSound('开门');
    // Nobody is left to be counted.
    if (this.numNode) tween(this.numNode).to(0.3, { opacity: 0 }).start();
    for (const car of this.carLogicArr) car.playOpenDoor();
    for (const queue of this.foodLayout.children) {
      layoutOf(queue).enabled = false;
      for (const role of queue.children) this.board(role);
    }
    this.scheduleOnce(() => {
      PlaySoundMgr.playSound('喇叭');
      const win = () => App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
      for (const car of this.carLogicArr) car.carStartMove(car === this.carLogicArr.at(-1) ? win : undefined);
    }, 1);
  }

  private board(role: Node): void {
    const { carDoorY: y, isOneByOne } = this;
    roleOf(role).playMove(3, 1);
    tween(role)
      .to(isOneByOne ? Math.abs(y - role.y) / this.moveSpeed : 0.6, { y })
      .to(isOneByOne ? 0.02 : 0.1, { opacity: 0 })
      .set({ active: false })
      .start();
  }
}
