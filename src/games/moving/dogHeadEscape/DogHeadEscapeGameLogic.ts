import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, type Node, type Point, type TouchEvent } from '../../../engine';
import { angleOf, boxMeetsCircle, distance, type TurnedBox } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { nudge } from '../../../kits/screen/nudge';
import type { DogHeadCell } from './DogHeadCell';
import { DogAnimState, DogHeadDog } from './DogHeadDog';
import { DogHeadDogMap } from './DogHeadDogMap';
import { DogHeadHexagonalMap } from './DogHeadHexagonalMap';
import { ahead, bodyBox } from './yard';

export const DogHeadEscapeEvent = { MoveOut: 'MoveOut' } as const;

const origin: Point = { x: 0, y: 0 };
const between = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });
const wrapped = (degrees: number) => ((degrees % 360) + 360) % 360;
const shorterArc = (a: number, b: number) => Math.min(wrapped(a - b), wrapped(b - a));
const meets = (box: TurnedBox, { node, collider }: DogHeadCell) => boxMeetsCircle(box, node, collider.radius);

/** One stage. Dogs are turned about their tails and run out where their way is free; it is won when none is left. */
export class DogHeadEscapeGameLogic extends Component {
  /** In the order in which the tips show them. */
  tipDogs: DogHeadDog[] = [];
  dogRoot!: Node;
  dogMap!: DogHeadDogMap;
  hexMap!: DogHeadHexagonalMap;
  /** Shown while the reverse tool waits for its dog. */
  mask!: Node;
  touch!: Node;

  dragDog?: DogHeadDog;
  /** The finger that owns the gesture. */
  touchId?: number;
  /** The dragged dog's tail in the world. */
  touchAnchor = origin;
  /** From there to the finger, as far as the dog has followed it. */
  lastDir = origin;
  /** Between the dog and the finger when it was taken. */
  touchAngle = 0;
  /** How far the finger came: one that trembles goes a long way on the spot. */
  touchDis = 0;
  /** Degrees by which every sweep goes on. */
  perAngle = 1;
  isReverse = false;
  isTiping = false;
  /** While the lesson lets only its own dog be touched. */
  isTeaching = false;
  tipDog?: DogHeadDog;
  /** Seconds between two ghosts, and since the last one. */
  tipDelta = 1.5;
  tipTime = 0;
  /** How the dragged dog lay; it goes back there when it finds no other place. */
  private restAngle = 0;
  private cells: DogHeadCell[] = [];

  override onLoad(): void {
    this.dogRoot = this.node.find('mapRoot/dogRoot')!;
    this.dogMap = this.dogRoot.get(DogHeadDogMap)!;
    this.hexMap = this.node.find('mapRoot/map')!.get(DogHeadHexagonalMap)!;
    this.mask = this.node.find('mapRoot/mask')!;
    this.touch = this.node.child('touch')!;
    this.touch.on('start', this.onTouchStart, this);
    this.touch.on('move', this.onTouchMove, this);
    this.touch.on('end', this.onTouchEnd, this);
    this.touch.on('cancel', this.onTouchEnd, this);
  }
  override start(): void {
    this.cells = this.hexMap.activeCells;
    this.reposDogs();
  }

  // ── Who lies where ──

  reposDogs(): void {
    for (const dog of this.dogMap.dogs) this.putTail(dog, this.hexMap.getCellByPos(dog.node));
    this.freshMap();
  }
  freshMap(): void {
    for (const cell of this.cells) cell.dog = undefined;
    for (const dog of this.dogMap.dogs) this.occupy(dog);
  }
  freshCellByDog(dog: DogHeadDog): void {
    for (const cell of this.cellsUnder(dog)) if (cell.dog) cell.ocuppyPic.active = true;
  }
  /** The dog's body as it lies now, in the space that dogs and cells share. */
  updateColliderWorld({ node, collideWidth, collider }: DogHeadDog): TurnedBox {
    return bodyBox(node, node.angle, collideWidth, collider?.size.height);
  }
  /** The first taken cell that the dog overlaps. */
  getCollideCell(dog: DogHeadDog): DogHeadCell | undefined {
    const box = this.updateColliderWorld(dog);
    return this.cells.find((cell) => cell.dog && meets(box, cell));
  }
  /** Column and row of the dog in this one's way out. */
  getStopCell(dog: DogHeadDog): Point | undefined {
    const { holdCell: tail, ocuppyCells } = dog;
    const body = ocuppyCells.filter((cell) => cell !== tail);
    return this.hexMap.canHexOut(body, dog.getHeadCell().hex.subtract(tail.hex), tail.hex);
  }

