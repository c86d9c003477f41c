/*
 * Tells the strip's `ChaZuoLogic` when its plug goes in and from then on ignores drags, so
 * `showAdsorbState` has no unplugging to handle.
 */
import type { Node, Point } from '../../../engine';
import { PlugDrag } from '../common/plugs/PlugDrag';
import { ChaZuoLogic } from './ChaZuoLogic';

/** Drags a strip's plug. Once in, it stays. */
export class NodeMoveLogic2 extends PlugDrag {
  ChaZuoNode!: Node;

  override moveChaTou(finger: Point): void {
    if (!this.isAdsorbed) super.moveChaTou(finger);
  }
  protected tell(isPlugged: boolean): void {
    this.ChaZuoNode.get(ChaZuoLogic)!.showAdsorbState(isPlugged, this.node);
  }
}
