/*
 * Runs one stage of sorting cars by touches on lanes. The first touch lifts the run at a lane's
 * end into a temporary node; the second sends it to another lane or back. The board is closed on
 * that second touch and opens again when the cars have settled, or when the last of a full lane
 * reaches the gate. A car belongs to its new lane before it is seen to arrive, so the state is
 * right while tweens still run. After each move the previous settled state goes onto the step
 * queue, from which revoking takes it back.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, ease, type Node, type Point, stopTweens, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { isFinished, type StackRules } from '../../../kits/stackSort/model';
import { shakeHead } from '../../../kits/stackSort/motions';
import { isStuck } from '../../../kits/stackSort/solve';
import { popTip } from '../../../kits/stackSort/tipLabel';
import { RunStage } from '../common/runs/RunStage';
import { endRun, joinColumn, kindsIn, restoreColumns } from '../common/runs/runs';
import { exitY, gateTolerance, gateX, gateY, laneEndY, laneEntryY, placeLength, posMaxY } from './park';

/** Where a car goes next and how it is turned by then; without a way to go it turns on the spot. */
type Leg = Point & { angle: number };

/** No car is longer on its way to another lane: then the board opens. */
const driveSeconds = 0.28;

/** One stage: runs of cars change lanes, and a lane full of one kind drives out. */
export default class CarSortGameLogic extends RunStage<Node[][]> {
  moveSpeed = 7000;
  selectTime = 0.15;
  moveDelta = 0.04;
  moveOutDelta = 0.03;
  maxNum = 4;
  roadContainer!: Node;
  CarParentContainer!: Node;
  doorNode!: Node;
  isAddRoad = false;
  /** The locked lanes can still be had. */
  canAddRoad = true;
  /** The last settled state. */
  private settled: Node[][] = [];

  /**
   * The middle of a place, counted from the inner end of the lane: with places 100 long, index 0
   * gives 50 and index 3 gives 350.
   */
  private readonly yOf = (index: number) => (index + 0.5) * placeLength(this.maxNum);

  get holders(): readonly Node[] {
    return this.roadContainer.children;
  }
  get columns(): readonly Node[] {
    return this.CarParentContainer.children;
  }

  override onLoad(): void {
    super.onLoad();
    this.roadContainer = this.node.find('board/roadContainer')!;
    this.CarParentContainer = this.node.find('board/carContainer')!;
    this.doorNode = this.node.find('board/door/henggan')!;
    this.settled = this.snapshot();
    this.announce();
  }

  protected onTouchHolder(index: number): void {
    const curContainer = this.columns[index];
    const isLocked = this.isLocked(index);
    if (isLocked) this.showTip('此处不可移动车辆');
    // Nothing is lifted yet. An empty lane only sounds the horn and leaves the selection as it
    // was.
    if (this.curSelectIndex < 0) {
      PlaySoundMgr.playSound('汽车鸣笛');
      if (curContainer.children.length) this.showSelectState(index);
      return;
    }
    this.canNotTouch();
    // Touching the lane that the run came from is no refusal; the cars go down again without a
    // tip.
    const refusal = index !== this.curSelectIndex && this.refusalOf(curContainer);
    if (refusal) {
      this.showTip(refusal);
      // A refusal is only given for a lane with cars, so there is a last one to shake.
      shakeHead(curContainer.children.at(-1)!, 6);
    }
    if (refusal || isLocked || index === this.curSelectIndex) {
      this.moveBack();
      // Longer than the 0.15 seconds that the cars take to go back, so none is lifted again in
      // mid-motion.
      this.scheduleOnce(() => this.canTouch(), 0.3);
    } else this.moveNode(curContainer);
  }
  /**
   * The holder's first child is the lock, and its being shown is the only record of the locked
   * state.
   */
  private isLocked(index: number): boolean {
    return this.holders[index].children[0].active;
  }
  protected takesRun(index: number): boolean {
    return !this.isLocked(index) && !this.refusalOf(this.columns[index]);
  }
  /**
   * Needs a lifted run, whose first car stands for the whole. An empty lane takes any kind;
   * otherwise the kinds have to match and the sum has to fit: 2 cars and a run of 3 exceed 4.
   */
  private refusalOf({ children }: Node): string | undefined {
    if (!children.length) return undefined;
    if (children.at(-1)!.name !== this.moveNodeArr[0].name) return '不同种类不能放一起';
    return children.length + this.moveNodeArr.length > this.maxNum ? '超出限制数量' : undefined;
  }

