import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { assign, Component, Node, type Picture, type Point, PolygonCollider, Sprite, tween } from '../../engine';
import { PolygonUtil } from '../shapes/PolygonUtil';
import type { Incision, IncisionData } from './incision';
import { TexturePlusBase } from './TexturePlusBase';

/** Shows a picture that strokes cut into pieces. The outline is the first polygon collider of its node or below. */
export class UISplitTextureBase<P extends TexturePlusBase = TexturePlusBase> extends Component {
  /** Holds the pieces; the picture covers its box. */
  textureRoot!: Node;
  /** How far the parts of a cut piece are pushed from the cut, and in how many seconds. */
  splieOffset = 10;
  tweenTime = 0.1;
  /** Whether it listens for cuts at all. */
  canIncision = true;
  needOutLine = true;
  outLineWidth = 2;

  /** The live pieces in the order in which they were made. */
  textures: P[] = [];
  orignalArea = 0;
  /** Whether the piece that keeps its node is pushed too. */
  isMove0 = true;
  /** The latest push. */
  dir: Point = { x: 0, y: 0 };
  private _pic!: Picture;

  get pic(): Picture {
    return this._pic;
  }
  set pic(value: Picture) {
    this._pic = value;
    if (this.loaded) this.setTextureRootSpriteFrame();
  }

  override onLoad(): void {
    this.setTextureRootSpriteFrame();
    if (this.canIncision) this.listenTo(App.inst, EventDef.StartIncision, this.onStartIncision);
  }

  /** Makes the first piece. The game calls it, perhaps before this component has loaded. */
  init(): void {
    this.textureRoot.width = this.pic.width;
    this.textureRoot.height = this.pic.height;
    const piece = this.addPiece({ x: 0, y: 0 });
    const outline = this.node.first(PolygonCollider)!.points.map(({ x, y }) => ({ x, y }));
    this.orignalArea = PolygonUtil.calaPolygonArea(outline);
    this.setTextureInfo(piece, this.pic, this.textureRoot, outline);
    this.textures.push(piece);
  }

  /** Cuts all pieces with a stroke in the world; with `convert` off its points lie in each piece's own space. */
  useLineCutPolygon(start: Point, end: Point, convert = true): void {
    // Parts that come off on the way are not cut by the same stroke again.
    for (const piece of [...this.textures].reverse()) {
      if (!this.isCuttable(piece)) continue;
      const [a, b] = convert ? [piece.node.toLocal(start), piece.node.toLocal(end)] : [start, end];
      const parts = PolygonUtil.lineCutPolygon(a, b, piece.polygon);
      if (parts.length) this.splitTexture(piece, parts, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    }
    this.executeSplitAfterLogic();
  }

  /** The piece takes the first part and keeps its node; each other part becomes a piece of its own above it. */
  splitTexture(piece: P, polygons: readonly Point[][], middle: Point): void {
    const [first, ...others] = polygons;
    for (const polygon of others) {
      const part = this.addPiece(piece.node);
      this.setTextureInfo(part, this.pic, this.textureRoot, polygon);
      this.textures.push(part);
      this.setSplitAfterPos(part, middle);
    }
    this.setTextureInfo(piece, this.pic, this.textureRoot, first);
    if (this.isMove0) this.setSplitAfterPos(piece, middle);
  }

  onStartIncision({ data }: Event<IncisionData>): void {
    const { startPoint, endPoint } = data as Incision;
    this.useLineCutPolygon(startPoint, endPoint);
  }

  /** The pieces draw the picture from now on, not the sprite that was there to look at. */
  setTextureRootSpriteFrame(): void {
    const preview = this.textureRoot.get(Sprite);
    if (preview) this.textureRoot.removeComponent(preview);
  }

  // ── What games change ──

  addTexturePlusCtrl(node: Node): P {
    return node.addComponent(TexturePlusBase) as P;
  }
  isCuttable(_piece: P): boolean {
    return true;
  }
  setTextureInfo(piece: P, texture: Picture, root: Node, polygon: Point[]): void {
    piece.setOutlineCfg(this.needOutLine, this.outLineWidth);
    piece.setInfo(texture, root, polygon);
  }
  setSplitAfterPos(piece: P, middle: Point): void {
    const dx = piece.centerPos.x - middle.x;
    const dy = piece.centerPos.y - middle.y;
    const share = this.splieOffset / (Math.hypot(dx, dy) || 1);
    this.dir = { x: dx * share, y: dy * share };
    this.tweenMove(piece.node, piece.node);
  }
  /** Moves a node by `dir`, from the place given. */
  tweenMove(node: Node, from: Point, onDone?: () => void): void {
    const { x, y } = from;
    assign(node, { x, y });
    const way = tween(node).to(this.tweenTime, { x: x + this.dir.x, y: y + this.dir.y });
    if (onDone) way.call(onDone);
    way.start();
  }
  /** After every stroke, whether it cut anything or not. */
  executeSplitAfterLogic(): void {}

  /** A piece without a picture yet, above all others. */
  protected addPiece({ x, y }: Point): P {
    const node = new Node('piece');
    const piece = this.addTexturePlusCtrl(node);
    assign(node, { x, y });
    this.textureRoot.add(node);
    return piece;
  }
}
