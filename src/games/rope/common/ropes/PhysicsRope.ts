import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, component, type Node, node, type Point, stage, tween } from '../../../../engine';
import { angleOf, segmentMeetsRect, segmentsMeet } from '../../../../engine/geometry';
import { BodyBox, RigidBody, RopeJoint } from '../../../../engine/physics';
import { GraphicsSpriteMesh_rope } from '../../../../kits/ribbon/GraphicsSpriteMesh_rope';
import { Group } from './RopeDef';
import { RopeLink } from './RopeLink';

/** The names under which a game's ropes listen and answer. */
interface RopeEvents {
  line: string;
  breakAll: string;
  answer: string;
  broken: string;
}

/** A chain of light bodies between two others, which a drawn line cuts. Child 0 draws it. */
export abstract class PhysicsRope extends Component {
  connectNode_1!: Node;
  connectNode_2!: Node;
  connectBody_1!: RigidBody;
  connectBody_2!: RigidBody;
  /** Seconds in which a broken rope fades. */
  disTime = 0.5;
  lineCutNumber = 7;
  isVertical = true;
  ropeCutLong = 25;
  ropeCutArray: Node[] = [];
  isRopeBroken = false;
  brokenIndex = -1;
  isStopDraw = false;
  /** Of the outline that a line must cross. */
  readonly lineWidth = 10;
  protected mesh!: GraphicsSpriteMesh_rope;
  protected abstract readonly events: RopeEvents;
  protected abstract readonly Link: new () => RopeLink;
  /** From end to end: light links alone would stretch under a load. */
  private stay?: RopeJoint;

  override onLoad(): void {
    for (const group of Object.values(Group)) stage.groups.apart(Group.link, group);
    this.mesh = this.node.children[0].get(GraphicsSpriteMesh_rope)!;
    this.connectBody_1 = this.connectNode_1.get(RigidBody)!;
    this.connectBody_2 = this.connectNode_2.get(RigidBody)!;
    this.initRope();
    for (const [i, link] of this.ropeCutArray.entries()) link.get(RopeLink)!.setRopeCutIndex(i + 1);
    this.tieStay();
    const { line, breakAll } = this.events;
    this.listenTo(App.inst, line, this.onLineCutRope);
    this.listenTo(App.inst, breakAll, this.onBrokenAllRope);
  }
  override lateUpdate(): void {
    if (!this.isStopDraw && this.connectNode_1.parent) this.draw(this.shownPoints());
  }

  getIsRopeBroken(): boolean {
    return this.isRopeBroken;
  }
  getIsConnectStatic(): boolean {
    return this.connectBody_1.type === 'static' || this.connectBody_2.type === 'static';
  }
  getConnectBodyNoStatic(): Node {
    return this.connectBody_1.type === 'static' ? this.connectNode_2 : this.connectNode_1;
  }
  getConnectBodyNode(end: Node): Node {
    return end === this.connectNode_1 ? this.connectNode_2 : this.connectNode_1;
  }
  /** The upper end, every segment and the lower end, in the rope's space. */
  get linePoint(): Point[] {
    const [upper, lower] = [this.connectNode_1, this.connectNode_2].map((end) => this.node.toLocal(end.worldPlace));
    return [upper, ...this.ropeCutArray.map(({ x, y }) => ({ x, y })), lower];
  }

  onLineCutRope({ data }: Event<{ posArr: readonly Point[] }>): void {
    if (this.isRopeBroken) return;
    const [a, b] = data.posArr;
    if (this.crossesOutline(this.node.toLocal(a), this.node.toLocal(b))) {
      const hit = this.checkBrokenRopeCut(a, b);
      this.setIsRopeBroken(true, hit > 0 ? hit : this.middle);
    }
    App.inst.dispatchEventWith(this.events.answer);
  }
  setIsRopeBroken(_flag: true, index: number): void {
    if (this.isRopeBroken) return;
    this.vanish(index);
    PlaySoundMgr.playSound('qiege');
    App.inst.dispatchEventWith(this.events.broken);
  }
  onBrokenAllRope(): void {
    if (!this.isRopeBroken) this.vanish(this.middle);
  }

  /** Hangs `target` where `from` hung. */
  retie(from: Node, target: Node): void {
    const body = target.get(RigidBody)!;
    if (this.connectNode_1 === from) Object.assign(this, { connectNode_1: target, connectBody_1: body });
    else Object.assign(this, { connectNode_2: target, connectBody_2: body });
    const joint = this.node.all(RopeJoint).find(({ other }) => other?.node === from);
    if (joint) {
      joint.other = body;
      joint.apply();
    }
    if (!this.stay) return;
    this.dropStay();
    this.tieStay();
  }

