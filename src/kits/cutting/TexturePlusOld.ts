/*
 * Lets the player drag one cut piece and offers it to the game when it is let go. A touch counts
 * if it falls inside the polygon, and `finger.leads` decides which events reach the handlers.
 * Moves shift the node; an interrupted touch puts it back, while a normal end dispatches
 * `CheckAdsorb` with a callback through which the listener can place the piece.
 */
import { App } from '../../core/app/App';
import { DataUtil } from '../../core/services/DataUtil';
import { assign, Node, type Picture, type Point, type Rect, type TouchEvent } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { PieceFinger } from '../input/PieceFinger';
import { PolygonUtil } from '../shapes/PolygonUtil';
import { type DropQuery, IWEventDef } from './IWEventDef';
import { PolgonSpriteOld } from './PolgonSpriteOld';
import { TexturePlusBase } from './TexturePlusBase';

/** A piece with a price by its area, which the player drags; let go, it asks the game for its place. */
export class TexturePlusOld extends TexturePlusBase {
  /** Stays through later cuts of this piece. */
  _onlyId = -1;
  curPrice = 0;
  /** Where it was taken, in its parent's space. */
  private from: Point = { x: 0, y: 0 };
  /**
   * `declare` narrows the inherited type without creating a field, so nothing stored by the base
   * constructor is reset.
   */
  declare polgonSprite?: PolgonSpriteOld;
  declare polgonShadowSprite?: PolgonSpriteOld;
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    this._onlyId = DataUtil.GID;
    this.node.hitTest = (world) => this.holds(world);
    const { finger, node } = this;
    node.on('start', (event) => finger.leads(event) && this.onTouchStart(), this);
    node.on('move', (event) => finger.leads(event) && this.onTouchMove(event), this);
    for (const type of ['end', 'cancel'] as const)
      node.on(type, (event) => finger.leads(event) && this.onTouchEnd(event), this);
  }

  holds(world: Point): boolean {
    return pointInPolygon(this.node.toLocal(world), this.polygon);
  }
  /** Its own box: that of its node is the whole picture's. */
  worldBox(): Rect {
    const corners = this.polygon.map((corner) => this.node.toWorld(corner));
    const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    // Corners are taken to the world before the extremes are sought, so a turned piece still gets
    // an upright box.
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }

  override setInfo(texture: Picture, rootNode: Node, polygon?: Point[], areaPrice = 0): void {
    // `UISplitTextureOld` hands over no outline settings, so the piece sets its own.
    this.setOutlineCfg(true, 2);
    super.setInfo(texture, rootNode, polygon);
    // The outline stretches the piece's own part of the picture.
    for (const sprite of [this.polgonShadowSprite, this.polgonSprite]) sprite!.uvs = this.getUvs();
    // Half of a 200 × 100 picture priced 10 has 10000 × 0.0005 = 5.
    this.curPrice = PolygonUtil.calaPolygonArea(this.polygon) * areaPrice;
  }

  getUvs(): Point[] {
    return PolygonUtil.computeUv(this.polygon, this.rootNode!.width, this.rootNode!.height);
  }

  onTouchStart(): void {
    this.from = { x: this.node.x, y: this.node.y };
    this.node.siblingIndex = Number.POSITIVE_INFINITY;
  }
  onTouchMove({ delta }: TouchEvent): void {
    this.node.x += delta.x;
    this.node.y += delta.y;
  }
  onTouchEnd({ interrupted }: TouchEvent): void {
    if (interrupted) {
      assign(this.node, this.from);
      return;
    }
    const query: DropQuery = {
      id: this._onlyId,
      price: this.curPrice,
      worldPos: this.node.toWorld(this.centerPos),
      // Nothing here moves the piece until the listener calls this; without a call it stays where
      // it was dropped.
      callback: (world) => this.putCentre(world),
    };
    App.inst.dispatchEventWith(IWEventDef.CheckAdsorb, query);
  }

  protected override addSprite(name: string, texture: Picture, rootNode: Node): PolgonSpriteOld {
    const child = new Node(name);
    this.node.add(child);
    return child.addComponent(PolgonSpriteOld, { texture, rootNode });
  }

  private putCentre(world: Point): void {
    const { x, y } = this.node.parent!.toLocal(world);
    // With scale 2 and a centre at x 30, a target of 100 gives 40, because 40 + 2 × 30 = 100.
    this.node.x = x - this.centerPos.x * this.node.scaleX;
    this.node.y = y - this.centerPos.y * this.node.scaleY;
  }
}
