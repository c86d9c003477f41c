/*
 * Judges strokes and runs the clock, driven by events. A CheckCanDraw request is tested against
 * the obstacles, and its suc callback runs only if the way is clear; a refusal is simply silence.
 * DrawLineFinish starts the countdown, and its end wins the level.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import type { Point } from '../../../engine';
import { pointInPolygon, segmentMeetsPolygon } from '../../../engine/geometry';
import { CountDown } from '../../../flow/rules/CountDown';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import SGEventDef, { type DrawRequest } from './SGEventDef';
import { SGObstacle } from './SGObstacle';

/** Keeps the line out of obstacles, and counts down from the moment it is drawn. */
export class SaveGoalGameLogic extends PlainGameLogic {
  obstacles: SGObstacle[] = [];
  countDown?: CountDown;
  countDownFlag = false;

  override onLoad(): void {
    super.onLoad();
    // Gathered once on load, so an obstacle added later would not stop the line.
    this.obstacles = this.node.all(SGObstacle);
    this.countDown = this.node.first(CountDown);
    this.listenTo(App.inst, SGEventDef.CheckCanDraw, this.onCheckCanDraw);
    this.listenTo(App.inst, SGEventDef.DrawLineFinish, this.onDrawLineFinish);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }
  override onUpdateFrameLoop(dt: number): void {
    if (this.countDownFlag) this.countDown?.onUpdate(dt);
  }

  onCheckCanDraw({ data }: Event<DrawRequest>): void {
    if (data.touchState === 'start') this.checkCanTouch(data);
    else this.checkCanMove(data);
  }
  checkCanTouch({ touchStartPos, suc }: DrawRequest & { touchState: 'start' }): void {
    if (this.isClear((polygon) => pointInPolygon(touchStartPos, polygon))) suc();
  }
  checkCanMove({ line, suc }: DrawRequest & { touchState: 'move' }): void {
    // Tests the whole stretch since the last accepted place, so a fast stroke cannot jump over a
    // thin obstacle.
    if (this.isClear((polygon) => segmentMeetsPolygon(...line, polygon))) suc();
  }
  onDrawLineFinish(): void {
    this.countDownFlag = true;
  }
  onCountDownTimeFinish(): void {
    // Here true means won: the goal has held until time ran out. The loss comes from SGTerminal.
    App.inst.dispatchEventWith(EventDef.GameOver, true);
  }

  private isClear(meets: (polygon: Point[]) => boolean): boolean {
    // Sensors never block, and without obstacles everything is clear.
    return !this.obstacles.some((obstacle) => !obstacle.isSensor && meets(obstacle.worldPolygon));
  }
}
