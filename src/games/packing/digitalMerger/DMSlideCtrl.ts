import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { type Direction, steps } from '../../../kits/grids/cells';
import { swipeDirection } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { DMBlock } from './DMBlock';
import { DMBlockRoot } from './DMBlockRoot';
import { DMEventDef, type MoveRequest } from './DMDef';

const leastSwipe = 32;

/** A swipe anywhere is one step. A finger that began on the sheep may lead it on, cell by cell. */
export class DMSlideCtrl extends Component {
  isMoving = false;
  hero!: Node;
  private readonly finger = new FirstFinger();
  /** Where a swipe began that has not made its step yet. */
  private from?: Point;
  private isLed = false;

  onLoad(): void {
    this.hero = this.node.first(DMBlockRoot)!.node.child('hero')!;
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
  }

  /** The middle of the neighbouring cell, in the board's space. */
  beside(direction: Direction): Point {
    const { x, y, width, height } = this.hero;
    return { x: x + steps[direction].y * width, y: y - steps[direction].x * height };
  }

  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event) || LevelOutcome.isDecided) return;
    const { x, y } = event.location;
    const { from, hero } = this;
    if (event.type === 'start') {
      this.from = { x, y };
      this.isLed = hero.holds({ x, y });
    } else if (this.isMoving) return;
    else if (from) {
      if (Math.hypot(x - from.x, y - from.y) < leastSwipe) return;
      this.from = undefined;
      this.slide(swipeDirection(from, { x, y }));
    } else if (this.isLed && event.type === 'move') {
      const point = hero.parent!.toLocal({ x, y });
      const direction = swipeDirection(hero, point);
      const next = this.beside(direction);
      // Only well inside the next cell: a step can't be taken back.
      if (Math.hypot(point.x - next.x, point.y - next.y) < 0.36 * hero.width) this.slide(direction);
    }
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
    this.hero.child('tears')!.active = board.hasCarnivore && board.isShutIn(this.hero, block.fighter);
  }
  private bump({ x, y }: Point): void {
    const { hero } = this;
    this.isLed = false;
    this.isMoving = true;
    PlaySoundMgr.playSound('碰撞');
    tween(hero)
      .to(0.06, { x: hero.x + 0.14 * (x - hero.x), y: hero.y + 0.14 * (y - hero.y) })
      .to(0.08, { x: hero.x, y: hero.y })
      .call(() => this.arrive(hero.get(DMBlock)!))
      .start();
  }
}
