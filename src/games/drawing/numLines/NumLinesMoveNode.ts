/*
 * Lets a tile be dragged and keeps it and its cell in step. A grab notes the cell as the last one
 * and empties it; the drop is handed to the game logic, which calls back with the cell where the
 * tile shall lie. The last cell stays the same until the next grab, so the logic can still ask for
 * it after the tile has been placed.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Label, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { DragToPlace } from '../../../kits/input/DragToPlace';
import { CalculateType } from './NumLinesEventDef';
import type { NumLinesGridItem } from './NumLinesGridItem';
import { signs } from './sums';

type Callback = (tile: NumLinesMoveNode, finger: Point) => void;

/** A tile with an operation. Its second child is the rim that it wears while it is held. */
export class NumLinesMoveNode extends DragToPlace {
  currCalType = CalculateType.None;
  currCalNum = 0;
  showLabel!: Label;
  currGridItem!: NumLinesGridItem;
  /** Seconds of a slide. */
  moveSpeed = 0.3;
  override threshold = 0;
  private lastGridItem!: NumLinesGridItem;
  private callbacks?: { move: Callback; end: Callback };

  override onLoad(): void {
    super.onLoad();
    this.showLabel.text = `${signs[this.currCalType]}${this.currCalNum}`;
    // The cell learns of its first tile here, so currGridItem has to be set before loading.
    this.currGridItem.updateCalInfo(this);
  }

  setCallback(move: Callback, end: Callback): void {
    this.callbacks = { move, end };
  }
  /** The cell from which it was picked up. */
  getLatGridItem(): NumLinesGridItem {
    return this.lastGridItem;
  }
  getLastGridItemIsCal(): boolean {
    return this.lastGridItem.getIsCal();
  }

  /**
   * Enters the tile in the new cell but doesn't clear the old one. For a dragged tile the grab has
   * done that; for a swapped one the dropped tile has already taken its place there.
   */
  setGridItem(cell: NumLinesGridItem, worldPos: Point, seconds = 0): void {
    // Otherwise the grab's pulse could go on and leave the tile at 1.1.
    stopTweens(this.node);
    this.node.scale = 1;
    this.currGridItem = cell;
    cell.updateCalInfo(this);
    this.settleAt(worldPos, seconds);
  }
  setGridItemChange(cell: NumLinesGridItem, worldPos: Point): void {
    this.setGridItem(cell, worldPos, this.moveSpeed);
  }
  resetPos(): void {
    this.setGridItem(this.lastGridItem, this.lastGridItem.node.worldPlace);
  }

  protected override onGrab(): void {
    this.node.children[1].active = true;
    this.lastGridItem = this.currGridItem;
    // While the tile is held its cell counts as empty, so dropping it back there is no swap.
    this.currGridItem.resetCalInfo();
    const pulse = tween(this.node);
    // Five steps of 0.06 seconds, ending at 1.1, the size it keeps while held.
    for (const scale of [1.1, 1, 1.1, 1, 1.1]) pulse.to(0.06, { scale });
    pulse.start();
    PlaySoundMgr.playSound('xuanzhong');
  }
  protected override onDrag({ location }: TouchEvent): void {
    this.callbacks?.move(this, location);
  }
  protected onDrop({ location }: TouchEvent): void {
    this.callbacks?.end(this, location);
    this.node.children[1].active = false;
    PlaySoundMgr.playSound('fangxia');
  }
  protected override onTap(event: TouchEvent): void {
    // A tap ends like a drop at the same spot, so the tile gets a cell again and the rim goes off.
    this.onDrop(event);
  }
}
