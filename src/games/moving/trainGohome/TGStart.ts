import { tone } from '../../../art/drawing/palette';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { label, node, type Point, PolygonCollider, type TouchEvent } from '../../../engine';
import { distanceToLine, pointInPolygon } from '../../../engine/geometry';
import { isMereTap } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import type { GraphicSprite } from '../../../kits/ribbon/GraphicSprite';
import { sayWish } from '../../../kits/screen/nudge';
import { saySettled } from '../../../kits/screen/refusal';
import { keptPoints, RailCurve } from './railCurve';
import type { TGTrainRoot } from './TGTrainRoot';

export enum TGFontColor {
  绿色,
  红色,
}

/** How far beside the middle of a rail a finger still touches it. */
const railReach = 40;

/** A station. A finger draws its one rail. */
export class TGStart extends TouchBase {
  /** The least distance between kept points of the finger. */
  minDis = 20;
  /** Points in each piece of the curve. */
  precision = 50;
  graphicSprite!: GraphicSprite;
  trainRoot!: TGTrainRoot;
  trainCount = 2;
  fontColor = TGFontColor.绿色;
  /** In the space of the station's parent, like the curve. */
  private readonly path: Point[] = [];
  private readonly curve = new RailCurve();

  get worldPos(): Point {
    return this.node.worldPlace;
  }

  override onLoad(): void {
    super.onLoad();
    const { points } = this.node.get(PolygonCollider)!;
    this.node.hitTest = (world) => pointInPolygon(this.node.toLocal(world), points);
    const color = (this.fontColor === TGFontColor.红色 ? tone.berry : tone.leaf).lip;
    this.node.child('num')!.add(node(`TGFont${this.fontColor}`, {}, [label(String(this.trainCount), 44, { color })]));
  }

  override onTouchStart(touch: TouchEvent): void {
    super.onTouchStart(touch);
    this.addPathPoint(this.worldPos);
    this.addPathPoint(touch.location);
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchMove(touch: TouchEvent): void {
    this.addPathPoint(touch.location);
    this.draw();
  }
  override onTouchEnd(touch: TouchEvent): void {
    super.onTouchEnd(touch);
    if (touch.interrupted || isMereTap(touch)) {
      this.path.length = 0;
      this.draw();
      this.graphicSprite.sprite.markDirty();
      if (!touch.interrupted) sayWish(this.node, '拖一拖');
      return;
    }
    this.onTouchMove(touch);
    this.trainRoot.addWay(
      this.curve.points.map((point) => this.node.parent!.toWorld(point)),
      this.trainCount,
    );
    PlaySoundMgr.playSound('fangxia');
    this.enabled = false;
    this.settle();
  }
  /** The rail lies below the stations, so that those which still wait for theirs have the finger first. */
  private settle(): void {
    const rail = this.graphicSprite.node;
    rail.hitTest = (world) => this.node.hitTest!(world) || this.isOnRail(this.node.parent!.toLocal(world));
    const answer = (touch: TouchEvent) => {
      // A hand that comes down beside the drawing finger asks for nothing.
      if (!this.trainRoot.isStartCreate() && touch.touches.length === 1) saySettled(touch);
    };
    rail.on('start', answer, this);
  }
  private isOnRail(place: Point): boolean {
    return distanceToLine(place, this.curve.points) <= railReach;
  }

  private addPathPoint(world: Point): void {
    this.path.push(this.node.parent!.toLocal(world));
  }
  private draw(): void {
    const { curve } = this;
    curve.shape(keptPoints(this.path, this.minDis), this.precision);
    this.graphicSprite.stroke(curve.points, curve.normals);
  }
}
