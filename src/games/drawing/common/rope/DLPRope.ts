import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, instantiate, type Node, type Point, type Prefab, stage, type TouchEvent } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { BodyCircle, DistanceJoint, physics, RigidBody } from '../../../../engine/physics';
import { DrawLogicBase } from '../../../../kits/drawing/DrawLogicBase';
import { StrokeRecorder } from '../../../../kits/drawing/StrokeRecorder';
import { isMereDot } from '../../../../kits/input/isTap';
import { sayWish } from '../../../../kits/screen/nudge';
import { Cord } from './Cord';
import { DLPConstant, DLPEventDef } from './DLPDef';
import { resetPointArray } from './ropePoints';

export const ropeGroup = 'drawnRope';

/** One stroke becomes a chain of springs between two posts, which tightens by dropping links. */
export class DLPRope extends DrawLogicBase {
  linePoint!: Prefab;
  pointRoot!: Node;
  ropeStart!: Node;
  ropeEnd!: Node;
  minDrawRopePointNum = 10;
  /** Tightening ends with so many links. */
  minRopeLastPointNum = 10;
  /** A link that is stretched by no more than this counts as slack. */
  ropeDisFactor = 5;
  ropeColliderRadius = 10;
  ropeJointFrequency = 5;

  ropeStartPos: Point = { x: 0, y: 0 };
  ropeEndPos: Point = { x: 0, y: 0 };
  lineLength = 20;
  /** The stroke that became the rope, as the finger went. */
  drawn: readonly Point[] = [];
  protected _deleteFinish = false;
  private _drawFinish = false;
  private readonly stroke = new StrokeRecorder();
  private cord?: Cord;

  get drawFinish(): boolean {
    return this._drawFinish;
  }
  get deleteFinish(): boolean {
    return this._deleteFinish;
  }

  override onLoad(): void {
    super.onLoad();
    this.cord = this.node.first(Cord);
    this.ropeStartPos = placeOf(this.ropeStart);
    this.ropeEndPos = placeOf(this.ropeEnd);
    this.lineLength = 2 * this.ropeColliderRadius;
    this.fit(this.ropeStart);
    this.fit(this.ropeEnd);
    // Seen from above nothing falls, and a rope may lie across itself.
    physics.gravity = { x: 0, y: 0 };
    physics.step = { every: 1 / 60, velocity: 6, position: 2 };
    stage.groups.apart(ropeGroup, ropeGroup);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    // Every move counts as a sample, even one on the spot.
    this.stroke.begin(this.tempPos, { beyond: -1, isBarred: (from, to) => this.isBarred(from, to) });
    PlaySoundMgr.playSound(DLPConstant.Sound.begin);
  }
  override draw(): void {
    if (this.stroke.add(this.tempPos)) super.draw();
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    this.lineGraphicsCom.clear();
    const samples = this.stroke.end() ?? [];
    // A finger that rests is sampled like one that draws.
    const isTap = isMereDot(event, samples);
    if (isTap) this.sayHow();
    if (samples.length < this.minDrawRopePointNum) {
      console.log('原始点数不够', samples.length);
      return;
    }
    const ropePointArray = resetPointArray(samples, this.ropeStartPos, this.ropeEndPos, this.lineLength);
    if (ropePointArray.length < this.minDrawRopePointNum) {
      console.log('样本点数不够');
      return;
    }
    if (isTap) return;
    this.drawn = samples;
    this.createEasyNode(ropePointArray);
    this.closeTouch();
    this._drawFinish = true;
    PlaySoundMgr.playSound(DLPConstant.Sound.pull);
  }

  override onInterrupt(): void {
    this.stopDraw();
    this.stroke.end();
    this.lineGraphicsCom.clear();
  }

  /** Over the first post, unless that is the higher one: there may be no room above it. */
  private sayHow(): void {
    const { ropeStart, ropeEnd } = this;
    sayWish((ropeStart.y > ropeEnd.y ? ropeEnd : ropeStart).child('picture')!, '拖一拖');
  }

  onUpdate(dt: number): void {
    if (!this._drawFinish) return;
    this.drawPointLine();
    this.tighten(dt);
    if (this._deleteFinish) App.inst.dispatchEventWith(DLPEventDef.RopeDeleteFinish);
  }

  /** The outline of what the rope holds. */
  getAllRopeNodePoint(): Point[] {
    return [...this.pointRoot.children.map(placeOf), this.ropeStartPos, this.ropeEndPos];
  }

  protected isBarred(_from: Point, _to: Point): boolean {
    return false;
  }

  protected tighten(_dt: number): void {
    const links = [...this.pointRoot.children];
    if (links.length <= this.minRopeLastPointNum) {
      this._deleteFinish = true;
      return;
    }
    for (let k = 1; k <= links.length - 2; k++)
      if (distance(links[k], links[k - 1]) <= this.lineLength + this.ropeDisFactor) this.drop(links[k - 1], links[k]);
  }

  /** The next link takes over the dropped one's partner, and its spring closes the gap. */
  protected drop(link: Node, next: Node): void {
    tie(next, link.get(DistanceJoint)!.other);
    link.destroy();
  }

  private createEasyNode(points: readonly Point[]): void {
    let before = this.ropeStart;
    for (const [i, { x, y }] of points.entries()) {
      const link = assign(instantiate(this.linePoint), { name: `point${i}`, x, y });
      this.fit(link);
      tie(link, before.get(RigidBody));
      this.pointRoot.add(link);
      before = link;
    }
    tie(this.ropeEnd, before.get(RigidBody));
  }

  private fit(link: Node): void {
    link.get(BodyCircle)!.radius = this.ropeColliderRadius;
    const spring = { length: this.lineLength, frequency: this.ropeJointFrequency, damping: 0.08 };
    assign(link.get(DistanceJoint)!, spring);
  }

  private drawPointLine(): void {
    this.cord?.lay([this.ropeStartPos, ...this.pointRoot.children.map(placeOf), this.ropeEndPos]);
  }
}

const placeOf = ({ x, y }: Point): Point => ({ x, y });

function tie(link: Node, body?: RigidBody): void {
  const joint = link.get(DistanceJoint)!;
  joint.other = body;
  joint.apply();
}
