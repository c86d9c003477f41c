/*
 * Divides ground along cuts and decides which part stays. Each split ranks the parts, keeps the
 * highest rank as standing ground that can be cut again, and gives the others a body to fall with,
 * which no later cut divides. For solid ground, init puts one static body on textureRoot, and
 * later splits only reshape it.
 */
import { type Node, type Point, PolygonCollider } from '../../../../engine';
import { pointInPolygon } from '../../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../../engine/physics';
import { UISplitTextureBase } from '../../../../kits/cutting/UISplitTextureBase';
import { worldPolygon } from '../../../../kits/shapes/outline';
import { CutPaveRoadTextuerPlusBase } from './CutPaveRoadTextuerPlusBase';

/** Ground of which every cut leaves one piece standing; all others fall and pave the way. */
export class CutPaveRoadUISplitTxtureBase extends UISplitTextureBase<CutPaveRoadTextuerPlusBase> {
  splitGravityScale = 1;
  /** Whether the standing ground is solid. */
  isAddRigBody = false;
  /** The child "point": the piece below it stays. Without it the highest piece does. */
  point?: Node;
  staticRigbody?: RigidBody;
  phyPolygonCollider?: BodyPolygon;

  get allWorldPolygon(): Point[][] {
    return this.textures.map((piece) => this.getTexWorldPolygon(piece));
  }
  getTexWorldPolygon({ node, polygon }: CutPaveRoadTextuerPlusBase): Point[] {
    return worldPolygon(node, polygon);
  }

  override onLoad(): void {
    super.onLoad();
    this.point = this.node.child('point');
  }
  override init(): void {
    super.init();
    if (this.isAddRigBody) this.initRigBody();
  }

  /**
   * The first polygon reuses the piece that was cut, which may turn out to be one that falls; each
   * further polygon gets a new piece in textures. With a mark, the part that contains it ranks 1
   * and the others 0. Without one the height of the centre counts: of centres at 40, -30 and 10,
   * the one at 40 stands.
   */
  override splitTexture(piece: CutPaveRoadTextuerPlusBase, polygons: readonly Point[][]): void {
    const mark = this.point && this.textureRoot.toLocal(this.point.worldPlace);
    const parts = polygons.map((polygon, i) => {
      const part = i ? this.addPiece(piece.node) : piece;
      this.setTextureInfo(part, this.pic, this.textureRoot, polygon);
      if (i) this.textures.push(part);
      return { part, polygon, rank: mark ? Number(pointInPolygon(mark, polygon)) : part.centerPos.y };
    });
    const [standing, ...falling] = parts.sort((a, b) => b.rank - a.rank);
    // The solid outline has to shrink to the standing part, or the falling ones would start inside
    // it.
    if (this.isAddRigBody) this.updateStaticRigBody(standing.polygon);
    for (const { part, polygon } of falling) {
      part.isCanSplit = false;
      part.updateRigBody(polygon, this.splitGravityScale);
    }
  }

  override addTexturePlusCtrl(node: Node): CutPaveRoadTextuerPlusBase {
    return node.addComponent(CutPaveRoadTextuerPlusBase);
  }
  override isCuttable(piece: CutPaveRoadTextuerPlusBase): boolean {
    return piece.isCanSplit;
  }

  initRigBody(): void {
    this.staticRigbody = this.textureRoot.addComponent(RigidBody, { type: 'static' });
    this.phyPolygonCollider = this.textureRoot.addComponent(BodyPolygon, {
      points: this.textureRoot.get(PolygonCollider)?.points ?? this.textures[0].polygon,
    });
  }
  updateStaticRigBody(polygon: readonly Point[]): void {
    if (this.phyPolygonCollider) this.phyPolygonCollider.points = polygon;
  }
}
