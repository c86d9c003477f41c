/*
 * Holds whether a map cell is taken and tests a piece's cell against it; the flag changes only
 * through setIsSeize(), never through the tests.
 */
import { Component, type Node, PolygonCollider } from '../../../../engine';
import { Outline } from '../../../../kits/shapes/outline';

/** A cell of the map. */
export class JigsawPuzzleMapPrefabLogic extends Component {
  private isSeize = false;
  private polygonCollider?: PolygonCollider;

  override onLoad(): void {
    this.polygonCollider = this.node.get(PolygonCollider);
  }

  setIsSeize(flag: boolean): void {
    this.isSeize = flag;
  }
  getIsSeize(): boolean {
    return this.isSeize;
  }

  /** Whether it would take this cell of a piece. */
  checkPointInPolygon(cell: Node): boolean {
    return !this.isSeize && this.node.angle === cell.angle && this.checkPolygonInPolygon(cell);
  }
  checkPolygonInPolygon(cell: Node): boolean {
    const own = new Outline(this.node, this.polygonCollider?.points ?? []);
    // One corner inside is enough. A cell that encloses this outline with all its corners outside
    // is not found.
    return cell.get(PolygonCollider)!.points.some((point) => own.holds(cell.toWorld(point)));
  }
}
