import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { type Direction, steps } from '../../../kits/grids/cells';
import { swipeDirection } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { sayWish } from '../../../kits/screen/nudge';
import { askForRestart, beckon } from '../../../kits/screen/refusal';
import { DMBlock } from './DMBlock';
import { DMBlockRoot } from './DMBlockRoot';
import { DMEventDef, type MoveRequest } from './DMDef';

const leastSwipe = 32;
/** Tall boards reach down to the frame's keys. */
const betweenKeys = { x: -8, bottom: 84 };

/** A swipe anywhere is one step. A finger that began on the sheep may lead it on, cell by cell. */
export class DMSlideCtrl extends Component {
  isMoving = false;
  hero!: Node;
  private readonly finger = new FirstFinger();
  /** Where a swipe began that has not made its step yet. */
  private from?: Point;
  private isLed = false;
  private fingerPos: Point = { x: 0, y: 0 };
  /** Where the sheep stands or is about to arrive, in the board's space like the way. */
  private place!: Point;
  /** From where it came there: the finger may still be on that cell. */
  private left?: Point;
  /** The cells that a quick finger has passed and the sheep has yet to enter. */
  private way: Point[] = [];

  override onLoad(): void {
    this.hero = this.node.first(DMBlockRoot)!.node.child('hero')!;
    this.place = { x: this.hero.x, y: this.hero.y };
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
  }

  /** The middle of the neighbouring cell, in the board's space. */
  beside(direction: Direction, { x, y }: Point = this.hero): Point {
    const { width, height } = this.hero;
    return { x: x + steps[direction].y * width, y: y - steps[direction].x * height };
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event) || LevelOutcome.isDecided) return;
    const { location } = event;
    if (event.type === 'start') {
      this.from = this.fingerPos = location;
      this.isLed = this.hero.holds(location);
      this.way = [];
      return;
    }
    if (event.interrupted) {
      // Such a touch ends where it began, and the sheep must not follow it back.
      this.way = [];
      return;
    }
    for (const point of stepsBetween(this.fingerPos, location)) this.follow(point);
    this.fingerPos = location;
    // A tap moves nobody: it is the sheep that wants a swipe, unless it cries because none is left.
    if (event.type === 'end' && this.from && !this.isMoving) {
      beckon(this.hero.child('face')!);
      if (!this.hero.child('tears')!.active) sayWish(this.hero, '滑一滑');
    }
  }
  private follow(finger: Point): void {
    const { from } = this;
    if (!from) {
      if (this.isLed) this.lead(this.hero.parent!.toLocal(finger));
      return;
    }
    if (this.isMoving || distance(from, finger) < leastSwipe) return;
    this.from = undefined;
    this.way = [this.beside(swipeDirection(from, finger))];
    this.walkOn();
  }
  private lead(point: Point): void {
    const { way, place, hero } = this;
    // Only well inside a cell: a step can't be taken back.
    const isOn = (cell: Point) => distance(cell, point) < 0.36 * hero.width;
    const last = way.at(-1) ?? place;
    const next = this.beside(swipeDirection(last, point), last);
    if (!isOn(next)) return;
    const before = way.length > 1 ? way[way.length - 2] : way.length ? place : this.left;
    if (before && isOn(before)) way.pop();
    else way.push(next);
    this.walkOn();
  }
  private walkOn(): void {
    if (this.isMoving || LevelOutcome.isDecided) return;
    const next = this.way.shift();
    if (next) this.slide(swipeDirection(this.place, next));
  }

  private slide(direction: Direction): void {
    const { hero } = this;
    const block = hero.get(DMBlock)!;
    const next = this.beside(direction);
    const request: MoveRequest = {
      ...block.fighter,
      node: hero,
      curPos: { x: hero.x, y: hero.y },
      nextPos: hero.parent!.toWorld(next),
      time: block.moveTime,
      suc: (gain, action) => {
        this.isMoving = true;
        this.left = this.place;
        this.place = next;
        block.hp += gain;
        if (gain) tween(hero.child('hp')!).to(0.07, { scale: 1.35 }).to(0.09, { scale: 1 }).start();
        else PlaySoundMgr.playSound('滑动');
        tween(hero)
          .to(block.moveTime, next, ease.quadOut)
          .call(() => this.arrive(block))
          .start();
        action();
      },
    };
    App.inst.dispatchEventWith(DMEventDef.BlockTouchMove, request);
    if (!this.isMoving) this.bump(next);
  }
  private arrive(block: DMBlock): void {
    const board = this.hero.parent!.get(DMBlockRoot)!;
    this.isMoving = false;
    const isStuck = board.hasCarnivore && board.isShutIn(this.hero, block.fighter);
    this.hero.child('tears')!.active = isStuck;
    this.walkOn();
    // A quick finger may already have led it on and lost.
    if (isStuck && !LevelOutcome.isDecided) askForRestart(this.node, '没路可走了', betweenKeys);
  }
  private bump({ x, y }: Point): void {
    const { hero } = this;
    this.isLed = false;
    this.way = [];
    this.isMoving = true;
    PlaySoundMgr.playSound('碰撞');
    tween(hero)
      .to(0.06, { x: hero.x + 0.14 * (x - hero.x), y: hero.y + 0.14 * (y - hero.y) })
      .to(0.08, { x: hero.x, y: hero.y })
      .call(() => this.arrive(hero.get(DMBlock)!))
      .start();
  }
}