  /** Makes the segments, sagging as far as the rope is longer than the way between its ends. */
  protected initRope(): void {
    const [a, b] = this.linePoint;
    const { lineCutNumber: count, ropeCutLong: long, isVertical } = this;
    const span = Math.hypot(b.x - a.x, b.y - a.y);
    const bulge = Math.sqrt((3 * span * Math.max(0, (count + 1) * long - span)) / 8);
    const { gravityScale } = this.connectBody_2;
    const side = (Math.sign((b.x - a.x) * gravityScale) || 1) / (span || 1);
    let other = this.connectBody_1;
    for (let i = 1; i <= count; i++) {
      const t = i / (count + 1);
      const sag = 3.6 * bulge * t * (1 - t) * side;
      const place = { x: a.x + (b.x - a.x) * t + (b.y - a.y) * sag, y: a.y + (b.y - a.y) * t - (b.x - a.x) * sag };
      const size = isVertical ? { width: 8, height: long } : { width: long, height: 8 };
      const body = component(RigidBody, { gravityScale, damping: 2, fixedRotation: true });
      const link = node(isVertical ? 'ropeCutVer' : 'ropeCutHor', { ...place, ...size, group: Group.link }, [
        body,
        component(BodyBox, { size, density: 0.3 }),
        component(this.Link),
        component(RopeJoint, { other, maxLength: long }),
        i === count && component(RopeJoint, { other: this.connectBody_2, maxLength: long }),
      ]);
      this.node.add(link);
      this.ropeCutArray.push(link);
      other = body;
    }
  }

  protected draw(points: Point[]): void {
    this.mesh.refreshPoint(points, this.brokenIndex);
  }
  /** The points along which a line can cut. */
  protected outlinePoints(): Point[] {
    return this.linePoint.slice(0, -1);
  }

  private get middle(): number {
    return Math.floor(this.ropeCutArray.length / 2);
  }

  /** The world moves in every second step and the view shows bodies on their way: the picture keeps up with that. */
  private shownPoints(): Point[] {
    const nodes = [this.connectNode_1, ...this.ropeCutArray, this.connectNode_2];
    const points = this.linePoint;
    for (const [i, { behind, valid }] of nodes.entries()) {
      if (!valid && i) points[i] = points[i - 1];
      else if (behind) points[i] = { x: points[i].x + behind.x, y: points[i].y + behind.y };
    }
    return this.isRopeBroken ? points.slice(0, -1) : points;
  }

  /** A sagging rope's outline crosses itself, so crossings are counted instead of pieces. */
  private crossesOutline(a: Point, b: Point): boolean {
    const points = this.outlinePoints();
    if (points.every(({ y }) => y === points[0].y)) return false;
    const shifted = (by: number) => points.map(({ x, y }) => ({ x: x + by, y }));
    const ropeShapePolygon = [...shifted(-this.lineWidth / 2), ...shifted(this.lineWidth / 2).reverse()];
    return ropeShapePolygon.filter((corner, i) => segmentsMeet(a, b, ropeShapePolygon.at(i - 1)!, corner)).length >= 2;
  }

  /** Parts the chain at the first segment that the line crosses; answers its number, or −1. */
  private checkBrokenRopeCut(a: Point, b: Point): number {
    const points = this.linePoint;
    const index = this.ropeCutArray.findIndex((link, i) => {
      // Joints at their origins never turn the segments: each is laid along the rope for the test.
      link.angle = angleOf({ x: points[i].x - link.x, y: points[i].y - link.y }) - (this.isVertical ? 90 : 0);
      return segmentMeetsRect(link.toLocal(a), link.toLocal(b), { x: 0, y: 0, width: link.width, height: link.height });
    });
    if (index < 0) return -1;
    this.ropeCutArray[index].get(RopeLink)!.brokenRopeCut();
    this.dropStay();
    return index + 1;
  }

  private vanish(index: number): void {
    this.isRopeBroken = true;
    this.brokenIndex = index;
    tween(this.node)
      .to(this.disTime, { opacity: 0 })
      .call(() => {
        this.isStopDraw = true;
        this.dropStay();
        this.node.destroyChildren();
      })
      .start();
  }

  private tieStay(): void {
    const maxLength = (this.ropeCutArray.length + 1) * this.ropeCutLong;
    this.stay = this.connectNode_2.addComponent(RopeJoint, { other: this.connectBody_1, maxLength });
  }
  private dropStay(): void {
    this.stay?.node.removeComponent(this.stay);
    this.stay = undefined;
  }
}
