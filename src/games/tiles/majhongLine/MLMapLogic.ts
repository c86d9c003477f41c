import { Component, type Point } from '../../../engine';
import { isOnBoard } from '../common/mahjong/PileTile';
import type { MLCrushComponent } from './MLCrushComponent';
import { findPath, type GridCell } from './paths';
import { cellHeight, cellWidth, oddShift } from './things';

/** The cells around the node's origin, and which of them each layer takes. */
export class MLMapLogic extends Component {
  /** How many lines. */
  line = 0;
  /** How many columns. */
  row = 0;
  /** By layer, line and column: whether a tile stands there. */
  mapListArr: boolean[][][] = [];
  path: GridCell[] = [];

  /** Whether the last path ran straight along one column. */
  get isHorizonPath(): boolean {
    return this.path.every((cell) => cell[1] === this.path[0][1]);
  }
  /** Whether it ran straight along one line. */
  get isVerticalPath(): boolean {
    return this.path.every((cell) => cell[0] === this.path[0][0]);
  }

  initMapInfo(tiles: readonly MLCrushComponent[]): void {
    this.mapListArr = [];
    for (const tile of tiles) {
      const { node, layerIndex } = tile;
      const corner = this.posInfo([0, 0], layerIndex);
      tile.recordLineRow(Math.round((corner.y - node.y) / cellHeight), Math.round((node.x - corner.x) / cellWidth));
      this.mapListArr[layerIndex] ??= Array.from({ length: this.line }, () => Array<boolean>(this.row).fill(false));
      this.updateMapInfo(tile);
    }
  }
  updateMapInfo(tile: MLCrushComponent): void {
    const [line, column] = tile.getRecordPos();
    this.mapListArr[tile.layerIndex][line][column] = isOnBoard(tile);
  }

  /** Only tiles of that layer are in the way. */
  findPathSameLayer(a: GridCell, b: GridCell, layer: number, mayTurnTwice: boolean): boolean {
    const isFree = ([line, column]: GridCell) => this.mapListArr[layer][line]?.[column] === false;
    this.path = findPath(a, b, isFree, mayTurnTwice) ?? findPath(b, a, isFree, mayTurnTwice)?.reverse() ?? [];
    return this.path.length > 0;
  }
  /** The points of the last path, as tiles of that layer would stand on them. */
  getFindPath(layer: number): Point[] {
    return this.path.map((cell) => this.posInfo(cell, layer));
  }

  private posInfo([line, column]: GridCell, layer: number): Point {
    return {
      x: cellWidth * (column - (this.row - 1) / 2) + (layer % 2) * oddShift.x,
      y: cellHeight * ((this.line - 1) / 2 - line) + (layer % 2) * oddShift.y,
    };
  }
}
