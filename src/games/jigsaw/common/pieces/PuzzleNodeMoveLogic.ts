/*
 * Keeps the outline's points from loading onwards, so getColliderPoint() gives an empty list
 * before onLoad() has run.
 */
import type { Node, Point } from '../../../../engine';
import { Outline } from '../../../../kits/shapes/outline';
import { ChangingPiece } from './ChangingPiece';

/** A piece that belongs on the outline of its name. */
export class PuzzleNodeMoveLogic extends ChangingPiece {
  private polygonColliderPoint: readonly Point[] = [];

  override onLoad(): void {
    super.onLoad();
    this.polygonColliderPoint = Outline.of(this.node).points;
  }

  getColliderPoint(): readonly Point[] {
    return this.polygonColliderPoint;
  }

  /**
   * In a joined piece without cells, the parts are direct children.
   */
  protected subPieces(): readonly Node[] {
    return this.node.children;
  }
}
