/*
 * Keeps one piece of ground and makes it smaller with each cut. Whoever listens learns of a cut by
 * two events in a fixed order: first the new border, then the world point of the cut together with
 * the area that is left.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point } from '../../../engine';
import { area } from '../../../engine/geometry';
import type { TexturePlusBase } from '../../../kits/cutting/TexturePlusBase';
import { PolygonUtil } from '../../../kits/shapes/PolygonUtil';
import { FoodSplitter } from '../common/kitchen/pieces';
import { type BorderNews, CutFeedEvent, type SpawnNews } from './CutFeedDef';

/** Ground of which each cut leaves only the piece with the most walkers. */
export class CutFeedUISplitTextureLogic extends FoodSplitter {
  cutFeedGamelogic!: { getMoveInPolygon(polygon: readonly Point[]): number };

  get ground(): Point[] {
    return this.textures[0].polygon;
  }

  /** Whether a stroke in the world cuts right through the ground. */
  isPartedBy(start: Point, end: Point): boolean {
    // The outline is kept in the node's own coordinates, so the stroke is brought there first.
    const { node, polygon } = this.textures[0];
    return PolygonUtil.lineCutPolygon(node.toLocal(start), node.toLocal(end), polygon).length > 0;
  }

  override init(): void {
    super.init();
    this.tellBorder();
  }
  getOrignalArea(): number {
    return this.orignalArea;
  }

  override splitTexture(piece: TexturePlusBase, polygons: readonly Point[][], middle: Point): void {
    PlaySoundMgr.playSound('qiege');
    const counts = polygons.map((polygon) => this.cutFeedGamelogic.getMoveInPolygon(polygon));
    // Equal counts keep the first piece, since indexOf finds the first maximum: 1 and 1 give index
    // 0, while 1 and 2 give index 1.
    const kept = polygons[counts.indexOf(Math.max(...counts))];
    this.setTextureInfo(piece, this.pic, this.textureRoot, kept);
    // Reads the outline back from textures[0], so setTextureInfo has to come first.
    this.tellBorder();
    const news: SpawnNews = { lineCenter: piece.node.toWorld(middle), subArea: area(kept) };
    App.inst.dispatchEventWith(CutFeedEvent.updateSpawn, news);
  }

  private tellBorder(): void {
    const news: BorderNews = { polygon: this.ground };
    App.inst.dispatchEventWith(CutFeedEvent.updateBorder, news);
  }
}
