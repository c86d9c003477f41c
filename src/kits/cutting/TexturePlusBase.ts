/*
 * Shows a piece of a picture as one or two polygon sprites below its node. `setInfo` drives
 * everything: it stores the polygon, finds its centre, then refreshes the outline and the picture.
 * The sprites are made once and reused, so later calls only give them new polygons. Outline
 * settings are read during that call and so belong before it.
 */
import { DataUtil } from '../../core/services/DataUtil';
import { Component, Node, type Picture, type Point } from '../../engine';
import { PolgonSprite } from './PolgonSprite';

/** One piece of a cut picture, with a black outline below it if wanted. */
export class TexturePlusBase extends Component {
  mPolygon: Point[] = [];
  /** The mean of the outline's corners. */
  centerPos: Point = { x: 0, y: 0 };
  rootNode?: Node;
  polgonSprite?: PolgonSprite;
  polgonShadowSprite?: PolgonSprite;
  /**
   * Stays -1 until the first `setInfo`.
   */
  private _gid = -1;
  private _needOutLine = false;
  private _outLineWidth = 0;

  /** In the piece's own space. */
  get polygon(): Point[] {
    return this.mPolygon;
  }
  /** Names one state of the outline: it changes with every cut. */
  get gid(): number {
    return this._gid;
  }
  set needOutLine(value: boolean) {
    this._needOutLine = value;
  }
  set outLineWidth(value: number) {
    this._outLineWidth = value;
  }

  setOutlineCfg(needOutLine: boolean, outLineWidth: number): void {
    this._needOutLine = needOutLine;
    this._outLineWidth = outLineWidth;
  }

  /** `rootNode` is the box that the whole picture covers; without a polygon the piece is the whole picture. */
  setInfo(texture: Picture, rootNode: Node, polygon?: Point[]): void {
    this._gid = DataUtil.GID;
    this.rootNode = rootNode;
    // A given polygon is kept, not copied, and the picture sprite receives the same array.
    this.mPolygon = polygon ?? rectangleOf(texture);
    // Must come before the outline is built, since `pushOut` measures from this centre. The point
    // object itself is reused.
    this.getPolygonCenter(this.mPolygon, this.centerPos);
    this.node.width = texture.width;
    this.node.height = texture.height;
    // Runs before the picture sprite is first made, so that the outline becomes the earlier child.
    this.buildShoadow(texture, rootNode);
    this.polgonSprite ??= this.addSprite('picture', texture, rootNode);
    this.polgonSprite.polygon = this.mPolygon;
  }

  buildShoadow(texture: Picture, rootNode: Node): void {
    if (this._needOutLine && !this.polgonShadowSprite) {
      this.polgonShadowSprite = this.addSprite('outline', texture, rootNode);
      this.polgonShadowSprite.node.color = '#000000';
    }
    if (!this.polgonShadowSprite) return;
    this.polgonShadowSprite.texture = texture;
    this.polgonShadowSprite.polygon = this.mPolygon.map((corner) => this.pushOut(corner));
  }

  /**
   * Averages the corners, not the area, so many corners on one side pull the centre there. An
   * empty list gives NaN.
   */
  getPolygonCenter(points: readonly Point[], out: Point = { x: 0, y: 0 }): Point {
    out.x = points.reduce((sum, { x }) => sum + x, 0) / points.length;
    out.y = points.reduce((sum, { y }) => sum + y, 0) / points.length;
    return out;
  }

  protected addSprite(name: string, texture: Picture, rootNode: Node): PolgonSprite {
    const child = new Node(name);
    this.node.add(child);
    return child.addComponent(PolgonSprite, { texture, rootNode });
  }

  private pushOut({ x, y }: Point): Point {
    const dx = x - this.centerPos.x;
    const dy = y - this.centerPos.y;
    // Each corner moves away from the centre by the outline width: with centre (0, 0) and width 5,
    // (30, 40) lies 50 away, the share is 0.1 and the result is (33, 44). The 1 avoids dividing by
    // zero for a corner on the centre, which stays put.
    const share = this._outLineWidth / (Math.hypot(dx, dy) || 1);
    return { x: x + dx * share, y: y + dy * share };
  }
}

const rectangleOf = ({ width: w, height: h }: Picture): Point[] => [
  { x: -w / 2, y: -h / 2 },
  { x: w / 2, y: -h / 2 },
  { x: w / 2, y: h / 2 },
  { x: -w / 2, y: h / 2 },
];
