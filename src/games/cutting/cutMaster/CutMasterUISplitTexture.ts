import type { Node, Picture, Point } from '../../../engine';
import { drawRim, FoodSplitter } from '../common/kitchen/pieces';
import { CutMasterTexturePlus } from './CutMasterTexturePlus';

/** A good whose shares are priced by their areas, alike in all goods: what looks larger is dearer. */
export class CutMasterUISplitTexture extends FoodSplitter<CutMasterTexturePlus> {
  areaPrice = 0.001;

  override addTexturePlusCtrl(node: Node): CutMasterTexturePlus {
    return node.addComponent(CutMasterTexturePlus);
  }
  override isCuttable(piece: CutMasterTexturePlus): boolean {
    return !piece.gridNode;
  }
  override setTextureInfo(piece: CutMasterTexturePlus, texture: Picture, root: Node, polygon: Point[]): void {
    piece.setInfo(texture, root, polygon, this.areaPrice);
    drawRim(piece, this.rim);
  }
}