  showSelectState(index: number): void {
    this.curSelectIndex = index;
    this.moveNodeArr = endRun(this.columns[index]);
    for (const car of this.moveNodeArr) {
      stopTweens(car);
      // Worked out before the car changes its parent, because its index afterwards no longer tells
      // its place in the lane.
      const y = laneEndY + this.yOf(car.siblingIndex) + 30;
      car.moveTo(this.tempNode, 'place');
      tween(car).to(this.selectTime, { y }, ease.quadOut).start();
    }
    this.showLights(true);
  }
  moveBack(): void {
    const lastContainer = this.columns[this.curSelectIndex];
    this.showLights(false);
    // The run starts with the outermost car, so going backwards rebuilds the old order in the
    // lane. The selection itself is not cleared here; callers open the board with canTouch
    // afterwards.
    for (const car of this.moveNodeArr.toReversed()) {
      stopTweens(car);
      car.moveTo(lastContainer, 'place');
      tween(car)
        .to(this.selectTime, { y: this.yOf(car.siblingIndex) })
        .start();
    }
  }

  /** The run belongs to its new lane at once, and is seen to drive there. */
  moveNode(target: Node): void {
    const run = this.moveNodeArr;
    // Routes are planned before the cars join, while their positions are still those in the
    // temporary node and the lane counts only its old cars. With 1 car there, a run of 2 heads for
    // places 1 and 2.
    const routes = run.map((car, s) => {
      const side = target.x >= car.x ? 1 : -1;
      return [
        { x: car.x, y: car.y, angle: 0 },
        ...this.alongRoad(car, target.x + (side * car.height) / 2, side),
        { x: target.x, y: laneEntryY, angle: 0 },
        { x: target.x, y: laneEndY + this.yOf(target.children.length + s), angle: 0 },
      ];
    });
    joinColumn(target, run, this.yOf);
    // Lifts the lane above the others while its cars drive across them; changeParent lowers it
    // again.
    target.zIndex = 1;
    for (const [s, car] of run.entries()) {
      // The cars are now children of the lane, so the points are shifted into its space. The first
      // one puts each car back where it was seen last.
      const [from, ...legs] = routes[s].map(({ x, y, angle }) => ({ x: x - target.x, y: y - laneEndY, angle }));
      assign(car, from);
      const driving = this.drive(car, s * this.moveDelta, legs).start();
      // The duration includes the delay. A drive of 0.56 seconds runs at double speed, a shorter
      // one than the limit is left alone, and so all have arrived when changeParent runs at 0.3.
      driving.timeScale = Math.max(1, driving.duration() / driveSeconds);
    }
    this.scheduleOnce(() => this.changeParent(target), 0.3);
  }
  changeParent(target: Node): void {
    PlaySoundMgr.playSound('fangxia');
    target.zIndex = 0;
    // Full lanes are emptied before the step is recorded, so the new settled state no longer
    // contains those cars. In that case the last car settles the board later.
    const isClearing = this.checkCarOut();
    this.recordStep();
    if (!isClearing) this.settle();
  }

  /** Whether full lanes drive out, after which the board opens. */
  checkCarOut(): boolean {
    const full = this.columns.filter((column) => isFinished(kindsIn(column), this.maxNum));
    if (full.length) this.carMoveOut(full.flatMap(({ children }) => children));
    return full.length > 0;
  }
  carMoveOut(cars: Node[]): void {
    PlaySoundMgr.playSound('成功');
    Onlooker.cheer(this.node);
    this.openDoor();
    const lastLeg = (exitY - gateY) / this.moveSpeed;
    for (const [s, car] of cars.toReversed().entries()) {
      car.moveTo(this.tempNode, 'place');
      // A car already in line with the gate drives straight on and skips the turn along the road.
      const isUnderGate = Math.abs(car.x - gateX) < gateTolerance;
      const toGate = isUnderGate ? [] : this.alongRoad(car, gateX, car.x <= gateX ? 1 : -1);
      this.drive(car, s * this.moveOutDelta, [...toGate, { x: isUnderGate ? car.x : gateX, y: gateY, angle: 0 }])
        .call(() => {
          // Only the last car opens the board, and it does so at the gate, not at the exit. The
          // barrier waits for the time of the last leg, so that it does not come down on the car.
          if (s < cars.length - 1) return;
          this.closeDoor(lastLeg);
          this.settle();
        })
        .to(lastLeg, { y: exitY })
        .call(() => car.remove())
        .start();
    }
  }
  openDoor(): void {
    // A closing from an earlier lane may still be waiting and would lower the barrier onto these
    // cars.
    stopTweens(this.doorNode);
    tween(this.doorNode).to(0.3, { angle: -90 }).start();
  }
  closeDoor(after: number): void {
    tween(this.doorNode).delay(after).to(0.3, { angle: 0 }).start();
  }

