import type { Node } from '../../../../engine';
import { plus } from '../table/layout';
import { CellMap } from './CellMap';
import { JigsawPuzzleGameLogic } from './JigsawPuzzleGameLogic';

/** A piece's cell finds map cells that lie nearer than this. */
const reach = 39;

/** On a map of cells: a piece fits wherever each of its cells lies near a free one. Won when the tray is empty. */
export class JigsawPuzzleGameLogic2 extends JigsawPuzzleGameLogic {
  private map!: CellMap;

  override onLoad(): void {
    super.onLoad();
    const { tipNode, moveNode, putNode } = this;
    const inputNode = this.node.child('input')!;
    inputNode.active = false;
    this.map = new CellMap({ tipNode, moveNode, putNode, inputNode }, () => this.onPlaced());
  }

  protected override puzzleNodeMoveCallback(piece: Node): void {
    const { map } = this;
    map.drag(piece, () => {
      const near = map.tableOf(piece, (cell) => map.freeNear(map.placeOf(cell), reach));
      if (!near) return undefined;
      // With its first cell in place, all others have to lie on free cells too.
      const delta = map.getPosDelta(piece, near);
      return map.tableOf(piece, (cell) => map.freeNear(plus(map.placeOf(cell), delta)));
    });
  }
  protected override puzzleNodeMoveEndCallback(piece: Node): void {
    this.map.drop(piece);
  }
  protected override checkWin(): void {
    if (!this.moveNode.children.length) this.win();
  }
}
