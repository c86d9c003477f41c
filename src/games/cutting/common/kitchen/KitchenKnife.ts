import type { TouchEvent } from '../../../../engine';
import { pointInPolygon } from '../../../../engine/geometry';
import { IncisionDrawLogicBase } from '../../../../kits/cutting/IncisionDrawLogicBase';
import { TexturePlusBase } from '../../../../kits/cutting/TexturePlusBase';
import { sayAt } from '../../../../kits/screen/refusal';

/** Cuts the foods below its node. A stroke that stops inside one leaves it whole, and hears why. */
export class KitchenKnife extends IncisionDrawLogicBase {
  override onTouchEnd(event: TouchEvent): void {
    const pieces = this.node.all(TexturePlusBase);
    super.onTouchEnd(event);
    // On the scales no stroke cuts anything.
    if (!this.canCut() || this.node.all(TexturePlusBase).length > pieces.length) return;
    if (pieces.some(({ node, polygon }) => pointInPolygon(node.toLocal(event.location), polygon)))
      sayAt(this.node, event.location, '从外面下刀，切穿才算');
  }
}
