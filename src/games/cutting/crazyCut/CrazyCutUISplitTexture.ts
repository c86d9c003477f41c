/*
 * Cuts a belt item along the knife's line and spreads the slices below it. Only the first texture
 * can be cut, so splitTexture hands the pieces on with the highest first, to keep the remaining
 * food in that place.
 */
import type { Event } from '../../../core/app/Event';
import { ease, type Point, stage, tween } from '../../../engine';
import type { IncisionData } from '../../../kits/cutting/incision';
import type { TexturePlusBase } from '../../../kits/cutting/TexturePlusBase';
import { UISplitTextureBase } from '../../../kits/cutting/UISplitTextureBase';
import { meanOf } from '../common/kitchen/pieces';

/** An item on the belt. What the knife takes off its front end fans out below it. */
export class CrazyCutUISplitTexture extends UISplitTextureBase {
  override needOutLine = false;

  override onStartIncision({ data }: Event<IncisionData>): void {
    const [start, end] = data as readonly Point[];
    this.useLineCutPolygon(start, end);
  }
  override isCuttable(piece: TexturePlusBase): boolean {
    return piece === this.textures[0];
  }
  override splitTexture(piece: TexturePlusBase, polygons: readonly Point[][], middle: Point): void {
    const upperFirst = [...polygons].sort((a, b) => meanOf(b).y - meanOf(a).y);
    super.splitTexture(piece, upperFirst, middle);
    const [, ...slices] = this.textures;
    for (const [i, { node }] of slices.entries()) {
      // Sides alternate, 10 to 24 from the middle. A slice that already has an x keeps it and only
      // moves down: three slices go to -36, -24 and -12.
      const x = (i % 2 ? 1 : -1) * (10 + 14 * stage.random());
      tween(node)
        .to(0.12, { x: node.x || x, y: -12 * (slices.length - i) }, ease.backOut)
        .start();
    }
  }
  override setSplitAfterPos(): void {}
}
