/*
 * Follows one finger from the cell it lands on to a neighbour, swaps the two and hands over to
 * checkEliminate. The nodes glide first, and the grid changes when the glide ends. Input is closed
 * before the glide, and opening it again is up to the subclass.
 */
import { type Node, type Point, type TouchEvent, tween } from '../../../../engine';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { isTap } from '../../../../kits/input/isTap';
import { sayWish } from '../../../../kits/screen/nudge';
import { cellOf, ERBoard } from './ERBoard';

/** A board on which a finger swaps two neighbours. No swap is taken back. */
export abstract class ERSwapBoard extends ERBoard {
  /** Takes the touches, where the board's own node does not. */
  clickNode?: Node;
  /**
   * True from the touch until a swap begins or the finger leaves, which limits a touch to one
   * swap.
   */
  isTouching = false;
  lastTouchNode?: Node;
  currTouchNode?: Node;
  private readonly finger = new FirstFinger();

  /**
   * A clickNode has to be set before this runs, as the listeners are attached once.
   */
  override onLoad(): void {
    super.onLoad();
    for (const type of ['start', 'move', 'end', 'cancel'] as const)
      (this.clickNode ?? this.node).on(type, this.hear, this);
  }

  touchNodeStart(event: TouchEvent): void {
    [this.lastTouchNode] = this.cellsAt(this.worldOf(event));
    this.currTouchNode = undefined;
    this.isTouching = true;
    if (this.lastTouchNode && this.slotOf(this.lastTouchNode)) cellOf(this.lastTouchNode).nod();
  }

  touchNodeMove(event: TouchEvent): void {
    const start = this.lastTouchNode;
    if (!this.isTouching || !start) return;
    // Over a gap or the starting cell, the last other cell met is kept.
    this.currTouchNode = this.cellsAt(this.worldOf(event)).find((cell) => cell !== start) ?? this.currTouchNode;
    const target = this.currTouchNode;
    const [from, to] = [this.slotOf(start), target && this.slotOf(target)];
    // The steps in line and column must add up to 1. From 0,0 the cell 1,1 gives 2 and is passed
    // over, but the finger may still go on to a true neighbour.
    if (!target || !from || !to || Math.abs(from[0] - to[0]) + Math.abs(from[1] - to[1]) !== 1) return;
    this.isTouching = false;
    this.closeInput();
    tween(start)
      .to(0.1, { ...this.gridMap[to[0]][to[1]].gridPos })
      .start();
    tween(target)
      .to(0.1, { ...this.gridMap[from[0]][from[1]].gridPos })
      .call(() => this.changeGridInfo(start, target))
      .start();
  }

  touchNodeEnd(): void {
    this.isTouching = false;
    this.lastTouchNode = this.currTouchNode = undefined;
  }

  /**
   * Entries keep their places and exchange node and kind. The right side is read in full before
   * anything is written, so no value is lost.
   */
  changeGridInfo(start: Node, target: Node): void {
    const [a, b] = [start, target].map((cell) => this.gridMap.flat().find(({ gridNode }) => gridNode === cell)!);
    [a.gridNode, a.gridType, b.gridNode, b.gridType] = [target, b.gridType, start, a.gridType];
    cellOf(target).setGridNodePos(a.gridPos);
    cellOf(start).setGridNodePos(b.gridPos);
    this.lastTouchNode = this.currTouchNode = undefined;
    this.checkEliminate();
  }

  abstract checkEliminate(): void;

  protected worldOf({ location }: TouchEvent): Point {
    return location;
  }
  /**
   * An active inputNode means that the board is closed to touches.
   */
  protected closeInput(): void {
    this.inputNode.active = true;
  }
  protected openInput(): void {
    this.inputNode.active = false;
  }

  private hear(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    if (event.type === 'start') this.touchNodeStart(event);
    else if (event.type === 'move') this.touchNodeMove(event);
    else {
      // Must precede touchNodeEnd, which forgets the cell. After a swap isTouching is false, so
      // the hint appears just for a tap that moved nothing.
      if (this.isTouching && this.lastTouchNode && isTap(event)) sayWish(this.lastTouchNode, '滑一滑');
      this.touchNodeEnd();
    }
  }
}
