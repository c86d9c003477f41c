import { type Point, PolygonCollider } from '../../../engine';
import { DigitalDrawingAniTarget } from './DigitalDrawingAniTarget';

/** An enemy. It stands still and is struck. */
export class DigitalDrawingStaticTarget extends DigitalDrawingAniTarget {
  sortIndex = 0;

  /** In the world: where members stand who are shared out. */
  get attackPos(): Point {
    return this.node.child('AttackNode')!.worldPlace;
  }
  /** In its own space: where members stand who gang up on it. */
  get roundPosArr(): readonly Point[] {
    return this.node.child('ArroundPoint')!.get(PolygonCollider)!.points;
  }
}
