/*
 * Runs the board from the moment the tiles pop up until the win. A tile reports its drags through
 * callbacks. A drop places it, sends a tile that lay there to the cell the dragged one came from
 * and, if a line's inner cell is concerned, sends UpdateCal. The lines answer that event with
 * CalNumEnd, those not concerned at once and the others after their animation. The cover is lifted
 * and the win decided when no change has answers outstanding.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Node, type Point, tween } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { childUnder } from '../../../kits/grids/underFinger';
import { NumLinesEventDef } from './NumLinesEventDef';
import { type ChangedCells, NumLinesGridItem } from './NumLinesGridItem';
import { NumLinesLineItem } from './NumLinesLineItem';
import { NumLinesMoveNode } from './NumLinesMoveNode';

/** Tiles are dragged onto the lines until every line comes to its target. It can't be lost. */
export class NumLinesGameLogic extends GameLogicBase {
  cells: NumLinesGridItem[] = [];
  tiles: NumLinesMoveNode[] = [];
  lines: NumLinesLineItem[] = [];
  /** The lines that have answered. */
  private currCalEndNum = 0;
  /** Changes whose lines have not all answered yet. While there is one, a line may seem right that no longer is. */
  private openChanges = 0;

  override onLoad(): void {
    super.onLoad();
    this.cells = this.part('gridNode').all(NumLinesGridItem);
    this.tiles = this.part('moveNodeParent').all(NumLinesMoveNode);
    this.lines = this.part('numLineNode').all(NumLinesLineItem);
    for (const tile of this.tiles)
      tile.setCallback(
        (_tile, finger) => this.onHover(finger),
        (dropped, finger) => this.onDrop(dropped, finger),
      );
    this.listenTo(App.inst, NumLinesEventDef.UpdateCal, this.onUpdateCal);
    this.listenTo(App.inst, NumLinesEventDef.CalNumEnd, this.onCalNumEnd);
    this.scheduleOnce(() => this.enter(), 0.1);
  }

  private part(name: string): Node {
    return this.node.find(`board/${name}`)!;
  }
  private cellUnder(finger: Point): NumLinesGridItem | undefined {
    return childUnder(this.part('gridNode'), finger)?.get(NumLinesGridItem);
  }
  private cover(isOn: boolean): void {
    this.part('input').active = isOn;
  }

  private enter(): void {
    for (const { node } of this.tiles) tween(node).to(0.2, { scale: 1 }, ease.smooth).start();
    this.scheduleOnce(() => this.cover(false), 0.3);
  }

  private onHover(finger: Point): void {
    const under = this.cellUnder(finger);
    // Over no cell the last highlight stays, until the drop clears it.
    if (under) for (const cell of this.cells) cell.light(cell === under && cell.getIsCal());
  }

  private onDrop(tile: NumLinesMoveNode, finger: Point): void {
    for (const one of this.cells) one.light(false);
    const cell = this.cellUnder(finger);
    const lastGridItem = tile.getLatGridItem();
    if (!cell || cell.isStartOrEnd) {
      tile.resetPos();
      if (tile.getLastGridItemIsCal()) this.announce({ lastGridItem }, tile.moveSpeed);
      return;
    }
    // Has to be read before the next line overwrites the cell's tile. The cell that the dragged
    // tile came from was emptied at the grab, so the other tile can move there.
    const other = cell.getIsEmpty() ? undefined : cell.getCurrMoveNode();
    tile.setGridItem(cell, cell.node.worldPlace);
    other?.setGridItemChange(lastGridItem, lastGridItem.node.worldPlace);
    // Moves between cells off the lines change no sum and send nothing. A swap waits out the other
    // tile's slide of 0.3 seconds; without a swap the delay is 0.
    if (cell.getIsCal() || tile.getLastGridItemIsCal())
      this.announce({ currGridItem: cell, lastGridItem }, other?.moveSpeed ?? 0);
  }

  private announce(changed: ChangedCells, delay: number): void {
    // Counted now and not when the event goes out, so that a change still waiting holds back the
    // win.
    this.openChanges++;
    this.scheduleOnce(() => App.inst.dispatchEventWith(NumLinesEventDef.UpdateCal, changed), delay);
  }

  private onUpdateCal(): void {
    this.cover(true);
  }

  private onCalNumEnd(): void {
    // With 3 lines the first two answers stop here; the third resets the count and closes one
    // change.
    if (++this.currCalEndNum < this.lines.length) return;
    this.currCalEndNum = 0;
    if (--this.openChanges > 0) return;
    this.cover(false);
    if (!this.lines.every((line) => line.getIsCalRight())) return;
    PlaySoundMgr.playSound('shengli');
    this.gameOver(true, this.winDelay);
  }
}
