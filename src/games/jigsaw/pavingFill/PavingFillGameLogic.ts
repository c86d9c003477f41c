/*
 * Turns the drags of one finger into rectangles and ends the game when every plot is whole. A
 * touch takes a plot by its number or its far corner, and each step after that proposes the
 * rectangle from the number to the cell under the finger. The cell owners in mapInfo tell whether
 * it is free; a refused proposal leaves the plot as it was. An accepted one frees the old cells,
 * resizes the node, hands the area to the plot and claims the new cells, in that order.
 */
import { autoFindNode } from '../../../core/windows/DecorateFunction';
import type { Node, Point, TouchEvent } from '../../../engine';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { childUnder, indexUnder } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { PFMapLogic } from './PFMapLogic';
import { PFScaleLogic } from './PFScaleLogic';
import { cellsOf } from './things';

/** Each number is drawn out to a rectangle of as many cells; none may cover another. */
export class PavingFillGameLogic extends GameLogicBase {
  @autoFindNode('numNode') numNode!: Node;
  @autoFindNode('gamgNode') gamgNode!: Node;
  @autoFindNode('touchNode') touchNode!: Node;
  private map!: PFMapLogic;
  private plots: PFScaleLogic[] = [];
  /** Who owns each cell. */
  private mapInfo: (PFScaleLogic | undefined)[] = [];
  private dragged?: PFScaleLogic;
  /** Taken by its number, a plot stays as it is until the finger has left that cell: a tap changes nothing. */
  private isStill = false;
  /** The finger has not changed the plot. */
  private isAsFound = false;
  private cellWidth = 0;
  private cellHeight = 0;
  private readonly finger = new FirstFinger();
  private fingerPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.map = this.numNode.get(PFMapLogic)!;
    this.plots = this.gamgNode.all(PFScaleLogic);
    // Read before the first drag, since scaleCurrNode overwrites the size of the node.
    this.cellWidth = this.plots[0].node.width;
    this.cellHeight = this.plots[0].node.height;
    this.initMapInfo();
    this.touchNode.on('start', this.touchStart, this);
    this.touchNode.on('move', this.touchMove, this);
    this.touchNode.on('end', this.touchEnd, this);
    this.touchNode.on('cancel', this.touchEnd, this);
  }

  private initMapInfo(): void {
    this.mapInfo = Array(this.map.line * this.map.row).fill(undefined);
    // Each number's cell is owned from the start, so no other plot can be drawn over it, even
    // before its own first drag.
    for (const plot of this.plots) this.updateMapInfo([plot.getStartpos()], plot);
  }
  private indexOf({ x, y }: Point): number {
    return x * this.map.row + y;
  }
  private getItemIndex(world: Point): number {
    return indexUnder(this.numNode, world);
  }
  private getScaleNode(world: Point): PFScaleLogic | undefined {
    return childUnder(this.gamgNode, world)?.get(PFScaleLogic);
  }

  private touchStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const plot = this.getScaleNode(event.location);
    const index = this.getItemIndex(event.location);
    // By its far corner it is drawn on, by its number it is drawn anew.
    const isCorner = !!plot && this.indexOf(plot.getEndLineRow()) === index;
    // On a plot of one cell the number and the corner coincide. The corner wins, so a mere tap
    // reaches setFill and can finish a 1.
    this.isStill = !!plot && !isCorner && this.indexOf(plot.getStartpos()) === index;
    this.dragged = isCorner || this.isStill ? plot : undefined;
    this.isAsFound = true;
    this.fingerPos = event.location;
  }
  private touchMove(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    // A fast finger can pass over cells between two events, so the way between them is walked in
    // steps.
    for (const step of stepsBetween(this.fingerPos, event.location)) this.dragTo(step);
    this.fingerPos = event.location;
  }
  private touchEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.dragTo(event.location);
    const isTap = this.isAsFound && isMereTap(event, tremor);
    if (this.dragged?.isFillFinish === false && isTap) sayWish(this.dragged.node, '拖一拖');
    this.dragged = undefined;
  }

  private dragTo(world: Point): void {
    const plot = this.dragged;
    const index = this.getItemIndex(world);
    if (!plot) return;
    // Stands before the test for a negative index, so that leaving the field also ends the
    // stillness.
    this.isStill &&= index === this.indexOf(plot.getStartpos());
    if (this.isStill || index < 0) return;
    const [line, column] = [Math.floor(index / this.map.row), index % this.map.row];
    const area = this.getCurrArea(plot, line, column);
    if (!this.checkIsCanScale(plot, area) || area.length > plot.maxArea) return;
    // This line and the next need the old corner and the old area, both of which setFill replaces.
    this.isAsFound &&= index === this.indexOf(plot.getEndLineRow());
    this.resetMapInfo(plot.getLastFillArea());
    this.scaleCurrNode(plot, line, column);
    plot.setFill(area, line, column);
    this.updateMapInfo(area, plot);
    this.checkResult();
  }
  private getCurrArea({ lineRow }: PFScaleLogic, line: number, column: number): Point[] {
    return cellsOf([lineRow.x, lineRow.y, line, column]);
  }
  private checkIsCanScale(plot: PFScaleLogic, area: readonly Point[]): boolean {
    // A cell without an owner counts as the plot's own, as do the cells it already holds.
    return area.every((cell) => (this.mapInfo[this.indexOf(cell)] ?? plot) === plot);
  }
  private resetMapInfo(area: readonly Point[]): void {
    this.updateMapInfo(area, undefined);
  }
  private updateMapInfo(area: readonly Point[], owner: PFScaleLogic | undefined): void {
    for (const cell of area) this.mapInfo[this.indexOf(cell)] = owner;
  }
  /** The node stays on its number and grows towards the finger. */
  private scaleCurrNode({ node, lineRow }: PFScaleLogic, line: number, column: number): void {
    const [lines, columns] = [line - lineRow.x, column - lineRow.y];
    // Moves the anchor to the middle of the number's cell. For far = 1 the shift is 0.25, so
    // anchorX is a quarter of two cells; for far = −2 it is −1/3, and anchorX is 5/6 of three.
    const shift = (far: number) => Math.sign(far) * (0.5 - 0.5 / (Math.abs(far) + 1));
    node.width = (Math.abs(columns) + 1) * this.cellWidth;
    node.height = (Math.abs(lines) + 1) * this.cellHeight;
    node.anchorX = 0.5 - shift(columns);
    node.anchorY = 0.5 + shift(lines);
  }
  private checkResult(): void {
    // Free cells are not looked for: plots whose counts add up to the field cover it once all are
    // whole.
    if (this.plots.every(({ isFillFinish }) => isFillFinish)) this.gameOver(true, this.winDelay);
  }
}
