import { Component, instantiate, type Node, type Point, type Prefab, stage, tween } from '../../../../engine';
import { rectHolds } from '../../../../engine/geometry';
import { type Kinds, kindsOf, type Slot, transposed } from '../model';
import { ERGridNodeLogic, GridType } from './ERGridNodeLogic';

export interface GridEntry {
  gridNode?: Node;
  gridType: GridType;
  gridPos: Point;
}

export const cellOf = (node: Node): ERGridNodeLogic => node.get(ERGridNodeLogic)!;

/** Any of the first `count` kinds but those named; any at all where none is left. */
export function drawKind(count: number, ...not: (number | undefined)[]): GridType {
  const all = Array.from({ length: count }, (_, kind) => kind);
  const left = all.filter((kind) => !not.includes(kind));
  const from = left.length ? left : all;
  return from[Math.floor(stage.random() * from.length)];
}

/** What all boards share: the map of cells, and items that close up in it. Here `row` counts columns. */
export abstract class ERBoard extends Component {
  line = 1;
  row = 1;
  /** The kinds at the start, from line 0, where the board does not draw them. */
  rows: readonly string[] = [];
  gridPrefab!: Prefab;
  blockWidth = 63;
  gridMoveSpeed = 500;
  gridMap: GridEntry[][] = [];

  get currLine(): number {
    return this.gridMap.length;
  }
  get currRow(): number {
    return this.gridMap[0]?.length ?? 0;
  }
  get kinds(): Kinds {
    return this.gridMap.map((line) => line.map(({ gridType }) => gridType));
  }
  /** The parent of the cells. */
  get gridNode(): Node {
    return this.node.child('gridNode') ?? this.node;
  }
  get inputNode(): Node {
    return this.node.parent!.child('inputNode')!;
  }

  override onLoad(): void {
    this.updateMapInfo();
    this.updateSize();
  }

  updateMapInfo(): void {
    this.gridMap = this.startKinds().map((line, l) =>
      line.map((kind, c) => this.newEntry(kind, this.placeOf(l, c, this.line))),
    );
  }

  /** The height of the highest item over an x, both in the space of the board's parent. */
  topAt(x: number): number {
    const half = this.blockWidth / 2;
    let top = Number.NEGATIVE_INFINITY;
    for (const line of this.gridMap)
      for (const { gridNode, gridPos } of line)
        if (gridNode && Math.abs(this.node.x + gridPos.x - x) < half) top = Math.max(top, gridPos.y + half);
    return this.node.y + top;
  }

  protected startKinds(): Kinds {
    return kindsOf(this.rows);
  }
  /** Line 0 on top, the origin in the lower left corner. */
  protected placeOf(l: number, c: number, lines: number): Point {
    return { x: (c + 0.5) * this.blockWidth, y: (lines - l - 0.5) * this.blockWidth };
  }
  protected updateSize(): void {
    this.node.width = this.currRow * this.blockWidth;
    this.node.height = this.currLine * this.blockWidth;
  }

  protected newEntry(gridType: GridType, gridPos: Point): GridEntry {
    if (gridType === GridType.None) return { gridType, gridPos };
    const gridNode = instantiate(this.gridPrefab);
    const cell = cellOf(gridNode);
    cell.setGridType(gridType);
    cell.setBlockWidth(this.blockWidth);
    cell.setGridNodePos(gridPos);
    this.gridNode.add(gridNode);
    return { gridNode, gridType, gridPos };
  }

  protected cellsAt(world: Point): Node[] {
    const point = this.gridNode.toLocal(world);
    return this.gridNode.children.filter((cell) => rectHolds(cell.box(), point));
  }
  protected slotOf(cell: Node): Slot | undefined {
    for (const [l, line] of this.gridMap.entries()) {
      const c = line.findIndex(({ gridNode }) => gridNode === cell);
      if (c >= 0) return [l, c];
    }
  }

  protected vanish(entries: Iterable<GridEntry>): void {
    for (const entry of entries) {
      if (entry.gridNode) cellOf(entry.gridNode).disAppearNode();
      entry.gridNode = undefined;
      entry.gridType = GridType.None;
    }
  }

  /** Closes up every column towards its first or last line. */
  protected fall(towards: 'first' | 'last', jumps = false): void {
    for (const column of transposed(this.gridMap)) this.closeUp(towards === 'last' ? column.reverse() : column, jumps);
  }
  /** Moves the items of these slots to the front. */
  protected closeUp(slots: GridEntry[], jumps = false): void {
    for (const [i, from] of slots.filter(({ gridNode }) => gridNode).entries())
      if (from !== slots[i]) this.gridMove(from, slots[i], jumps);
  }

  gridMove(from: GridEntry, to: GridEntry, jumps: boolean): void {
    const cell = from.gridNode!;
    [to.gridNode, to.gridType, from.gridNode, from.gridType] = [cell, from.gridType, undefined, GridType.None];
    const { x, y } = to.gridPos;
    if (jumps) cellOf(cell).setGridNodePos(to.gridPos);
    else if (x === from.gridPos.x)
      tween(cell)
        .to(Math.abs(y - cell.y) / this.gridMoveSpeed, { y })
        .start();
    else
      tween(cell)
        .to(Math.abs(x - cell.x) / this.gridMoveSpeed, { x })
        .start();
  }
}
