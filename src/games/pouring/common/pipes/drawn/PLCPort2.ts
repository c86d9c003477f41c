/*
 * Handles one end of a drawn line, from the finger's touch to the water's arrival. canDraw and
 * canLine decide whether a line may begin or end here, and addDrawPath then ties a port to its
 * partner, with the path as seen from itself. After that each onUpdate moves the water on, from
 * None through Start and Moving to End, and announces the points it reached. On arrival the ports
 * beside both ends are started, which carries water through a device. init must set the speed
 * first, as at 0 the water stands still.
 */
import { App } from '../../../../../core/app/App';
import { DataUtil } from '../../../../../core/services/DataUtil';
import { CircleCollider, Component, type Point, PolygonCollider } from '../../../../../engine';
import { distance, pointInPolygon } from '../../../../../engine/geometry';
import { PLCEventDef2, PLCPort2Type, PLCWaterMoveState, type WaterPath } from './PLCDef2';
import type { PLCJar } from './PLCJar';

/** Where one drawn line may begin or end; it sends its water along that line. Its parent lies at the board's origin. */
export class PLCPort2 extends Component {
  portType = PLCPort2Type.起点;
  jar?: PLCJar;
  /** Whether a line may begin at this end port. */
  terminalPortLine = false;
  readonly gid = DataUtil.GID;
  waterState = PLCWaterMoveState.None;
  drawTag = false;
  private speed = 0;
  private holds: (offset: Point) => boolean = () => false;
  /** From this port to the other. */
  private path?: readonly Point[];
  private other?: PLCPort2;
  private front?: Point;
  /** The point of the path that the front has passed last. */
  private passed = 0;

  get worldPos(): Point {
    return { x: this.node.x, y: this.node.y };
  }
  get isLine(): boolean {
    return this.other !== undefined;
  }
  get isFinish(): boolean {
    return this.waterState === PLCWaterMoveState.End && this.jar?.isWin === true;
  }

  override onLoad(): void {
    const circle = this.node.get(CircleCollider);
    if (circle) {
      this.holds = ({ x, y }) => Math.hypot(x, y) <= circle.radius;
      // Only its shape is needed, and holds keeps that.
      this.node.removeComponent(circle);
      return;
    }
    console.error('没有圆形碰撞区域');
    const polygon = this.node.get(PolygonCollider)!;
    this.holds = ({ x, y }) => pointInPolygon({ x: x - polygon.offset.x, y: y - polygon.offset.y }, polygon.points);
    this.node.removeComponent(polygon);
  }

  init(speed: number): void {
    this.speed = speed;
  }

  canDraw(worldPos: Point): boolean {
    return (this.portType !== PLCPort2Type.终点 || this.terminalPortLine) && this.canLine(worldPos);
  }
  canLine({ x, y }: Point): boolean {
    return !this.drawTag && this.holds({ x: x - this.node.x, y: y - this.node.y });
  }

  addDrawPath(path: readonly Point[] | undefined, isStart: boolean, other: PLCPort2): void {
    if (!path) return;
    this.drawTag = true;
    // The far end gets a reversed copy; reversing in place would also turn the path of its
    // partner.
    this.path = isStart ? path : [...path].reverse();
    this.other = other;
  }
  clearDrawTag(): void {
    this.drawTag = false;
  }

  onUpdate(dt: number): void {
    if (this.portType === PLCPort2Type.起点) this.begin();
    if (this.waterState === PLCWaterMoveState.Start) this.waterState = PLCWaterMoveState.Moving;
    if (this.waterState !== PLCWaterMoveState.Moving || !this.path) return;
    // The start is sent by itself, since the steps below report only points after the front.
    if (!this.front) {
      this.front = this.path[0];
      this.send([this.front]);
    }
    this.send(this.getPointByDistance(dt * this.speed));
  }

  /** Moves the front on, and answers the points that it reaches. */
  private getPointByDistance(way: number): Point[] {
    const reached: Point[] = [];
    let front = this.front!;
    for (let left = way; left > 0; ) {
      const next = this.path![this.passed + 1];
      if (!next) {
        this.setFinish();
        return reached.length ? reached : [front];
      }
      const gap = distance(front, next);
      // With 10 to go and gaps of 4 and 20, the front takes the first point, then 6/20 of the
      // second gap. A gap of 0 goes to the other branch, so nothing is divided by 0.
      if (left < gap) {
        const share = left / gap;
        front = { x: front.x + share * (next.x - front.x), y: front.y + share * (next.y - front.y) };
      } else {
        front = next;
        this.passed++;
      }
      left -= gap;
      reached.push(front);
    }
    this.front = front;
    return reached;
  }

  private setFinish(): void {
    const other = this.other!;
    // Both ends are closed before the neighbours begin: begin acts only on None, so the loop,
    // which also visits these two, cannot start them again.
    this.waterState = PLCWaterMoveState.End;
    other.waterState = PLCWaterMoveState.End;
    if (other.portType === PLCPort2Type.终点) other.jar?.playWaterAni();
    for (const { node } of [this, other]) for (const beside of node.parent!.children) beside.get(PLCPort2)?.begin();
  }

  private begin(): void {
    if (this.waterState === PLCWaterMoveState.None) this.waterState = PLCWaterMoveState.Start;
  }

  private send(points: Point[]): void {
    App.inst.dispatchEventWith(PLCEventDef2.DrawWater, { id: this.gid, points } satisfies WaterPath);
  }
}
