import { Component, Graphics, type Node, type Point, PolygonCollider, type Rect, type TouchEvent } from '../../engine';
import { entryInto, rectCorners, rectHolds, rectsMeet, segmentMeetsRect } from '../../engine/geometry';
import { PieceFinger } from '../input/PieceFinger';
import { BSPhysicsPolygonColliderEx } from './BSPhysicsPolygonColliderEx';

/** People dig from the surface down: a finger may come down this far above it. */
const headroom = 120;

/** Ground that a finger digs away with a round brush. */
export class BSDigCtrl extends Component {
  digRadius = 50;
  digFragment = 12;
  /** Half the side of a cell; less than `digRadius`. */
  piceRadius = 40;
  /** Hears where the finger has taken earth away, in the world. */
  onDug?: (place: Point) => void;

  _rects: Rect[] = [];
  _touchStartPos?: Point;
  polyEx!: BSPhysicsPolygonColliderEx;
  private terrain!: Node;
  private readonly finger = new PieceFinger();
  /** Touches that have come down in the air and not yet met the ground. */
  private readonly aloft = new WeakSet<TouchEvent['press']>();

  override onLoad(): void {
    this.terrain = this.node.child('graphicPhysics')!;
    this.node.hitTest = (place) => rectHolds(this.ground(headroom), this.terrain.toLocal(place));
    this.polyEx = this.terrain.get(BSPhysicsPolygonColliderEx)!;
  }
  // Heard above the mask, which would refuse a finger that goes on in a tunnel.
  override onEnable(): void {
    this.listenTo(this.node, 'start', this._touchStart);
    this.listenTo(this.node, 'move', this._touchMove);
    this.listenTo(this.node, 'end', this._touchEnd);
    this.listenTo(this.node, 'cancel', this._touchEnd);
  }
  override start(): void {
    this.init();
  }

  init(): void {
    const { width, height } = this.terrain;
    const side = 2 * this.piceRadius;
    this._rects = [];
    for (let y = 0; y < height; y += side)
      for (let x = 0; x < width; x += side)
        this._rects.push({
          x: x - width / 2,
          y: y - height / 2,
          width: Math.min(side, width - x),
          height: Math.min(side, height - y),
        });
    this.polyEx.init(
      this._rects.map((rect) => [rectCorners(rect)]),
      this.terrain.get(Graphics)!,
    );
    for (const { points, offset } of this.node.child('自定义挖孔')!.all(PolygonCollider))
      this.createExistHole(points.map(({ x, y }) => this.node.toWorld({ x: x + offset.x, y: y + offset.y })));
    this.polyEx.flush();
  }

  createExistHole(points: readonly Point[]): void {
    this.cut(points.map((point) => this.terrain.toLocal(point)));
  }

  _touchStart(event: TouchEvent): void {
    if (rectHolds(this.ground(), this.terrain.toLocal(event.location))) this.begin(event);
    else this.aloft.add(event.press);
  }
  _touchMove(event: TouchEvent): void {
    if (this.aloft.has(event.press)) this.land(event);
    if (this.finger.leads(event)) this.digTo(event.location);
  }
  _touchEnd(event: TouchEvent): void {
    if (this.finger.leads(event)) this._touchStartPos = undefined;
  }
  _optimizePoint([x, y]: readonly [number, number]): Point {
    return { x: Math.floor(x), y: Math.floor(y) };
  }

  private ground(above = 0): Rect {
    const { width, height } = this.terrain;
    return { x: -width / 2, y: -height / 2, width, height: height + above };
  }

  private begin(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this._touchStartPos = undefined;
    this.digTo(event.location);
  }
  /** A stroke that comes from the air begins where it meets the ground. */
  private land(event: TouchEvent): void {
    const { location, delta, press } = event;
    const ground = this.ground();
    const to = this.terrain.toLocal(location);
    const from = this.terrain.toLocal({ x: location.x - delta.x, y: location.y - delta.y });
    if (!rectHolds(ground, to) && !segmentMeetsRect(from, to, ground)) {
      // So far it has not dug, and nobody above shall take it for that.
      event.stop();
      return;
    }
    this.aloft.delete(press);
    this.begin({ ...event, type: 'start', location: this.terrain.toWorld(entryInto(ground, from, to)) });
  }

  /** The brush's leading half lies round the finger, its trailing half where the last cut ended. */
  private digTo(place: Point): void {
    const to = this.terrain.toLocal(place);
    const from = this._touchStartPos ?? to;
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    if (this._touchStartPos && dx * dx + dy * dy <= 25) return;
    this._touchStartPos = to;
    this.cut(
      Array.from({ length: this.digFragment }, (_, k) => {
        const angle = (2 * Math.PI * k) / this.digFragment;
        const [x, y] = [this.digRadius * Math.cos(angle), this.digRadius * Math.sin(angle)];
        const centre = dx * x + dy * y > 0 ? to : from;
        return { x: centre.x + x, y: centre.y + y };
      }),
    );
    if (this.polyEx.flush()) this.onDug?.(place);
  }

  private cut(outline: readonly Point[]): void {
    const brush = outline.map(({ x, y }) => this._optimizePoint([x, y]));
    const [xs, ys] = [brush.map(({ x }) => x), brush.map(({ y }) => y)];
    const [x, y] = [Math.min(...xs), Math.min(...ys)];
    const box = { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
    for (const [cell, rect] of this._rects.entries())
      if (rectsMeet(rect, box)) this.polyEx.pushCommand('polyDifference', [brush, cell]);
  }
}
