import type { BodyShape, Outline } from '../bodyShapes';
import type { Pose } from '../frames';

/** A place that the functions here move. */
export const spot = { x: 0, y: 0 };

/** A body's shape as the drops meet it, in metres. */
export class Wall {
  readonly moves: boolean;
  left = 0;
  right = 0;
  low = 0;
  high = 0;
  private readonly points: Float64Array;
  private x = 0;
  private y = 0;
  private cos = 1;
  private sin = 0;
  private before: Pose;
  private now: Pose;

  /** `from`, `to`: the body's place before and after the world step. */
  constructor(
    readonly shape: BodyShape,
    private readonly outline: Outline,
    private readonly from: Pose,
    private readonly to: Pose,
  ) {
    this.points = new Float64Array(outline.points.length);
    this.moves = from.x !== to.x || from.y !== to.y || from.angle !== to.angle;
    this.before = from;
    this.now = from;
    this.place(to);
    if (this.moves) this.now = from;
  }

  /** How far any of its points moves in this world step, at most. */
  get way(): number {
    const { from, to, outline } = this;
    let { radius } = outline;
    const corners = outline.points.length ? outline.points : [outline.x, outline.y];
    for (let i = 0; i < corners.length; i += 2) radius = Math.max(radius, Math.hypot(corners[i], corners[i + 1]));
    return Math.hypot(to.x - from.x, to.y - from.y) + Math.abs(to.angle - from.angle) * (radius + outline.radius);
  }

  /** Goes on to where the body is after this share of the world step. */
  advance(share: number): void {
    if (!this.moves) return;
    const { from, to } = this;
    const between = (a: number, b: number) => a + (b - a) * share;
    this.place({ x: between(from.x, to.x), y: between(from.y, to.y), angle: between(from.angle, to.angle) });
  }

  private place(pose: Pose): void {
    this.before = this.now;
    this.now = pose;
    const cos = Math.cos(pose.angle);
    const sin = Math.sin(pose.angle);
    this.cos = cos;
    this.sin = sin;
    const { points, x, y, radius } = this.outline;
    this.x = pose.x + cos * x - sin * y;
    this.y = pose.y + sin * x + cos * y;
    this.left = this.x - radius;
    this.right = this.x + radius;
    this.low = this.y - radius;
    this.high = this.y + radius;
    if (!points.length) return;
    this.left = this.low = Number.POSITIVE_INFINITY;
    this.right = this.high = Number.NEGATIVE_INFINITY;
    for (let i = 0; i < points.length; i += 2) {
      const px = pose.x + cos * points[i] - sin * points[i + 1];
      const py = pose.y + sin * points[i] + cos * points[i + 1];
      this.points[i] = px;
      this.points[i + 1] = py;
      if (px < this.left) this.left = px;
      if (px > this.right) this.right = px;
      if (py < this.low) this.low = py;
      if (py > this.high) this.high = py;
    }
  }

  /** Moves `spot` along with the body, from its last place to its present one. */
  carry(): void {
    const { before, now, cos, sin } = this;
    const dx = spot.x - before.x;
    const dy = spot.y - before.y;
    const c = Math.cos(before.angle);
    const s = Math.sin(before.angle);
    const x = c * dx + s * dy;
    const y = c * dy - s * dx;
    spot.x = now.x + cos * x - sin * y;
    spot.y = now.y + sin * x + cos * y;
  }

  /** Whether the box around the way from (ox, oy) to (px, py) comes within `gap` of the box around the wall. */
  near(ox: number, oy: number, px: number, py: number, gap: number): boolean {
    return (
      Math.min(ox, px) <= this.right + gap &&
      Math.max(ox, px) >= this.left - gap &&
      Math.min(oy, py) <= this.high + gap &&
      Math.max(oy, py) >= this.low - gap
    );
  }

  /**
   * Keeps `spot` at a distance from the wall, on the side from which it came on its way from (ox, oy).
   * Answers whether it had to move it.
   */
  keepOut(ox: number, oy: number, gap: number): boolean {
    return this.points.length ? this.keepOutOfPolygon(ox, oy, gap) : this.keepOutOfCircle(ox, oy, gap);
  }

  /** Whether a place is within `reach` of the wall or inside. */
  touches(px: number, py: number, reach: number): boolean {
    if (!this.near(px, py, px, py, reach)) return false;
    const { points, x, y } = this;
    if (!points.length) {
      const far = reach + this.outline.radius;
      return (px - x) * (px - x) + (py - y) * (py - y) < far * far;
    }
    return this.look(px, py, px, py, reach) || found.square < reach * reach;
  }

  /** Whether `spot` is inside, or its way from (ox, oy) led through. */
  blocks(ox: number, oy: number): boolean {
    const { x, y } = this;
    if (this.points.length) return this.look(ox, oy, spot.x, spot.y, 0) || found.crossing <= 1;
    return (spot.x - x) * (spot.x - x) + (spot.y - y) * (spot.y - y) < this.outline.radius * this.outline.radius;
  }

