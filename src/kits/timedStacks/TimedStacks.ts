import { App } from '../../core/app/App';
import type { Node, TouchEvent } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { OneTap } from '../input/OneTap';
import { isRefusedDrag, sayTapSends } from '../screen/nudge';
import { TimedStage } from '../stages/TimedStage';

/** The pieces of a move have come to rest. */
export const StacksRest = 'StacksRest';

/** A stage of holders that are sorted against the clock, by a tap on the source and one on the target. */
export abstract class TimedStacks<Step> extends TimedStage {
  /** The holder whose top run is chosen; −1 for none. */
  curSelectIndex = -1;
  /** The moves that can be taken back, newest last. */
  stepQueue: Step[] = [];
  /** A move is under way. */
  isMoving = false;
  private readonly taps = new OneTap();
  /** Whether the latest finger came down at what is lifted: any other one only brushes over the board. */
  private isAtLifted = false;

  /** The holders' nodes, by the index that moves name. */
  abstract get holders(): readonly Node[];
  abstract onTouchStart(event: TouchEvent): void;
  abstract isAllComplete(): boolean;
  abstract revoke(): void;
  /** Whether the chosen run, or some of it, may go to this holder. */
  protected abstract takesRun(index: number): boolean;
  get isAtRest(): boolean {
    return !this.isMoving;
  }

  /** The pieces that are lifted, where they stand out of their holder. */
  protected get liftedRun(): readonly Node[] {
    return [];
  }
  /** What a word about a holder lies on, where touches reach farther. */
  protected lookOf(holder: Node): Node {
    return holder;
  }

  override onEnable(): void {
    const touch = this.node.child('touch')!;
    this.listenTo(touch, 'start', this.onTap);
    this.listenTo(touch, 'end', this.onTouchEnd);
  }

  private onTap(event: TouchEvent): void {
    const isChosen = this.holders[this.curSelectIndex]?.holds(event.location) ?? false;
    if (!this.taps.repeatsChoice(event, isChosen)) this.onTouchStart(event);
    const lifted = [this.holders[this.curSelectIndex], ...this.liftedRun];
    this.isAtLifted = lifted.some((one) => one?.holds(event.location));
  }
  private onTouchEnd(event: TouchEvent): void {
    const { holders, curSelectIndex: chosen } = this;
    if (!holders[chosen] || this.isMoving || this.deadEnd()) return;
    const target = holders.findIndex((holder) => holder.active && this.lookOf(holder).holds(event.location));
    if (target < 0 || target === chosen) return;
    if (this.takesRun(target)) sayTapSends(event, [this.lookOf(holders[target])]);
    else if (this.isAtLifted && isRefusedDrag(event, this.taps)) this.onTouchStart(event);
  }

  checkWin(): void {
    if (!LevelOutcome.isDecided && this.isAllComplete()) this.win();
  }

  protected override mayStillWin(): boolean {
    return this.isMoving;
  }
  protected rest(): void {
    App.inst.dispatchEventWith(StacksRest);
  }
}