  /** Lifted cars are in no lane, but they have not left. */
  isAllComplete(): boolean {
    return !this.moveNodeArr.length && this.columns.every(({ children }) => !children.length);
  }

  recordStep(): void {
    // The state before the move is stored, not the new one, which stays in settled until the next
    // move.
    this.stepQueue.push(this.settled);
    this.settled = this.snapshot();
    this.announce();
  }
  revoke(): void {
    // The lights are reached through the lifted run, so they have to go out before the run is
    // cleared.
    this.showLights(false);
    this.moveNodeArr = [];
    this.curSelectIndex = -1;
    // With no step left the present state is restored, which still puts lifted cars back into
    // their lane.
    this.settled = this.stepQueue.pop() ?? this.settled;
    restoreColumns(this.columns, this.settled, this.yOf);
    this.announce();
  }
  /**
   * Works once and opens all locked lanes together. A lifted run is put back, and opening the
   * board then checks for a dead end with the new lanes counted.
   */
  addRoad(): void {
    if (this.isAddRoad) return;
    this.isAddRoad = true;
    this.canAddRoad = false;
    for (const lane of this.holders) lane.children[0].active = false;
    if (this.curSelectIndex < 0) return;
    this.moveBack();
    this.canTouch();
  }

  showTip(text: string): void {
    popTip(this.node.child('tipLabel')!, text);
  }
  override canTouch(): void {
    super.canTouch();
    this.tellIfStuck();
  }
  protected override deadEnd(): string | undefined {
    // Reads the settled state, where lifted cars are still in their lanes. Names are turned into
    // numbers, so a car's name has to be the number of its kind. The advice depends on whether the
    // extra lanes are still to be had.
    const rules: StackRules = { capacity: this.maxNum, isWholeRun: true, isWon: () => false };
    const open = this.settled.filter((_, i) => !this.isLocked(i));
    const kinds = open.map((cars) => cars.map(({ name }) => Number(name)));
    if (!isStuck(rules, kinds)) return undefined;
    return this.canAddRoad ? '再挪也没用了，用“加车道”吧' : '再挪也没用了，撤回几步吧';
  }
  getMoveTime(a: Point, b: Point): number {
    return distance(a, b) / this.moveSpeed;
  }

  /** Up to the road, a turn to the right (1) or left (−1), and along it. */
  private alongRoad({ x }: Node, toX: number, side: number): Leg[] {
    const [y, angle] = [posMaxY, -90 * side];
    // The same point twice with another angle makes the turn on the spot; it has no length, so
    // drive gives it a fixed 0.1 seconds.
    return [
      { x, y, angle: 0 },
      { x, y, angle },
      { x: toX, y, angle },
    ];
  }
  private drive(car: Node, delay: number, legs: readonly Leg[]) {
    stopTweens(car);
    const chain = tween(car).delay(delay);
    // The first leg is timed from where the car is now, so it has to be in place before the call.
    // At a speed of 7000, a leg of 1400 takes 0.2 seconds. The chain comes back unstarted, so that
    // callers can add to it.
    for (const [i, leg] of legs.entries()) chain.to(this.getMoveTime(legs[i - 1] ?? car, leg) || 0.1, leg);
    return chain;
  }
  private showLights(on: boolean): void {
    for (const car of this.moveNodeArr) car.child('lights')!.active = on;
  }
  /** The headlights go out when the next car may be called, not before. */
  private settle(): void {
    this.showLights(false);
    this.canTouch();
    this.checkWin();
  }
  private snapshot(): Node[][] {
    // The lists are copied, because a lane's children change with each move, while the cars in
    // them are the same nodes. Revoking can thus bring back cars that have driven out.
    return this.columns.map(({ children }) => [...children]);
  }
  private announce(): void {
    // Counts the present state too, so 1 means that there is nothing to take back.
    App.inst.dispatchEventWith('updateBtnBackVideo', { stepLength: this.stepQueue.length + 1 });
  }
}
