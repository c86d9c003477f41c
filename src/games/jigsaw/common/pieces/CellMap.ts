import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Node, type Point, tween } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { minus, plus } from '../table/layout';
import type { CellTable } from './JigsawPuzzleDef';
import { JigsawPuzzleMapPrefabLogic } from './JigsawPuzzleMapPrefabLogic';
import { PuzzleNodeMoveLogic2 } from './PuzzleNodeMoveLogic2';

interface Layers {
  tipNode: Node;
  moveNode: Node;
  putNode: Node;
  inputNode: Node;
}

const cellsOf = (piece: Node) => piece.get(PuzzleNodeMoveLogic2)!.cells;
/** Nearer than this, a cell of a piece lies on a map cell. */
const onCell = 10;

/** What both kinds of rules on a map of cells do alike: the table of the drag, the snap and the way back. */
export class CellMap {
  /** The fit that the latest drag step found. */
  private currPutArr?: CellTable;

  constructor(
    private readonly layers: Layers,
    private readonly checkWin: () => void,
  ) {}

  /** In the map's space. */
  placeOf(cell: Node): Point {
    return this.layers.tipNode.toLocal(cell.worldPlace);
  }
  freeNear(point: Point, reach = onCell): Node[] {
    return this.layers.tipNode.children.filter(
      (cell) => distance(cell, point) < reach && !cell.get(JigsawPuzzleMapPrefabLogic)!.getIsSeize(),
    );
  }
  /** The table of a piece, if each of its cells has a candidate. */
  tableOf(piece: Node, candidates: (cell: Node) => Node[]): CellTable | undefined {
    const table: CellTable = new Map();
    for (const cell of cellsOf(piece)) {
      const list = candidates(cell);
      if (!list.length) return undefined;
      table.set(cell.siblingIndex, list);
    }
    return table;
  }
  /** From the piece's first cell to its first candidate. */
  getPosDelta(piece: Node, table: CellTable): Point {
    const [anchor] = cellsOf(piece);
    return minus(table.get(anchor.siblingIndex)![0], this.placeOf(anchor));
  }

  /** A drag step; `findFit` answers the piece's table where it could be put down. */
  drag(piece: Node, findFit: () => CellTable | undefined): void {
    const { moveNode, putNode } = this.layers;
    if (piece.parent === putNode) piece.moveTo(moveNode, 'local');
    this.currPutArr = findFit();
  }
  drop(piece: Node): void {
    const table = this.currPutArr;
    // A drag without a step of its own must not find this one's table.
    this.currPutArr = undefined;
    if (table) this.moveTouchToEndPos(piece, table);
    else {
      piece.get(PuzzleNodeMoveLogic2)!.resetPos();
      piece.moveTo(this.layers.moveNode, 'local');
    }
  }

  private moveTouchToEndPos(piece: Node, table: CellTable): void {
    const { putNode, inputNode } = this.layers;
    inputNode.active = true;
    piece.get(PuzzleNodeMoveLogic2)!.slideTo(plus(piece, this.getPosDelta(piece, table)), () => {
      PlaySoundMgr.playSound('fangxia');
      piece.moveTo(putNode, 'local');
      this.updateIsSeize(piece);
      this.checkWin();
      tween(inputNode).delay(0.1).set({ active: false }).start();
    });
  }
  /** Only the cells that the piece covers now are taken. */
  private updateIsSeize(piece: Node): void {
    const logic = piece.get(PuzzleNodeMoveLogic2)!;
    logic.setCurrNodeArr(new Map(logic.cells.map((cell) => [cell.siblingIndex, this.freeNear(this.placeOf(cell))])));
    logic.seize(true);
  }
}