  private cellsUnder(dog: DogHeadDog): DogHeadCell[] {
    const box = this.updateColliderWorld(dog);
    return this.cells.filter((cell) => meets(box, cell));
  }
  private ringOf(dog: DogHeadDog): DogHeadCell[] {
    return this.hexMap.getCanHoldCells(dog.node, dog.collideWidth);
  }
  private putTail(dog: DogHeadDog, cell: DogHeadCell): void {
    dog.holdCell = cell;
    dog.node.x = cell.node.x;
    dog.node.y = cell.node.y;
  }
  private occupy(dog: DogHeadDog): void {
    dog.ocuppyCells = this.cellsUnder(dog);
    for (const cell of dog.ocuppyCells) cell.dog = dog;
    for (const cell of this.cells) {
      cell.holdPic.active = false;
      cell.ocuppyPic.active = !!cell.dog;
    }
  }

  // ── The gesture ──

  onTouchStart(event: TouchEvent): void {
    const { id, location } = event;
    if (this.touchId !== undefined) {
      event.wait();
      return;
    }
    this.touchId = id;
    this.touchDis = 0;
    const dog = this.dogMap.dogs.find((one) => one.hitTest(location));
    if (!dog) return;
    if (this.isReverse) {
      if (dog === this.tipDog) CommonTipSystem.showCommonTip('不可翻转提示的狗');
      else this.reverseDog(dog);
      return;
    }
    PlaySoundMgr.playSound('小狗叫');
    this.dragDog = dog;
    this.restAngle = dog.node.angle;
    this.touchAnchor = dog.node.worldPlace;
    this.lastDir = between(this.touchAnchor, location);
    this.touchAngle = angleOf(this.lastDir) - dog.node.angle;
    for (const cell of dog.ocuppyCells) cell.dog = undefined;
    dog.showAnim(DogAnimState.Drag);
  }

  onTouchMove({ id, location, startLocation }: TouchEvent): void {
    const { dragDog: dog, lastDir } = this;
    if (id !== this.touchId || !dog) return;
    this.touchDis = Math.max(this.touchDis, distance(location, startLocation));
    const v = between(this.touchAnchor, location);
    // A finger on the tail points nowhere.
    if (!v.x && !v.y) return;
    const step = lastDir.x * v.y - lastDir.y * v.x > 0 ? this.perAngle : -this.perAngle;
    const target = dog.node.angle + this.getAngle(lastDir, v) * step;
    const wasFree = !this.getCollideCell(dog);
    dog.node.angle += step;
    if (this.getCollideCell(dog)) dog.node.angle -= step;
    if (this.getFirstCollideInfo(dog, target, step)) this.lastDir = ahead(origin, dog.node.angle + this.touchAngle, 1);
    else {
      dog.node.angle = target;
      this.lastDir = v;
    }
    const hit = wasFree && this.getCollideCell(dog);
    if (hit) this.bump(hit);
    this.showMarkers(dog);
  }

  onTouchEnd(event: TouchEvent): void {
    if (event.id !== this.touchId) return;
    const dog = this.dragDog;
    this.touchId = undefined;
    this.dragDog = undefined;
    if (!dog) return;
    const nearest = event.interrupted ? undefined : this.getNearestAngle2(dog, this.ringOf(dog));
    dog.node.angle = nearest ?? this.restAngle;
    this.occupy(dog);
    dog.showAnim(DogAnimState.Normal);
    if (event.interrupted) return;
    if (this.touchDis <= tremor) this.onClick(dog);
    else if (!this.getStopCell(dog)) this.moveOutDog(dog);
  }

  onClick(dog: DogHeadDog): void {
    const stop = this.getStopCell(dog);
    if (!stop) {
      this.moveOutDog(dog);
      return;
    }
    this.hexMap.cells[stop.x][stop.y].dog!.showAnim(DogAnimState.Collide);
    if (this.canTurn(dog)) nudge(dog.node, { angle: 7 }, '拖一拖');
  }
  /** Whether a drag would bring its head to another cell. */
  private canTurn(dog: DogHeadDog): boolean {
    const { node, ocuppyCells } = dog;
    const { angle } = node;
    const head = dog.getHeadCell();
    const others = this.ringOf(dog).filter((cell) => cell !== head);
    for (const cell of ocuppyCells) cell.dog = undefined;
    const found = [this.perAngle, -this.perAngle].map((step) => {
      node.angle = angle;
      return this._getNearestAngle2(dog, others, step);
    });
    node.angle = angle;
    for (const cell of ocuppyCells) cell.dog = dog;
    return found.some((place) => place !== undefined);
  }

  /** Between two directions, from 0 to 180. */
  getAngle(a: Point, b: Point, inDegrees = true): number {
    const lengths = Math.hypot(a.x, a.y) * Math.hypot(b.x, b.y);
    const radians = lengths && Math.acos(Math.max(-1, Math.min(1, (a.x * b.x + a.y * b.y) / lengths)));
    return inDegrees ? (radians * 180) / Math.PI : radians;
  }
  /** Turns the dog towards the target until it meets a taken cell, which is the answer. */
  getFirstCollideInfo(dog: DogHeadDog, target: number, step: number): DogHeadCell | undefined {
    for (; (target - dog.node.angle) * step > 0; dog.node.angle += step) {
      const hit = this.getCollideCell(dog);
      if (hit) return hit;
    }
  }

