/*
 * Runs a stage in which a first tap picks an item and a second winds its top run of one colour
 * onto another. A tap goes through onClickItem to bunchWool, which checks the move, starts both
 * windings and records the step; onAnimComplete clears up once both have ended. Undo plays the
 * last step backwards through the same _bunchWool. Steps and the selection refer to items by their
 * index in activeItemComs, so that list may only grow at its end. isMoving bars a second move
 * while one runs.
 */
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { assign, type Color, Graphics, mixColors, type Node, type TouchEvent } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { HolderStage, type Holders } from '../common/holders/HolderStage';
import { BWBunchWoolItemCom } from './BWBunchWoolItemCom';

export interface BWBunchWoolStep {
  fromIndex: number;
  targetIndex: number;
  colorCount: number;
  color: Color;
}

/** The thread's pattern repeats after this length, and has a twist every so often. */
const [patternLength, twistGap] = [600, 24];

/** One stage: wool is wound from item to item until each carries one colour. */
export default class BWBunchWoolGameLogic extends HolderStage<BWBunchWoolStep> {
  activeItemComs: BWBunchWoolItemCom[] = [];
  noActiveItemComs: BWBunchWoolItemCom[] = [];
  /**
   * Set together with targetItem only while a move runs; update draws the thread between the two
   * and does nothing when either is missing.
   */
  fromItem?: BWBunchWoolItemCom;
  targetItem?: BWBunchWoolItemCom;
  /** How far the thread's pattern has run. */
  offsetX = 0;
  private rope!: Node;
  private ropeColor: Color = '#FFFFFF';

  get holders(): Node[] {
    return this.activeItemComs.map(({ node }) => node);
  }
  protected get open(): Holders {
    const items = this.activeItemComs;
    // Numbers the colours by first appearance: [red, blue] and [blue] become [0, 1] and [1].
    const colors = [...new Set(items.flatMap((item) => item.colors))];
    return {
      stacks: items.map((item) => item.colors.map((color) => colors.indexOf(color))),
      capacity: BWBunchWoolItemCom.MaxColorFloor,
      hasPlaces: true,
      sizes: items.map(({ spineInfos }) => spineInfos.length),
    };
  }
  protected get spareKey(): string | undefined {
    return this.noActiveItemComs.length ? '加位' : undefined;
  }

  override onLoad(): void {
    super.onLoad();
    this.rope = this.node.find('board/rope')!;
    for (const child of this.node.find('board/itemRoot')!.children) {
      const item = child.get(BWBunchWoolItemCom)!;
      (child.active ? this.activeItemComs : this.noActiveItemComs).push(item);
      item.setActive(child.active);
    }
  }

