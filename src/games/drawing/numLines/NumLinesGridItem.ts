/*
 * Keeps a cell's part in the lines and the tile that lies on it. Tiles enter and remove
 * themselves, and the sign and number are read from the tile when a line asks.
 */
import { Component } from '../../../engine';
import { CalculateType } from './NumLinesEventDef';
import type { NumLinesMoveNode } from './NumLinesMoveNode';

/** A cell of the board, and the tile on it. */
export class NumLinesGridItem extends Component {
  isCal = false;
  isStartOrEnd = false;
  private tile?: NumLinesMoveNode;

  getIsCal(): boolean {
    return this.isCal;
  }
  getIsEmpty(): boolean {
    // A start or house cell counts as occupied although it has no tile.
    return !this.tile && !this.isStartOrEnd;
  }
  getCurrMoveNode(): NumLinesMoveNode | undefined {
    return this.tile;
  }
  getCalType(): CalculateType {
    return this.tile?.currCalType ?? CalculateType.None;
  }
  getCalNum(): number {
    return this.tile?.currCalNum ?? 0;
  }

  updateCalInfo(tile: NumLinesMoveNode): void {
    this.tile = tile;
  }
  resetCalInfo(): void {
    this.tile = undefined;
  }
  light(isOn: boolean): void {
    // Child 0 has to be the highlight, which is why level.ts puts it before the slot.
    this.node.children[0].active = isOn;
  }
}

/** What `UpdateCal` carries. */
export interface ChangedCells {
  currGridItem?: NumLinesGridItem;
  lastGridItem?: NumLinesGridItem;
}