  private keepOutOfCircle(ox: number, oy: number, gap: number): boolean {
    const { x, y } = this;
    const far = this.outline.radius + gap;
    const near = this.outline.radius;
    // Where the way comes nearest to the middle: a fast drop may have passed right through.
    const wx = spot.x - ox;
    const wy = spot.y - oy;
    const way = wx * wx + wy * wy;
    const share = way ? Math.min(1, Math.max(0, ((x - ox) * wx + (y - oy) * wy) / way)) : 1;
    const cameFrom = (ox - x) * (ox - x) + (oy - y) * (oy - y);
    const nx = ox + wx * share - x;
    const ny = oy + wy * share - y;
    const crossed = cameFrom >= near * near && nx * nx + ny * ny < near * near;
    const dx = (crossed ? ox : spot.x) - x;
    const dy = (crossed ? oy : spot.y) - y;
    const distance = Math.sqrt(dx * dx + dy * dy);
    if (!crossed && distance >= far - tiny) return false;
    spot.x = x + (distance ? (dx / distance) * far : 0);
    spot.y = y + (distance ? (dy / distance) * far : far);
    return true;
  }

  private keepOutOfPolygon(ox: number, oy: number, gap: number): boolean {
    const inside = this.look(ox, oy, spot.x, spot.y, gap);
    if (found.crossing <= 1) {
      spot.x = ox + (spot.x - ox) * found.crossing + found.nx * gap;
      spot.y = oy + (spot.y - oy) * found.crossing + found.ny * gap;
      return true;
    }
    // Deep inside, no side was near enough to be looked at.
    if (inside && found.square === Number.POSITIVE_INFINITY)
      this.look(ox, oy, spot.x, spot.y, Number.POSITIVE_INFINITY);
    const distance = Math.sqrt(found.square);
    if (!inside && distance >= gap - tiny) return false;
    if (distance < tiny) {
      spot.x = found.x + found.sideX * gap;
      spot.y = found.y + found.sideY * gap;
    } else {
      const out = (inside ? -gap : gap) / distance;
      spot.x = found.x + (spot.x - found.x) * out;
      spot.y = found.y + (spot.y - found.y) * out;
    }
    return true;
  }

  /**
   * Goes round the polygon once: answers whether (px, py) is inside and notes in `found` the side that the way from
   * (ox, oy) crosses first, coming from outside, and the nearest point of the outline, if it is within `gap`.
   */
  private look(ox: number, oy: number, px: number, py: number, gap: number): boolean {
    const { points } = this;
    const left = Math.min(ox, px) - gap;
    const right = Math.max(ox, px) + gap;
    const low = Math.min(oy, py) - gap;
    const high = Math.max(oy, py) + gap;
    found.crossing = 2;
    found.square = Number.POSITIVE_INFINITY;
    let inside = false;
    let ax = points[points.length - 2];
    let ay = points[points.length - 1];
    for (let i = 0; i < points.length; i += 2) {
      const bx = points[i];
      const by = points[i + 1];
      const ex = bx - ax;
      const ey = by - ay;
      if (ay > py !== by > py && px < ax + (ex * (py - ay)) / ey) inside = !inside;
      const far =
        (ax < left && bx < left) || (ax > right && bx > right) || (ay < low && by < low) || (ay > high && by > high);
      if (!far) {
        const square = ex * ex + ey * ey;
        // Inside lies on the left of every side.
        const from = ex * (oy - ay) - ey * (ox - ax);
        const to = ex * (py - ay) - ey * (px - ax);
        if (from <= 0 && to > 0) {
          const share = from / (from - to);
          const along = (ox + (px - ox) * share - ax) * ex + (oy + (py - oy) * share - ay) * ey;
          if (share < found.crossing && along >= 0 && along <= square) {
            const length = Math.sqrt(square);
            found.crossing = share;
            found.nx = ey / length;
            found.ny = -ex / length;
          }
        }
        const place = square ? ((px - ax) * ex + (py - ay) * ey) / square : 0;
        const share = place < 0 ? 0 : Math.min(place, 1);
        const nx = ax + ex * share;
        const ny = ay + ey * share;
        const away = (px - nx) * (px - nx) + (py - ny) * (py - ny);
        if (away < found.square) {
          const length = Math.sqrt(square);
          found.square = away;
          found.x = nx;
          found.y = ny;
          found.sideX = ey / length;
          found.sideY = -ex / length;
        }
      }
      ax = bx;
      ay = by;
    }
    return inside;
  }
}

const tiny = 1e-9;

/** What `look` has seen; one object for all, since it is called thousands of times a step. */
const found = {
  /** Share of the way at which it crosses a side; above 1 if it crosses none. */
  crossing: 2,
  nx: 0,
  ny: 0,
  /** The outline's nearest point, its squared distance, and the way out there. */
  square: 0,
  x: 0,
  y: 0,
  sideX: 0,
  sideY: 0,
};
