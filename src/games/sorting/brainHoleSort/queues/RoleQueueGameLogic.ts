/*
 * Plays the stack sorting game with walking people. A chosen run steps out, then either goes back
 * through moveBack or walks to another queue through moveNode. Each role's node takes its new
 * place at once, while its child, the visible look, covers the distance. When all is sorted,
 * checkWin closes the input and starts the boarding, and the win is dispatched only after the last
 * car's drive.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, ease, type Node, type Point, stopTweens, tween } from '../../../../engine';
import { flyIn } from '../../../../kits/moving/flyIn';
import { FoodQueueGameLogic, layoutOf, setOff } from '../../../../kits/stackSort/FoodQueueGameLogic';
import { CarNodeLogic } from './CarNodeLogic';
import { RoleNodeLogic } from './RoleNodeLogic';

const roleOf = (node: Node) => node.get(RoleNodeLogic)!;

/** Stacks as queues of people that hang down from their heads. Sorted queues get into the cars, which drive off. */
export class RoleQueueGameLogic extends FoodQueueGameLogic {
  override moveSpeed = 300;
  /** The corridor below the queues. */
  minY = -500;
  /** Where roles enter the cars, in each queue's own space. */
  carDoorY = 107;
  /** The nearest get in first; otherwise all take the same time. */
  isOneByOne = false;
  carLogicArr: CarNodeLogic[] = [];

  override onLoad(): void {
    super.onLoad();
    this.carLogicArr = this.node.all(CarNodeLogic);
  }

  /** The run steps out downwards. */
  protected override raise(role: Node): void {
    tween(role).by(this.selectTime, { y: -30 }, ease.quadOut).start();
    roleOf(role).playMove(1, 0.5);
  }

  override moveBack(roles: Node[]): void {
    // Read before the tweens start, since the roles are attached only when these end.
    const home = this.lastParentNode!;
    for (const role of roles.toReversed()) {
      stopTweens(role);
      tween(role)
        .by(this.selectTime, { y: 40 })
        .call(() => {
          roleOf(role).playIdle();
          this.attach(role, home);
        })
        .start();
    }
  }

  /**
   * Slots are counted downwards from the lower end of the queue. In an empty one ending at 0,
   * roles 100 high with a spacing of 10 get -50 and -160. If somebody already waits there, all
   * slots lie `slowY` lower. Each further role sets off `setOff` seconds later.
   */
  override moveNode(): void {
    const queue = this.currContainer!;
    const wasEmpty = !queue.children.length;
    const head = this.node.toLocal(queue.worldPlace);
    const { spacingY } = layoutOf(queue);
    let y = head.y - queue.height - (wasEmpty ? 0 : this.slowY);
    let half = 0;
    this.moveNodeArr.forEach((role, k) => {
      role.zIndex = 20 + k;
      y -= role.height / 2 + (k || !wasEmpty ? spacingY : 0) + half;
      half = role.height / 2;
      const slot = { x: head.x, y };
      this.scheduleOnce(() => this.walk(role, slot), setOff * k);
    });
    this.arrive(wasEmpty);
  }

  /** Down to the corridor, along it, and up into the queue. */
  private walk(role: Node, slot: Point): void {
    const logic = roleOf(role);
    const [look] = role.children;
    const corridor = (x: number) => this.node.toWorld({ x, y: this.minY });
    // The way has to be taken before `assign` moves the role, because it starts from the old place
    // of the look.
    const way = [look.worldPlace, corridor(role.x), corridor(slot.x)];
    const isLeftward = slot.x < role.x;
    stopTweens(role);
    assign(role, slot);
    logic.playMove(1, 1);
    flyIn(look, way, {
      speed: this.moveSpeed,
      onPoint: (corner) => {
        // Turned only for the corridor; `done` restores the scale, so nobody stays mirrored in the
        // queue.
        if (corner === 1 && isLeftward) role.scaleX = -logic.roleScale;
        logic.playMove(corner === 1 ? 2 : 3, 1);
      },
      done: () => {
        role.scaleX = logic.roleScale;
        logic.playIdle();
      },
    });
  }

  override mvoeNode2(): void {
    for (const role of this.moveNodeArr) this.sink(role, this.slowY, this.currContainer!);
    this.scheduleOnce(this.endMove, 0.4);
  }

  override changeParent(): void {
    for (const role of this.moveNodeArr) this.attach(role, this.currContainer!);
    this.scheduleOnce(this.endMove, 0.3);
  }

  override checkWin(): void {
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
      // Switched off first, so that the layout doesn't compete with the tweens for the roles'
      // places.
      layoutOf(queue).enabled = false;
      for (const role of queue.children) this.board(role);
    }
    // Boarding takes 0.7 seconds if all go together. One by one it depends on the distance: at a
    // speed of 300, a role at -193 needs a full second to reach the door at 107.
    this.scheduleOnce(() => {
      PlaySoundMgr.playSound('喇叭');
      const win = () => App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
      // The win hangs on the last car alone, so that it is announced once. This needs at least one
      // car in the level.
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