  /** Draws the thread. */
  override update(dt: number): void {
    const ends = [this.fromItem?.getGuadian(), this.targetItem?.getGuadian()];
    if (!ends[0] || !ends[1]) return;
    const [a, b] = ends.map((end) => this.rope.parent!.toLocal(end!.worldPlace));
    const length = Math.hypot(b.x - a.x, b.y - a.y);
    assign(this.rope, a, { angle: (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI });
    this.offsetX += 0.5 * dt;
    const pen = this.rope.get(Graphics)!;
    const shade = mixColors(this.ropeColor, '#000000', 0.3);
    const stroke = (lineWidth: number, strokeColor: Color) => assign(pen, { lineWidth, strokeColor }).stroke();
    pen.clear();
    // The wide dark stroke goes first, so 2.5 of it stays visible on either side of the thread.
    for (const [width, color] of [
      [15, shade],
      [10, this.ropeColor],
    ] as const) {
      pen.moveTo(0, 0);
      pen.lineTo(length, 0);
      stroke(width, color);
    }
    // At offsetX 0.05 the first twist starts at 30 % 24 = 6. Stopping 6 short keeps the last one
    // within the thread.
    for (let x = (this.offsetX * patternLength) % twistGap; x < length - 6; x += twistGap) {
      pen.moveTo(x, -4);
      pen.lineTo(x + 6, 4);
    }
    stroke(3, shade);
  }

  onTouchStart({ location }: TouchEvent): void {
    const index = this.activeItemComs.findIndex(({ node }) => node.holds(location));
    if (index >= 0) this.onClickItem(index);
  }
  onClickItem(index: number): void {
    const item = this.activeItemComs[index];
    if (item.isComplete) CommonTipSystem.showCommonTip('目标物品已完成');
    else if (this.curSelectIndex < 0) {
      PlaySoundMgr.playSound('拿取');
      this.curSelectIndex = index;
      item.node.scale = 1.2;
    } else {
      // A second tap on the same item only puts it down. A refused move ends the selection too.
      if (index !== this.curSelectIndex) this.bunchWool(this.curSelectIndex, index);
      this.deselect();
      this.tellIfStuck();
    }
  }

  bunchWool(fromIndex: number, targetIndex: number): void {
    const [from, target] = [this.activeItemComs[fromIndex], this.activeItemComs[targetIndex]];
    const run = from.getTopColors();
    const [color] = run;
    const refusal = this.refusalOf(target, color);
    if (refusal) CommonTipSystem.showCommonTip(refusal);
    if (refusal || !run.length) return;
    // With a run of three and room for two, two layers move and one stays.
    const colorCount = Math.min(run.length, target.getTopEmptyCount());
    this._bunchWool(fromIndex, targetIndex, colorCount, color);
    this.stepQueue.push({ fromIndex, targetIndex, colorCount, color });
  }

  /**
   * Gives the first reason against a move, or false. An empty target has no top colour, so ??
   * falls back to the moved colour and the match holds.
   */
  private refusalOf(target: BWBunchWoolItemCom, color: Color): string | false {
    return (
      (this.isMoving && '正在缠线不可操作') ||
      (target.isComplete && '目标物品已完成') ||
      (!target.getTopEmptyCount() && '没有足够空余') ||
      ((target.colors.at(-1) ?? color) !== color && '颜色不匹配')
    );
  }
  /**
   * Needs a selected item, since it reads the colours at curSelectIndex.
   */
  protected takesRun(index: number): boolean {
    const color = this.activeItemComs[this.curSelectIndex].colors.at(-1);
    return color !== undefined && !this.refusalOf(this.activeItemComs[index], color);
  }

  /**
   * An empty item counts as done, but a short one still holding wool does not, as it can't reach
   * four layers.
   */
  isAllComplete(): boolean {
    return !this.isMoving && this.activeItemComs.every(({ colors, isComplete }) => isComplete || !colors.length);
  }
  revoke(): void {
    if (this.isMoving) {
      CommonTipSystem.showCommonTip('正在缠线不可操作');
      return;
    }
    const step = this.stepQueue.pop();
    if (!step) return;
    this.deselect();
    // Skips refusalOf, because undo may have to lay blue back on red or take wool from a complete
    // item. Nothing is pushed, so an undo is not itself undone.
    this._bunchWool(step.targetIndex, step.fromIndex, step.colorCount, step.color);
  }
  addContainer(): void {
    const item = this.noActiveItemComs.shift();
    if (!item) return;
    item.setActive(true);
    // Joining at the end leaves the indexes in stepQueue valid.
    this.activeItemComs.push(item);
  }

  protected override onTimeUp(): void {
    UIWind.show(UIDef.Urls.UI.GameReviveUI);
  }

  private _bunchWool(fromIndex: number, targetIndex: number, count: number, color: Color): void {
    // One count for each item: the move ends when both the unwinding and the winding have called
    // done.
    let busy = 2;
    const done = () => {
      if (--busy === 0) this.onAnimComplete();
    };
    this.fromItem = this.activeItemComs[fromIndex];
    this.targetItem = this.activeItemComs[targetIndex];
    this.isMoving = true;
    this.ropeColor = color;
    this.rope.active = true;
    // Must come before the windings start, as wind reads pace at once.
    this.fromItem.pace = this.targetItem.pace = count;
    this.fromItem.removeWool(color, count, done);
    this.targetItem.addWool(color, count, done);
  }
  private onAnimComplete(): void {
    if (this.targetItem?.isComplete) Onlooker.cheer(this.node);
    // Chosen while its last layer was on the way, it could never be tapped free again.
    if (this.activeItemComs[this.curSelectIndex]?.isComplete) this.deselect();
    this.fromItem = undefined;
    this.targetItem = undefined;
    // isAllComplete answers false while this is set, so it is cleared before checkWin.
    this.isMoving = false;
    this.rope.active = false;
    this.checkWin();
    this.rest();
  }
  private deselect(): void {
    const item = this.activeItemComs[this.curSelectIndex];
    if (item) item.node.scale = 1;
    this.curSelectIndex = -1;
  }
}
