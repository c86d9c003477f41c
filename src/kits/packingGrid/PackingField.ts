import { assign, Component, ease, type Node, type Point, tween } from '../../engine';
import type { Cell } from '../grids/cells';
import type { CellLayout } from '../grids/underFinger';
import { sayAt } from '../screen/refusal';
import type { PackingLooks } from './PackingDef';
import type { PackingGrid, Piece } from './PackingGrid';
import { PackingPiece } from './PackingPiece';
import { pieceNode } from './pieces';

/** The grid as the player sees it: cells, markers and the pieces' looks, which may lag behind the rules. */
export class PackingField extends Component {
  layout!: CellLayout;
  looks!: PackingLooks;
  /** Of the pieces in the grid. */
  zoom = 1;
  /** Said when pieces can first leave through an empty column. */
  wayOutText?: string;
  private isWayOutKnown = false;
  private grid!: PackingGrid;
  /** Who stands in the cells, column by column, as they were last shown. */
  private touchMapInfo: Piece[][] = [];
  private readonly views = new Map<Piece, PackingPiece>();

  get mapNode(): Node {
    return this.node.child('mapNode')!;
  }

  show(grid: PackingGrid): void {
    this.grid = grid;
    this.updateMapRow();
  }

  /** Who is seen standing in a cell. */
  pieceAt({ x, y }: Cell): Piece | undefined {
    const piece = this.touchMapInfo[y][x];
    return piece && this.grid.cellOf(piece) && piece;
  }
  cellNode(cell: Cell): Node {
    return this.mapNode.children[this.layout.indexOf(cell)];
  }
  getWorldPos(cell: Cell): Point {
    return this.node.toWorld(this.layout.middleOf(cell));
  }

  /** Pieces of the reserve get their looks when they are first needed, just behind the last row. */
  viewOf(piece: Piece, cell: Cell = this.behind(piece)): PackingPiece {
    const known = this.views.get(piece);
    if (known) return known;
    const made = pieceNode(this.looks, piece.kind, { ...this.layout.middleOf(cell), scale: this.zoom });
    this.node.child('pieces')!.add(made);
    const view = made.get(PackingPiece)!;
    this.views.set(piece, view);
    return view;
  }

  /** Closes up all columns, as the rules have them. */
  updateMapRow(): void {
    const before = this.touchMapInfo;
    for (const cell of this.layout.cells) {
      const piece = this.grid.columns[cell.y][cell.x];
      if (!piece || before[cell.y]?.[cell.x] === piece) continue;
      const isNew = !this.views.has(piece);
      const view = this.viewOf(piece, before.length ? { x: this.layout.lines, y: cell.y } : cell);
      view.node.zIndex = cell.x;
      if (!before.length) continue;
      if (isNew) view.node.opacity = 0;
      view.moveUp(this.layout.middleOf(cell));
    }
    this.touchMapInfo = this.grid.columns.map((column) => [...column]);
    this.updateClickNode();
  }

  updateClickNode(): void {
    const { tappable } = this.grid;
    for (const cell of this.layout.cells)
      this.cellNode(cell).child('marker')!.active = tappable.includes(this.touchMapInfo[cell.y][cell.x]);
    if (!this.isWayOutKnown) this.showWayOut();
  }

  /** Once a stage: pieces that can leave through an empty column light up one after the other from there, and lean to it. */
  private showWayOut(): void {
    const { grid } = this;
    const { tappable } = grid;
    // A column may still be seen with the gaps of those who were just packed.
    const isFreed = (piece?: Piece) => piece && tappable.includes(piece) && grid.cellOf(piece)!.x > 0;
    const freed = this.layout.cells.filter((cell) => isFreed(this.pieceAt(cell)));
    if (!freed.length) return;
    this.isWayOutKnown = true;
    const [way] = grid.findNullRow();
    for (const cell of freed) {
      const piece = this.pieceAt(cell)!;
      const aside = grid.findPath(grid.cellOf(piece)!).at(-1)!.y - cell.y;
      const wait = 0.08 + 0.12 * Math.abs(aside) + 0.07 * cell.x;
      this.viewOf(piece).nudge(18 * Math.sign(aside), 0, wait);
      tween(assign(this.cellNode(cell).child('marker')!, { opacity: 0, scale: 0.4 }))
        .delay(wait)
        .to(0.2, { opacity: 255, scale: 1 }, ease.backOut)
        .start();
    }
    const foot = this.getWorldPos({ x: this.layout.lines, y: way });
    if (this.wayOutText) sayAt(this.node, foot, this.wayOutText);
  }

  /** Two pieces change places at once. */
  changePos(first: Cell, second: Cell): void {
    const [a, b] = [this.pieceAt(first), this.pieceAt(second)];
    if (!a || !b || a === b) return;
    this.grid.swap(a, b);
    this.put(a, second);
    this.put(b, first);
    this.updateClickNode();
  }

  private put(piece: Piece, cell: Cell): void {
    const view = this.viewOf(piece);
    this.touchMapInfo[cell.y][cell.x] = piece;
    view.stop();
    assign(view.node, this.layout.middleOf(cell), { zIndex: cell.x });
    view.shake();
  }

  private behind(piece: Piece): Cell {
    const y = this.touchMapInfo.findIndex((column) => column.includes(piece));
    return { x: this.layout.lines, y };
  }
}
