import type { Node, Point } from '../../../engine';
import { PlugDrag } from '../common/plugs/PlugDrag';
import { PSChaZuoLogic } from './PSChaZuoLogic';
import { PSItemLogic } from './PSItemLogic';

/** Here only what can be seen is in the way. */
abstract class PSPlugDrag extends PlugDrag {
  protected override blocks(obstacle: Node, finger: Point): boolean {
    return obstacle.activeInTree && super.blocks(obstacle, finger);
  }
}

/** Drags an appliance's plug. */
export class PSItemNodeMoveLogic extends PSPlugDrag {
  itemNode!: Node;

  protected tell(isPlugged: boolean, socket: Node): void {
    this.itemNode.get(PSItemLogic)!.showAdsorbState(isPlugged, this.node, socket);
  }
}

/** Drags a strip's plug. */
export class PSChaZuoNodeMoveLogic extends PSPlugDrag {
  ChaZuoNode!: Node;

  protected tell(isPlugged: boolean, socket: Node): void {
    this.ChaZuoNode.get(PSChaZuoLogic)!.showAdsorbState(isPlugged, this.node, socket);
  }
}