  /** Where a dropped dog comes to rest: the nearer of the first places on either side. */
  getNearestAngle2(dog: DogHeadDog, ring: readonly DogHeadCell[]): number | undefined {
    const dropped = dog.node.angle;
    const found = [this.perAngle, -this.perAngle].flatMap((step) => {
      const angle = this._getNearestAngle2(dog, ring, step);
      dog.node.angle = dropped;
      return angle ?? [];
    });
    return found.sort((a, b) => shorterArc(a, dropped) - shorterArc(b, dropped))[0];
  }
  _getNearestAngle2(dog: DogHeadDog, ring: readonly DogHeadCell[], step: number): number | undefined {
    const from = dog.node.angle;
    for (let turned = step; Math.abs(turned) <= 360; turned += step) {
      dog.node.angle = from + turned;
      if (this.getCollideCell(dog)) return undefined;
      for (const cell of ring)
        if (!cell.dog && meets(this.updateColliderWorld(dog), cell) && this.pointsFreelyAt(dog, cell))
          return dog.node.angle;
    }
  }
  /** The nearest place in one sense of turning, whatever lies on the way there. */
  getNearestAngle(dog: DogHeadDog, ring: readonly DogHeadCell[], anticlockwise: boolean): number | undefined {
    const from = dog.node.angle;
    const free = ring.flatMap((cell) => (!cell.dog && this.pointsFreelyAt(dog, cell) ? dog.node.angle : []));
    dog.node.angle = from;
    const turnTo = (angle: number) => wrapped(anticlockwise ? angle - from : from - angle);
    return free.sort((a, b) => turnTo(a) - turnTo(b))[0];
  }

  private pointsFreelyAt(dog: DogHeadDog, cell: DogHeadCell): boolean {
    dog.node.angle = angleOf(between(dog.node, cell.node));
    return !this.getCollideCell(dog);
  }
  private bump(cell: DogHeadCell): void {
    PlaySoundMgr.playSound('pengzhuang');
    cell.showCollideAnim();
    cell.dog!.showAnim(DogAnimState.Collide);
  }
  private showMarkers(dog: DogHeadDog): void {
    const under = this.cellsUnder(dog);
    const landing = this.ringOf(dog).filter((cell) => under.includes(cell));
    for (const cell of this.cells) {
      if (!cell.dog) cell.ocuppyPic.active = under.includes(cell);
      cell.holdPic.active = landing.length === 1 && cell === landing[0];
    }
    this.freshCellByDog(dog);
  }

  // ── Leaving ──

  moveOutDog(dog: DogHeadDog): void {
    this.dogMap.dogs = this.dogMap.dogs.filter((other) => other !== dog);
    App.inst.dispatchEventWith(DogHeadEscapeEvent.MoveOut);
    PlaySoundMgr.playSound('xiaowan');
    dog.moveOut();
    if (dog === this.tipDog) this.isTiping = false;
    else this.tipDogs = this.tipDogs.filter((other) => other !== dog);
    this.dropIdleTool();
    this.checkWin();
  }
  checkWin(): void {
    if (!this.dogMap.dogs.length) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }

  // ── Tools ──

  showTip(): void {
    const at = this.tipDogs.findIndex(({ isReversed }) => !isReversed);
    this.tipDog = this.tipDogs[at];
    this.tipDogs = this.tipDog ? this.tipDogs.slice(at + 1) : [];
    this.isTiping = !!this.tipDog;
    this.tipTime = this.tipDelta;
    this.dropIdleTool();
  }
  /** Sends out the tip's ghosts. */
  onUpdate(dt: number): void {
    if (!this.isTiping || !this.tipDog) return;
    this.tipTime += dt;
    if (this.tipTime < this.tipDelta) return;
    this.tipTime = 0;
    const ghost = assign(this.tipDog.node.clone(), { angle: this.tipDog.tipAngle, opacity: 100 });
    this.dogRoot.add(ghost);
    ghost.get(DogHeadDog)!.moveOut();
  }

  /** Whether a dog is left that the reverse tool takes. */
  get canReverse(): boolean {
    return !this.isTeaching && this.dogMap.dogs.some((dog) => dog !== this.tipDog);
  }

  reverse(): void {
    this.isReverse = true;
    this.mask.active = true;
  }
  reverseDog(dog: DogHeadDog): void {
    PlaySoundMgr.playSound('小狗叫');
    this.putTail(dog, dog.getHeadCell());
    dog.node.angle = (dog.node.angle + 180) % 360;
    dog.isReversed = true;
    this.occupy(dog);
    this.endReverse();
  }

  /** The armed tool would refuse every touch on the last dog, and the stage could never end. */
  private dropIdleTool(): void {
    if (!this.canReverse) this.endReverse();
  }
  private endReverse(): void {
    this.isReverse = false;
    this.mask.active = false;
  }
}
