/*
 * Serves both as board and as piece. A board keeps mapGridInfo, the colour in each cell, with None
 * for an empty cell and missing for a hole; a piece knows its board and its index there. A grab
 * clears the piece's cells, and then either putBox enters it on a board or resetPos writes it back
 * to the old one, so that cells and pieces agree between drags. initMapInfo has to run on a board
 * before pieces are entered.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Node, type Point, Sprite, type TouchEvent } from '../../../engine';
import { type GridCallback, GridPiece } from '../common/grid/GridPiece';
import { plus } from '../common/table/layout';

export enum JCBoxColor {
  None = 0,
  Blue = 1,
  Red = 2,
  Green = 3,
  Yellow = 4,
  Purple = 5,
}

const missing = -1;

/** A coloured piece, or with `isTargetMap` a board that holds such pieces. */
export class JCMoveLogic extends GridPiece {
  boxColor = JCBoxColor.None;
  isTargetMap = false;
  /** The board on which a piece sits, and the cell under its anchor. */
  targetMap?: JCMoveLogic;
  targetMapIndex = -1;
  private mapGridInfo: number[][] = [];
  private touchMoveCallback?: GridCallback;

  initMapInfo(): void {
    this.mapGridInfo = this.grid.values(JCBoxColor.None, missing);
  }
  setTouchCallback(start: GridCallback, end: GridCallback, move: GridCallback): void {
    this.touchStartCallback = start;
    this.touchEndCallback = end;
    this.touchMoveCallback = move;
  }

  getMapIndex(world: Point): number {
    return this.grid.indexAt(world);
  }
  /**
   * Off the board the lookup gives undefined, which differs from None, so overhanging pieces are
   * refused too.
   */
  checkCanPutBox(index: number, piece: JCMoveLogic): boolean {
    return (
      index >= 0 &&
      this.grid.footprint(index, piece.grid).every(([x, y]) => this.mapGridInfo[y]?.[x] === JCBoxColor.None)
    );
  }
  /**
   * Changes nothing if the piece does not fit. Otherwise the new board and parent are set first,
   * because setBoxToTargetPos works out the home from both.
   */
  putBox(piece: JCMoveLogic): boolean {
    const index = this.getMapIndex(piece.anchor);
    if (!this.checkCanPutBox(index, piece)) return false;
    this.setMapGridColor(index, piece, piece.boxColor);
    piece.targetMap = this;
    piece.targetMapIndex = index;
    piece.parentNode = this.node.parent!;
    piece.setParent(piece.parentNode);
    piece.setBoxToTargetPos(true);
    return true;
  }
  setMapGridColor(index: number, piece: JCMoveLogic, colour: JCBoxColor): void {
    for (const [x, y] of this.grid.footprint(index, piece.grid)) this.mapGridInfo[y][x] = colour;
  }
  /** Shows where a piece would land; −1 shows nothing. */
  setMapGridGray(index: number, piece: JCMoveLogic): void {
    // Turns a cell into the index of its child node, counted line by line: with row at 4, x = 1
    // and y = 2 give 9.
    const lit = index < 0 ? [] : this.grid.footprint(index, piece.grid).map(([x, y]) => y * this.grid.row + x);
    for (const [i, cell] of this.node.children.entries()) cell.get(Sprite)!.enabled = lit.includes(i);
  }
  /** Full of one colour, or empty. */
  checkFinish(): boolean {
    // The values 2, 2, 2 leave one entry in the set and pass, as do 0, 0, 0; but 2, 0, 2 leave two
    // and fail.
    return new Set(this.mapGridInfo.flat().filter((value) => value !== missing)).size <= 1;
  }

  setBoxToTargetPos(animate: boolean): void {
    this.home = plus(this.node, this.targetMap!.grid.offsetTo(this.targetMapIndex, this.node));
    this.goHome(animate ? 0.05 : 0);
  }
  setParent(parent: Node): void {
    this.node.moveTo(parent, 'place');
  }
  override resetPos(): void {
    super.resetPos();
    this.targetMap!.setMapGridColor(this.targetMapIndex, this, this.boxColor);
  }

  protected override canBeTaken(): boolean {
    // The board of a held piece may be empty, and so finished.
    return !this.isTargetMap && (this.isHeld || !this.targetMap?.checkFinish());
  }
  protected override onGrab(event: TouchEvent): void {
    super.onGrab(event);
    PlaySoundMgr.playSound('xuanzhong');
    this.touchStartCallback?.(this.node);
    // With its own cells cleared, the piece can be put down overlapping its former place.
    this.targetMap!.setMapGridColor(this.targetMapIndex, this, JCBoxColor.None);
  }
  protected override onDrag(): void {
    this.touchMoveCallback?.(this.node);
  }
}
