import type { Node } from '../../../../engine';
import { ChangingPiece } from './ChangingPiece';
import { type CellTable, ChangeType } from './JigsawPuzzleDef';
import { JigsawPuzzleMapPrefabLogic } from './JigsawPuzzleMapPrefabLogic';

/** A piece made of cells, which are its children. One that splits has the holder of its parts before them. */
export class PuzzleNodeMoveLogic2 extends ChangingPiece {
  override threshold = 15;
  protected override liesAnyhow = true;
  /** The map cells that it has taken. */
  private currNodeArr?: CellTable;

  get cells(): readonly Node[] {
    return this.node.children.slice(this.currChangeType === ChangeType.Division ? 1 : 0);
  }

  setCurrNodeArr(table?: CellTable): void {
    this.currNodeArr = table;
  }
  getCurrNodeArr(): CellTable | undefined {
    return this.currNodeArr;
  }
  /** Takes or frees the map cells of its table. */
  seize(isSeize: boolean): void {
    for (const list of this.currNodeArr?.values() ?? [])
      for (const cell of list) cell.get(JigsawPuzzleMapPrefabLogic)!.setIsSeize(isSeize);
  }

  protected override onDragStart(): void {
    super.onDragStart();
    this.seize(false);
    this.currNodeArr = undefined;
  }
  protected subPieces(): readonly Node[] {
    return this.node.child('diison')!.children;
  }
}
