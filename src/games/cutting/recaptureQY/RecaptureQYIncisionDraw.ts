import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { IncisionDrawLogicBase } from '../../../kits/cutting/IncisionDrawLogicBase';
import { isDrag, placeOf } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { hush } from '../../../kits/screen/refusal';
import { RecaptureQYEvent } from './RecaptureQYDef';
import { RecaptureQYGameLogic } from './RecaptureQYGameLogic';
import { RecaptureQYUtils } from './RecaptureQYUtils';

/** A stroke that cuts ground. Where the level allows more, a finger that rests makes a corner and goes on. */
export class RecaptureQYIncisionDraw extends IncisionDrawLogicBase {
  static inst: RecaptureQYIncisionDraw;
  /** Whether the last stroke had corners. */
  static get isMoreLines(): boolean {
    return RecaptureQYIncisionDraw.inst.drawLines.length > 2;
  }

  canDrawLineCount = 1;
  /** How many seconds a finger rests for a corner. */
  drawLinesDelayTime = 3;
  /** The stretches that are settled: start and end of each, in the world. */
  drawLines: Point[] = [];
  startWorldPoint: Point = { x: 0, y: 0 };
  endWorldPoint: Point = { x: 0, y: 0 };
  private isDrawing = false;
  /** The finger has gone somewhere, perhaps there and back. */
  private isStroke = false;
  /** Where the finger is while it rests for a corner. */
  private restsAt?: Point;

  override onLoad(): void {
    super.onLoad();
    RecaptureQYIncisionDraw.inst = this;
  }

  override onTouchStart(event: TouchEvent): void {
    // Another finger may be dragging somebody.
    this.isDrawing = event.touches.length === 1;
    if (!this.isDrawing) {
      event.wait();
      return;
    }
    this.drawLines = [];
    this.isStroke = false;
    // It may be a good one, and would look refused.
    hush(RecaptureQYGameLogic.inst.node);
    this.startWorldPoint = { ...event.location };
    super.onTouchStart(event);
  }
  override onTouchMove(event: TouchEvent): void {
    // A finger that only presses harder is reported too, but has not moved.
    if (!event.delta.x && !event.delta.y) return;
    this.endWorldPoint = { ...event.location };
    this.isStroke ||= isDrag(event);
    super.onTouchMove(event);
    const canTurn = this.canDrawLineCount > 1 && this.drawLines.length < this.canDrawLineCount && this.canCut();
    // No finger rests without trembling.
    if (canTurn && this.restsAt && distance(this.restsAt, event.location) <= tremor) return;
    this.stopResting();
    if (!canTurn) return;
    this.restsAt = this.endWorldPoint;
    this.scheduleOnce(this.turn, this.drawLinesDelayTime);
  }
  override onTouchEnd(event: TouchEvent): void {
    if (!this.isDrawing) return;
    this.isDrawing = false;
    this.endWorldPoint = { ...placeOf(event) };
    this.stopResting();
    this.stopDraw();
    // Whoever goes back to the beginning after a corner has thought better of the whole stroke.
    if (this.drawLines.length && !isDrag(event)) {
      this.drawLines = [];
      return;
    }
    const stretch = [this.startWorldPoint, this.endWorldPoint];
    if (this.canCut()) this.settle();
    else if (RecaptureQYGameLogic.checkCanCut(stretch) && !RecaptureQYGameLogic.inst.isLost) notYet(this.endWorldPoint);
    else RecaptureQYGameLogic.inst.complain(stretch, this.isStroke);
    if (!this.drawLines.length) return;
    App.inst.dispatchEventWith(EventDef.StartIncision, this.drawLines);
    this.cutSuccess();
  }

  override onInterrupt(): void {
    this.isDrawing = false;
    this.stopResting();
    super.onInterrupt();
  }

  override canCut(): boolean {
    const { startWorldPoint, endWorldPoint } = this;
    const isClosed = RecaptureQYGameLogic.inst.isLost || RecaptureQYUtils.haveSkinCount();
    return !isClosed && RecaptureQYGameLogic.checkCanCut([startWorldPoint, endWorldPoint]);
  }
  override cutSuccess(): void {
    App.inst.dispatchEventWith(RecaptureQYEvent.RQYCutSuccess);
  }

  private settle(): void {
    this.drawLines.push(this.startWorldPoint, this.endWorldPoint);
  }
  private stopResting(): void {
    this.unschedule(this.turn);
    this.restsAt = undefined;
  }
  private readonly turn = () => {
    this.restsAt = undefined;
    this.settle();
    PlaySoundMgr.playSound('xuanzhong');
    this.startWorldPoint = this.endWorldPoint;
    this.incisionLine.setVisible(true, this.tempPos);
  };
}
