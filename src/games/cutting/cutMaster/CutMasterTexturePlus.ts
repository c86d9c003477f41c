import { App } from '../../../core/app/App';
import { DataUtil } from '../../../core/services/DataUtil';
import type { Node, Picture, Point, TouchEvent } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { type DropQuery, IWEventDef } from '../../../kits/cutting/IWEventDef';
import { TexturePlusBase } from '../../../kits/cutting/TexturePlusBase';
import { isTap } from '../../../kits/input/isTap';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { PolygonUtil } from '../../../kits/shapes/PolygonUtil';

/** A share of a good, which is dragged between the board and the price zones. */
export class CutMasterTexturePlus extends TexturePlusBase {
  /** The zone in which it sits. */
  gridNode?: Node | null;
  /** What it lies under on the board. */
  parentNode!: Node;
  curPrice = 0;
  private id = -1;
  /** Where it was taken: its centre, in the world. */
  private from: Point = { x: 0, y: 0 };
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    this.id = DataUtil.GID;
    this.node.hitTest = (world) => pointInPolygon(this.node.toLocal(world), this.polygon);
  }
  override start(): void {
    const { finger, node } = this;
    this.parentNode = node.parent!;
    node.on('start', (event) => finger.leads(event) && this.onTouchStart(), this);
    node.on('move', (event) => finger.leads(event) && this.onTouchMove(event), this);
    for (const type of ['end', 'cancel'] as const)
      node.on(type, (event) => finger.leads(event) && this.onTouchEnd(event), this);
  }

  override setInfo(texture: Picture, rootNode: Node, polygon?: Point[], areaPrice = 0): void {
    super.setInfo(texture, rootNode, polygon);
    this.curPrice = PolygonUtil.calaPolygonArea(this.polygon) * areaPrice;
  }
  getCurPrice(): number {
    return this.curPrice;
  }

  onTouchStart(): void {
    this.from = this.node.toWorld(this.centerPos);
    this.node.siblingIndex = Number.POSITIVE_INFINITY;
  }
  onTouchMove(event: TouchEvent): void {
    // A fingertip that rolls at its rim would pull it aside, from under the knife.
    if (!isTap(event)) this.put(event.location, this.parentNode);
  }
  onTouchEnd({ interrupted }: TouchEvent): void {
    if (interrupted) {
      this.put(this.from, this.gridNode?.child('maskNode') ?? this.parentNode);
      return;
    }
    const query: DropQuery = {
      id: this.id,
      price: this.curPrice,
      worldPos: this.node.toWorld(this.centerPos),
      textureNode: this.node,
      gridNode: this.gridNode,
      callback: (world, zone) => {
        this.gridNode = zone;
        this.put(world, zone?.child('maskNode') ?? this.parentNode);
      },
    };
    App.inst.dispatchEventWith(IWEventDef.CheckAdsorb, query);
  }

  /** Lays its centre on a point of the world, under a parent whose scale it takes. */
  private put(world: Point, parent: Node): void {
    if (this.node.parent !== parent) this.node.moveTo(parent, 'local');
    const { x, y } = parent.toLocal(world);
    this.node.x = x - this.centerPos.x;
    this.node.y = y - this.centerPos.y;
  }
}
