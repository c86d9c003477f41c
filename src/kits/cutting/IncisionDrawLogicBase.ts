import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { Component, type Node, type Point, type TouchEvent } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { isMereTap, placeOf } from '../input/isTap';
import { PieceFinger } from '../input/PieceFinger';
import { hush } from '../screen/refusal';
import { IncisionLine } from './IncisionLine';
import type { Incision } from './incision';

/** A cut: press, drag a straight line, let go. Only its two ends matter. Games say which lines count. */
export class IncisionDrawLogicBase extends Component {
  /** The first one below its node unless another is given. */
  incisionLine!: IncisionLine;
  touchNode!: Node;
  /** Both in this node's space. */
  _startPoint: Point = { x: 0, y: 0 };
  tempPos: Point = { x: 0, y: 0 };
  /** Not while a piece is held, nor can one be taken during a cut. */
  protected readonly finger = new PieceFinger();

  override onLoad(): void {
    this.incisionLine ??= this.node.first(IncisionLine)!;
    this.touchNode = this.node.child('TouchNode')!;
    this.touchNode.on('start', this.onStart, this);
    this.touchNode.on('end', this.onEnd, this);
    this.touchNode.on('cancel', this.onEnd, this);
  }
  override onDisable(): void {
    this.closeTouch();
  }

  /** No cut begins from now on. */
  closeTouch(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.touchNode.off(type, undefined, this);
  }

  onTouchStart(event: TouchEvent): void {
    hush(this.node);
    this.touchNode.on('move', this.onMove, this);
    this._startPoint = this.node.toLocal(event.location);
    this.tempPos = { ...this._startPoint };
    this.incisionLine.setVisible(true, this._startPoint);
  }
  onTouchMove(event: TouchEvent): void {
    this.tempPos = this.node.toLocal(event.location);
    this.incisionLine.setLengthAndAngle(this.tempPos, this.counts(event));
  }
  onTouchEnd(event: TouchEvent): void {
    this.stopDraw();
    // A tap that rolls cuts off no corner.
    const end = placeOf(event);
    this.tempPos = this.node.toLocal(end);
    if (!this.counts(event)) {
      this.cutRefused(end);
      return;
    }
    this.beforeCut();
    const cut: Incision = { startPoint: this.node.toWorld(this._startPoint), endPoint: { ...end } };
    App.inst.dispatchEventWith(EventDef.StartIncision, cut);
    this.cutSuccess();
  }

  /** Something has come over the finger, or the level is over: nobody has decided on a cut. */
  onInterrupt(): void {
    this.stopDraw();
  }

  stopDraw(callback?: () => void): void {
    callback?.();
    this.touchNode.off('move', this.onMove, this);
    this.incisionLine.setVisible(false);
  }

  // ── What games change ──

  /** Whether each touch announces `HideTipHand`. */
  protected readonly hidesTipHand: boolean = true;
  /** For games in which one cut too many decides: a tap that slides over a corner cuts nothing off. */
  protected readonly sparesTaps: boolean = false;

  /** Whether the line from `_startPoint` to `tempPos` counts. */
  canCut(): boolean {
    return true;
  }
  /** A line has ended here that doesn't count. */
  cutRefused(_at: Point): void {}
  /** Just before a line that counts is announced. */
  beforeCut(): void {}
  /** All pieces have been cut. */
  cutSuccess(): void {}

  private counts(event: TouchEvent): boolean {
    return !(this.sparesTaps && isMereTap(event)) && this.canCut();
  }

  private readonly onStart = (event: TouchEvent) => {
    if (this.hidesTipHand) App.inst.dispatchEventWith(EventDef.HideTipHand);
    if (this.finger.leads(event)) this.onTouchStart(event);
  };
  private readonly onMove = (event: TouchEvent) => {
    if (this.finger.leads(event)) this.onTouchMove(event);
  };
  private readonly onEnd = (event: TouchEvent) => {
    if (!this.finger.leads(event)) return;
    if (event.interrupted || LevelOutcome.isDecided) this.onInterrupt();
    else this.onTouchEnd(event);
  };
}
