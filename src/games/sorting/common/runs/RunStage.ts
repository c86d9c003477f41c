import { BlockTouchUI } from '../../../../core/windows/BlockTouchUI';
import type { Node, TouchEvent } from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { notYet } from '../../../../kits/input/notYet';
import { TimedStacks } from '../../../../kits/timedStacks/TimedStacks';

/** A timed stage that takes no touch from a move's second tap until it has settled. Its steps are the states before each move. */
export abstract class RunStage<Step> extends TimedStacks<Step> {
  /** Holds what is out of its holder. */
  tempNode!: Node;
  /** The chosen run, the outermost first. */
  moveNodeArr: Node[] = [];

  protected abstract onTouchHolder(index: number): void;
  protected override get liftedRun(): readonly Node[] {
    return this.moveNodeArr;
  }

  override onLoad(): void {
    super.onLoad();
    this.tempNode = this.node.find('board/tempNode')!;
  }
  override onDisable(): void {
    if (this.isMoving) BlockTouchUI.hide();
  }

  onTouchStart({ location }: TouchEvent): void {
    const index = this.holders.findIndex((holder) => holder.holds(location));
    if (index >= 0 && !this.isMoving && !LevelOutcome.isDecided) this.onTouchHolder(index);
  }

  canNotTouch(): void {
    this.isMoving = true;
    BlockTouchUI.showUI(notYet);
  }
  canTouch(): void {
    this.isMoving = false;
    this.curSelectIndex = -1;
    this.moveNodeArr = [];
    BlockTouchUI.hide();
    this.rest();
  }
}
