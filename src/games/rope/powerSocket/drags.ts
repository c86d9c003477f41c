import type { Node, Point, TouchEvent } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { highestPlace, keepSaying } from '../../../kits/screen/refusal';
import { PlugDrag } from '../common/plugs/PlugDrag';
import { PSChaZuoLogic } from './PSChaZuoLogic';
import { PSItemLogic } from './PSItemLogic';

/** Here only what can be seen is in the way. */
abstract class PSPlugDrag extends PlugDrag {
  protected override blocks(obstacle: Node, finger: Point): boolean {
    return obstacle.activeInTree && super.blocks(obstacle, finger);
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // The hole that it has left still holds it: now it goes into none, not even into that one again. On the bare
    // wall it needn't.
    const isCaught = this.isAdsorbed && this.node.child('normal')!.active && this.liesOnHole();
    if (!isCaught || event.interrupted) return;
    const { x, y, width, height } = this.node.worldBox();
    const over = Math.min(y + height - 30, highestPlace());
    keepSaying(LevelRoot.inst.levelNode!, { x: x + width / 2, y: over }, '先拔远一点');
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
