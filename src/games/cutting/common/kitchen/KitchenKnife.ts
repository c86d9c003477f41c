import type { TouchEvent } from '../../../../engine';
import { pointInPolygon } from '../../../../engine/geometry';
import { tremor } from '../../../../engine/units';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { IncisionDrawLogicBase } from '../../../../kits/cutting/IncisionDrawLogicBase';
import { TexturePlusBase } from '../../../../kits/cutting/TexturePlusBase';
import { UISplitTextureBase } from '../../../../kits/cutting/UISplitTextureBase';
import { isMereTap } from '../../../../kits/input/isTap';
import { sayAt, sayUntilTouch } from '../../../../kits/screen/refusal';

/** Cuts the foods below its node. A stroke that stops inside one leaves it whole, and hears why. */
export class KitchenKnife extends IncisionDrawLogicBase {
  override onEnable(): void {
    for (const type of ['end', 'cancel'] as const) this.listenTo(this.node, type, this.answerTap);
  }

  override onTouchEnd(event: TouchEvent): void {
    const pieces = this.node.all(TexturePlusBase);
    super.onTouchEnd(event);
    // On the scales no stroke cuts anything.
    if (!this.canCut() || this.node.all(TexturePlusBase).length > pieces.length) return;
    if (pieces.some(({ node, polygon }) => pointInPolygon(node.toLocal(event.location), polygon)))
      sayAt(this.node, event.location, '从外面下刀，切穿才算');
  }

  /** Once there are pieces, those on the board wait to be dragged. */
  private answerTap(event: TouchEvent): void {
    const piece = event.target.get(TexturePlusBase);
    if (!piece || LevelOutcome.isDecided || !isMereTap(event, tremor) || event.touches.length) return;
    const isCut = this.node.all(UISplitTextureBase).some(({ textures }) => textures.length > 1);
    if (isCut && this.touchNode.holds(piece.node.toWorld(piece.centerPos)))
      sayUntilTouch(this.node, event.location, '拖一拖');
  }
}
