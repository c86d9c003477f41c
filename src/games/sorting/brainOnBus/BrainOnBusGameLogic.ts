import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, ease, instantiate, Label, type Node, type Point, type Prefab, tween } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { sayAt } from '../../../kits/screen/refusal';
import { TimedStage } from '../../../kits/stages/TimedStage';
import { BrainOnBusBus } from './BrainOnBusBus';
import { BrainOnBusEvent } from './BrainOnBusEvent';
import { cellOf, type Place, type Seat } from './BrainOnBusMap';
import { BrainOnBusAnimType, BrainOnBusRole } from './BrainOnBusRole';

const trip = 2000;

/** One stage: seats are slid about so that the queue, head first, reaches its own; a full bus makes way for the next. */
export default class BrainOnBusGameLogic extends TimedStage {
  /** By kind. */
  rolePrefabs: readonly Prefab[] = [];
  moveSpeed = 900;
  busTargetPos: Point = { x: 0, y: 0 };
  busMoveTime = 1;
  /** The standing points of the queue, from its head. */
  pointsVecs: readonly Point[] = [];
  roleRoot!: Node;
  buses: BrainOnBusBus[] = [];
  /** The kinds of those who have not come yet. */
  roleTypes: number[] = [];
  /** Those who wait, head first. */
  roles: BrainOnBusRole[] = [];
  curBusIndex = 0;
  movingNum = 0;
  moveBusComplete = false;
  /** Where each seat stood when a word said that its backrest is in the way. */
  private readonly explained = new Map<Seat, string>();

  get curBus(): BrainOnBusBus | undefined {
    return this.buses[this.curBusIndex];
  }
  get remainNum(): number {
    return this.roleTypes.length + this.roles.length;
  }

  override onLoad(): void {
    super.onLoad();
    this.roleRoot = this.node.find('board/roleRoot')!;
    this.buses = this.node.find('board/busRoot')!.all(BrainOnBusBus);
    this.listenTo(App.inst, BrainOnBusEvent.BOBTouchEnd, this.onTouchEnd);
  }
  override start(): void {
    this.initRoleTypes();
    this.createRole(this.pointsVecs.length);
    this.freshRolesAnim();
    this.refreshRemain();
    this.initBuses();
    this.moveInBus();
  }

  initRoleTypes(): void {
    this.roleTypes = this.buses.flatMap(({ map }) =>
      map.seats.flatMap(({ satStates, type }) => satStates.map(() => type)),
    );
  }
  initBuses(): void {
    for (const { node } of this.buses) assign(node, { x: this.busTargetPos.x, y: this.busTargetPos.y - trip });
  }
  /** The first ones stand on their points; later ones appear on the last. */
  createRole(count: number, isFirst = true): void {
    for (const [i, type] of this.roleTypes.splice(0, count).entries()) {
      const role = assign(instantiate(this.rolePrefabs[type]), this.pointsVecs.at(isFirst ? i : -1));
      this.roleRoot.add(role);
      this.roles.push(role.get(BrainOnBusRole)!);
    }
  }
  freshRolesAnim(roles = this.roles): void {
    for (const role of roles)
      role.playAnim(role === this.roles[0] ? BrainOnBusAnimType.IdleLeft : BrainOnBusAnimType.IdleUp);
  }
  refreshRemain(): void {
    this.node.find('board/站牌/remain')!.get(Label)!.text = `剩余乘客：${this.remainNum}`;
  }

  private onTouchEnd(): void {
    this.findPathOnBus();
    if (!this.movingNum) this.rest();
  }

