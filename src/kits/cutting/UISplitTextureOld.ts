import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import type { Node, Picture, Point } from '../../engine';
import { TexturePlusOld } from './TexturePlusOld';
import { UISplitTextureBase } from './UISplitTextureBase';

/** A picture with a price that its pieces share by their areas. */
export class UISplitTextureOld extends UISplitTextureBase<TexturePlusOld> {
  /** Of the whole picture. */
  totalPrice = 10;
  private hasCut = false;

  get areaPrice(): number {
    return this.totalPrice / this.orignalArea;
  }

  /** One whole piece again. */
  onReset(): void {
    for (const { node } of this.textures) node.destroy();
    this.textures = [];
    this.init();
  }

  override splitTexture(piece: TexturePlusOld, polygons: readonly Point[][], middle: Point): void {
    this.hasCut = true;
    super.splitTexture(piece, polygons, middle);
  }
  override executeSplitAfterLogic(): void {
    if (this.hasCut) PlaySoundMgr.playSound('qiege');
    this.hasCut = false;
  }

  /** What its root shows stays below the pieces. */
  override setTextureRootSpriteFrame(): void {}

  override addTexturePlusCtrl(node: Node): TexturePlusOld {
    return node.addComponent(TexturePlusOld);
  }
  override setTextureInfo(piece: TexturePlusOld, texture: Picture, root: Node, polygon: Point[]): void {
    piece.setInfo(texture, root, polygon, this.areaPrice);
  }
  /** At once, so that a piece can be dragged in the next moment. */
  override tweenMove(node: Node): void {
    node.x += this.dir.x;
    node.y += this.dir.y;
  }
}
