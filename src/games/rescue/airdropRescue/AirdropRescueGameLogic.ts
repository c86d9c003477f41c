import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import {
  type Collider,
  Component,
  ease,
  type Figure,
  instantiate,
  Label,
  type Node,
  type Point,
  type Prefab,
  stage,
  type TouchEvent,
  tween,
} from '../../../engine';
import { distance } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { playInTurn } from '../../../kits/actors/playInTurn';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { sayAt } from '../../../kits/screen/refusal';
import { AirdropRescueDropItem, crateTag } from './AirdropRescueDropItem';
import { AirdropRescuePlane } from './AirdropRescuePlane';

/** Where planes come from and go to. */
const farX = 2000;
/** From a plane, to where a finger that meant it came down. */
const pullReach = 250;
/** Seconds. A crate also stands still as it turns in the air, or when it is let go. */
const patience = 0.5;
const touchTypes = ['start', 'move', 'end', 'cancel'] as const;

const drawn = ({ x: low, y: high }: Point) => low + (high - low) * stage.random();

/** Tells of crates that come and go. */
class TargetArea extends Component {
  count!: (change: number, crate: Node) => void;

  onCollisionEnter({ tag, node }: Collider): void {
    if (tag === crateTag) this.count(1, node);
  }
  onCollisionExit({ tag, node }: Collider): void {
    if (tag === crateTag) this.count(-1, node);
  }
}

/** Taps drop crates from passing planes; enough of them have to lie in the camp before the chances are spent. */
export class AirdropRescueGameLogic extends GameLogicBase {
  targetNum = 5;
  sourceNum = 20;
  /** A crate no higher than this, in the item layer, is down. */
  fallY = 200;
  planePrefab!: Prefab;
  /** These three are drawn between x and y. */
  createDelta: Point = { x: 3, y: 4 };
  planeSpeed: Point = { x: 300, y: 500 };
  planeY: Point = { x: 700, y: 900 };
  /** Planes drop only this near to the middle. */
  maxX = 350;
  dropSpeed = 30;
  character!: Figure;

  touch!: Node;
  check!: Node;
  itemLabel!: Label;
  sourceLabel!: Label;
  itemRoot!: Node;
  nextCreateTime = 0;
  planes: AirdropRescuePlane[] = [];
  dropedItems: AirdropRescueDropItem[] = [];
  isGameOver = false;
  dis = 0;
  private inArea = 0;
  private chances = 0;
  private stillSeconds = 0;
  private readonly finger = new FirstFinger();

  get dropNum(): number {
    return this.inArea;
  }
  set dropNum(count: number) {
    if (count === this.inArea) return;
    this.inArea = count;
    write(this.itemLabel, `食物\n${count}/${this.targetNum}`);
  }
  get remainNum(): number {
    return this.chances;
  }
  set remainNum(count: number) {
    this.chances = count;
    write(this.sourceLabel, `剩余机会\n${count}/${this.sourceNum}`);
  }

  override onLoad(): void {
    super.onLoad();
    const { node } = this;
    this.touch = node.child('touch')!;
    this.check = node.child('check')!;
    this.itemRoot = node.child('itemRoot')!;
    this.itemLabel = node.find('counts/food/itemLabel')!.get(Label)!;
    this.sourceLabel = node.find('counts/chances/sourceLabel')!.get(Label)!;
    this.check.addComponent(TargetArea, { count: (change, crate) => this.countCrates(change, crate) });
    this.remainNum = this.sourceNum;
    this.character.play('daiji', true);
  }
  override onEnable(): void {
    for (const type of touchTypes) this.listenTo(this.touch, type, this.onTouch);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  override onUpdateFrameLoop(dt: number): void {
    this.nextCreateTime -= dt;
    if (this.nextCreateTime <= 0) {
      this.createPlane();
      this.nextCreateTime = drawn(this.createDelta);
    }
    const gone = this.planes.filter(({ node, dirX }) => node.x * dirX > farX);
    this.planes = this.planes.filter((plane) => !gone.includes(plane));
    for (const { node } of gone) node.destroy();
    if (this.remainNum <= 0 && !this.isGameOver) this.checkLoss(dt);
  }
  /** It is lost once all crates lie still, and too few are left for the camp, or none lies high any more. */
  private checkLoss(dt: number): void {
    const left = this.dropedItems.filter(({ isSunk }) => !isSunk);
    this.stillSeconds = left.every(({ liesStill }) => liesStill) ? this.stillSeconds + dt : 0;
    if (this.stillSeconds < patience) return;
    if (left.length < this.targetNum || left.every(({ node }) => node.y <= this.fallY))
      App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
  onGameOver({ data: win }: Event<boolean>): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.character.play(win ? 'shengli' : 'shibai', false);
    if (!win) this.stopSchedule();
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }

  private createPlane(): void {
    const made = instantiate(this.planePrefab);
    const plane = made.get(AirdropRescuePlane)!;
    plane.dirX = stage.random() < 0.5 ? 1 : -1;
    made.x = -plane.dirX * farX;
    made.scaleX *= -plane.dirX;
    made.y = drawn(this.planeY);
    plane.speed = drawn(this.planeSpeed);
    plane.dropVelocityX = this.dropSpeed;
    this.itemRoot.add(made);
    this.planes.push(plane);
  }
  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.dis = 0;
    else if (event.type === 'move') this.dis = Math.max(this.dis, distance(event.location, event.startLocation));
    else if (event.interrupted) return;
    else if (this.dis <= tremor) this.dropCrates();
    else this.answerPull(event);
  }
  /** Many pull at a crate that still hangs, or follow its plane. */
  private answerPull({ location, startLocation }: TouchEvent): void {
    if (this.remainNum <= 0 || this.isGameOver) return;
    const isNear = ({ node }: AirdropRescuePlane) => distance(node.worldPlace, startLocation) < pullReach;
    if (this.planes.some((plane) => this.mayDrop(plane) && isNear(plane))) sayAt(this.node, location, '点一下');
  }
  private mayDrop({ isDroped, node }: AirdropRescuePlane): boolean {
    return !isDroped && Math.abs(node.x) <= this.maxX;
  }
  private dropCrates(): void {
    for (const plane of this.planes) {
      const crate = this.remainNum > 0 && this.mayDrop(plane) && plane.drop();
      if (!crate) continue;
      this.remainNum--;
      this.dropedItems.push(crate);
      PlaySoundMgr.playSound('扔绳子');
    }
  }
  private countCrates(change: number, crate: Node): void {
    // Crates also leave the area when the level is taken down.
    if (!this.on) return;
    this.dropNum += change;
    if (change < 0) return;
    console.log('dropNum:', this.dropNum);
    PlaySoundMgr.playSound('xiaowan');
    if (this.dropNum >= this.targetNum) {
      App.inst.dispatchEventWith(EventDef.GameOver, true);
      crate.get(AirdropRescueDropItem)?.settle(this.check.x);
    } else if (!this.isGameOver) playInTurn(this.character, ['shengli', 'daiji']);
  }
}

function write(label: Label, text: string): void {
  label.text = text;
  tween(label.node).set({ scale: 1.2 }).to(0.25, { scale: 1 }, ease.backOut).start();
}