  /** Sends passengers off until the head of the queue has no way. */
  findPathOnBus(): void {
    const bus = this.curBus;
    if (this.isGameOver || !bus || !this.moveBusComplete) return;
    let count = 0;
    for (const role of this.roles) {
      const path = bus.map.getPath(role.type);
      if (!path) break;
      const queue = this.pointsVecs.slice(0, count++).reverse();
      const way = bus.getPathPoses(path.route, this.roleRoot);
      const doorstep = { x: this.pointsVecs[0].x, y: way[0].y };
      this.send(role, path, [...queue, doorstep, ...way]);
    }
    if (count) this.sortRoles(count);
    else this.explainStay();
  }
  /** Says of a seat, once where it stands, that only its backrest keeps the head of the queue away. */
  private explainStay(): void {
    const { curBus, roles, explained } = this;
    const seat = roles.length ? curBus!.map.getPath(roles[0].type, false)?.seat : undefined;
    const place = `${seat?.row} ${seat?.col}`;
    if (!seat || explained.get(seat) === place) return;
    explained.set(seat, place);
    sayAt(this.node, curBus!.seatOf(seat).node.worldPlace, '椅背挡着，上不去');
  }
  sitOnePerson(): void {
    const place = this.headPlace();
    if (!place) return;
    this.send(this.roles[0], place, this.curBus!.getPathPoses([cellOf(place)], this.roleRoot));
    this.sortRoles(1, () => this.findPathOnBus());
  }
  /** A free cell for the head of the queue, with or without a way to it. */
  headPlace(): Place | undefined {
    return this.roles[0] && this.curBus?.map.getEmptySeats(this.roles[0].type)[0];
  }

  private send(role: BrainOnBusRole, place: Place, way: readonly Point[]): void {
    const bus = this.curBus!;
    const seat = bus.seatOf(place.seat);
    place.seat.satStates[place.index] = true;
    seat.coming++;
    this.movingNum++;
    role.moveToTarget(way, this.moveSpeed, () => {
      PlaySoundMgr.playSound('人物');
      seat.coming--;
      this.movingNum--;
      bus.sitRoleComplete(role, seat, cellOf(place));
      this.check();
    });
  }
  /** So many have left the queue, and the others move up. */
  sortRoles(count: number, done?: () => void): void {
    this.roles.splice(0, count);
    this.createRole(count, false);
    this.refreshRemain();
    for (const [n, role] of this.roles.entries())
      role.moveToTarget([this.pointsVecs[n]], this.moveSpeed, () => {
        this.freshRolesAnim([role]);
        done?.();
      });
  }

  check(): void {
    if (this.movingNum || this.isGameOver) return;
    if (!this.isBusFull()) {
      this.rest();
      return;
    }
    Onlooker.cheer(this.node);
    this.curBusIndex++;
    this.moveInBus();
    if (!this.curBus) this.win();
  }
  moveInBus(): void {
    const [bus, last] = [this.curBus, this.buses[this.curBusIndex - 1]];
    const { y } = this.busTargetPos;
    this.moveBusComplete = false;
    if (last) {
      PlaySoundMgr.playSound('喇叭');
      last.move();
      last.playDoorAnim(false, () =>
        tween(last.node)
          .to(this.busMoveTime, { y: y + trip }, ease.quadIn)
          .start(),
      );
    }
    if (!bus) return;
    const stand = () => {
      this.moveBusComplete = true;
      bus.stop();
      this.rest();
    };
    // It waits until the one before has made room.
    tween(bus.node)
      .delay(last ? 0.3 + 0.3 * this.busMoveTime : 0)
      .to(this.busMoveTime, { y }, ease.quadOut)
      .call(() => {
        PlaySoundMgr.playSound('开门');
        bus.playDoorAnim(true, stand);
      })
      .start();
  }

  isBusFull(): boolean {
    return !!this.curBus?.sitFull();
  }
  canAddCol(): boolean {
    return this.moveBusComplete && !!this.curBus && this.curBus.addedCol < this.curBus.maxAddCol;
  }
  addCol(): void {
    this.curBus?.addcol();
  }
  override addTime(): void {
    super.addTime();
    // Passengers may have filled a bus after the time was up.
    this.scheduleOnce(() => this.check());
  }
  /** The last passengers are on their way. */
  protected override mayStillWin(): boolean {
    return this.movingNum > 0 && !this.remainNum;
  }

  private rest(): void {
    this.scheduleOnce(() => App.inst.dispatchEventWith(BrainOnBusEvent.BOBRest), 0.1);
  }
}
