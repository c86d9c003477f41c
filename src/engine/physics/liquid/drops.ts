import type { Component } from '../../component';
import type { Point } from '../../math';
import { unitsPerMetre } from '../../units';
import type { BodyShape } from '../bodyShapes';
import type { RigidBody } from '../rigidBody';
import { type Mover, space } from '../space';
import { Pairs } from './pairs';
import { spot, Wall } from './wall';

export interface LiquidOptions {
  /** The liquid lives as long as this component is enabled. */
  owner: Component;
  /** A drop's radius in metres. */
  radius: number;
  gravityScale?: number;
  /** Drops push no bodies, so their density changes nothing. */
  density?: number;
  /** Share of the speed that is lost in a second. */
  damping?: number;
  /** Share of the difference in speed that two drops at one place even out in 1/120 s. */
  viscosity?: number;
  /** How strongly crowded drops even out. */
  pressure?: number;
  /** How strongly drops keep others off that come very near. */
  repulsion?: number;
  /** How strongly drops of a thin stream hold together, as a share of the pressure. */
  cohesion?: number;
  /** How far drops may push each other in 1/120 s, as a share of the radius. */
  ejection?: number;
  /** Above it no new drops are taken; 0 is no limit. */
  maxCount?: number;
}

export interface BodyContact {
  id: number;
  shape: BodyShape;
}

export interface ParticleContact {
  first: number;
  second: number;
}

/** So many live at most: one more, and the oldest goes. */
const most = 400;
const tick = 1 / 120;

/**
 * Drops that flow, rest and even out, by double density relaxation. All places and speeds are in metres, y up from the
 * bottom of the world. Drops do not push bodies.
 */
export class Drops implements Mover {
  readonly owner: Component;
  readonly radius: number;
  /** In order of birth; the first `count` entries count. */
  readonly id = new Float64Array(most);
  readonly x = new Float64Array(most);
  readonly y = new Float64Array(most);
  readonly vx = new Float64Array(most);
  readonly vy = new Float64Array(most);
  readonly kind = new Int32Array(most);
  count = 0;
  /** Grows whenever a drop has come, gone, moved or changed. */
  version = 0;
  live = true;
  /** Of the last world step: one for each drop and shape, sensors too. */
  bodyContacts: BodyContact[] = [];
  /** Of the last world step: drops of different kinds, each pair in both orders. */
  particleContacts: ParticleContact[] = [];

  private readonly gravityScale: number;
  private readonly damping: number;
  private readonly viscosity: number;
  private readonly pressure: number;
  private readonly repulsion: number;
  private readonly cohesion: number;
  private readonly ejection: number;
  private readonly maxCount: number;
  private lastId = 0;
  private readonly pairs: Pairs;
  /** For each drop the resting walls near it. */
  private readonly around: Wall[][] = [];
  private readonly oldX = new Float64Array(most);
  private readonly oldY = new Float64Array(most);
  private readonly shiftX = new Float64Array(most);
  private readonly shiftY = new Float64Array(most);
  private readonly density = new Float64Array(most);
  private readonly crowding = new Float64Array(most);

  constructor(options: LiquidOptions) {
    this.owner = options.owner;
    this.radius = options.radius;
    this.gravityScale = options.gravityScale ?? 1;
    this.damping = options.damping ?? 0.2;
    this.viscosity = options.viscosity ?? 0.1;
    this.pressure = options.pressure ?? 0.02;
    this.repulsion = options.repulsion ?? 0.05;
    this.cohesion = options.cohesion ?? 0.5;
    this.ejection = options.ejection ?? 0.1;
    this.maxCount = options.maxCount ?? 0;
    this.pairs = new Pairs(3 * options.radius, most);
  }

  /** A new drop; answers its id, which is never used again, or 0 if no more are taken. */
  add({ x, y }: Point, kind = 1): number {
    if (!this.live || (this.maxCount > 0 && this.count >= this.maxCount)) return 0;
    if (this.count === most) this.removeAt(0);
    const id = ++this.lastId;
    const at = this.count++;
    this.id[at] = id;
    // Drops born at one point would stand on each other like a pole.
    this.x[at] = x + (((id * 0.618034) % 1) * 2 - 1) * 0.06 * this.radius;
    this.y[at] = y;
    this.vx[at] = 0;
    this.vy[at] = 0;
    this.kind[at] = kind;
    this.version++;
    return id;
  }

  setKind(id: number, kind: number): void {
    const at = this.indexOf(id);
    if (at < 0) return;
    this.kind[at] = kind;
    this.version++;
  }

  remove(id: number): void {
    const at = this.indexOf(id);
    if (at >= 0) this.removeAt(at);
  }

  destroy(): void {
    if (!this.live) return;
    this.live = false;
    this.count = 0;
    this.version++;
    this.bodyContacts = [];
    this.particleContacts = [];
    space.movers.splice(space.movers.indexOf(this), 1);
  }

  /** One world step. */
  advance(seconds: number, bodies: readonly RigidBody[]): void {
    const ticks = Math.round(seconds / tick);
    const walls = this.count ? this.wallsAmong(bodies) : [];
    const moving = walls.filter(({ moves }) => moves);
    this.lookAround(walls, moving, ticks);
    for (let i = 1; i <= ticks && this.count; i++) {
      this.flow();
      this.spread();
      for (const wall of moving) wall.advance(i / ticks);
      this.collide(moving);
    }
    this.noteContacts(moving);
    this.version++;
  }

  private indexOf(id: number): number {
    // Ids only grow, so the list is in order.
    let low = 0;
    let high = this.count - 1;
    while (low <= high) {
      const middle = (low + high) >> 1;
      if (this.id[middle] === id) return middle;
      if (this.id[middle] < id) low = middle + 1;
      else high = middle - 1;
    }
    return -1;
  }

  private removeAt(at: number): void {
    for (const list of [this.id, this.x, this.y, this.vx, this.vy, this.kind]) list.copyWithin(at, at + 1, this.count);
    this.count--;
    this.version++;
  }

  /** Neighbours even out their speeds, then all fall. */
  private flow(): void {
    const { count, x, y, vx, vy, pairs, oldX, oldY, radius } = this;
    pairs.find(x, y, count);
    for (let k = 0; k < pairs.count; k++) {
      const i = pairs.first[k];
      const j = pairs.second[k];
      const share = (this.viscosity * pairs.nearness[k]) / 2;
      const dx = (vx[j] - vx[i]) * share;
      const dy = (vy[j] - vy[i]) * share;
      vx[i] += dx;
      vy[i] += dy;
      vx[j] -= dx;
      vy[j] -= dy;
    }
    const { gravity } = space.switches;
    const pull = (2 * this.gravityScale * tick) / unitsPerMetre;
    const keep = 1 - this.damping * tick;
    for (let i = 0; i < count; i++) {
      oldX[i] = x[i];
      oldY[i] = y[i];
      const sx = (vx[i] + gravity.x * pull) * keep * tick;
      const sy = (vy[i] + gravity.y * pull) * keep * tick;
      const way = Math.sqrt(sx * sx + sy * sy);
      const cut = way > radius ? radius / way : 1;
      x[i] += sx * cut;
      y[i] += sy * cut;
    }
  }

  /** Crowded drops move apart, lonely ones together. */
  private spread(): void {
    const { count, x, y, pairs, density, crowding, shiftX, shiftY, radius, pressure, repulsion, cohesion } = this;
    pairs.find(x, y, count);
    density.fill(0, 0, count);
    crowding.fill(0, 0, count);
    shiftX.fill(0, 0, count);
    shiftY.fill(0, 0, count);
    for (let k = 0; k < pairs.count; k++) {
      const q = pairs.nearness[k];
      const square = q * q;
      density[pairs.first[k]] += square;
      density[pairs.second[k]] += square;
      crowding[pairs.first[k]] += square * q;
      crowding[pairs.second[k]] += square * q;
    }
    for (let k = 0; k < pairs.count; k++) {
      const i = pairs.first[k];
      const j = pairs.second[k];
      const q = pairs.nearness[k];
      const excess = density[i] + density[j] - 3.2;
      const push = pressure * (excess < 0 ? excess * cohesion : excess) * q;
      const press = push + repulsion * (crowding[i] + crowding[j]) * q * q;
      const way = (3 * radius * press) / 2;
      shiftX[i] -= pairs.dx[k] * way;
      shiftY[i] -= pairs.dy[k] * way;
      shiftX[j] += pairs.dx[k] * way;
      shiftY[j] += pairs.dy[k] * way;
    }
    // Without a limit, drops that are born overlapping burst apart and fly over walls.
    const limit = this.ejection * radius;
    for (let i = 0; i < count; i++) {
      const way = Math.sqrt(shiftX[i] * shiftX[i] + shiftY[i] * shiftY[i]);
      const cut = way > limit ? limit / way : 1;
      x[i] += shiftX[i] * cut;
      y[i] += shiftY[i] * cut;
    }
  }

  /** Moving bodies shove drops first; what stands still has the last word, so that none is pushed through a wall. */
  private collide(moving: readonly Wall[]): void {
    const { count, x, y, vx, vy, oldX, oldY, around } = this;
    const gap = 0.8 * this.radius;
    for (let i = 0; i < count; i++) {
      const ox = oldX[i];
      const oy = oldY[i];
      let px = x[i];
      let py = y[i];
      for (const wall of moving) {
        if (wall.shape.sensor) continue;
        spot.x = ox;
        spot.y = oy;
        wall.carry();
        const cx = spot.x;
        const cy = spot.y;
        if (!wall.near(cx, cy, px, py, gap)) continue;
        spot.x = px;
        spot.y = py;
        wall.keepOut(cx, cy, gap);
        px = spot.x;
        py = spot.y;
      }
      spot.x = px;
      spot.y = py;
      if (!settle(around[i], ox, oy, gap)) {
        // Pushed from one wall into another: it stays where it was.
        spot.x = ox;
        spot.y = oy;
      }
      x[i] = spot.x;
      y[i] = spot.y;
      vx[i] = (spot.x - ox) / tick;
      vy[i] = (spot.y - oy) / tick;
    }
  }

  private wallsAmong(bodies: readonly RigidBody[]): Wall[] {
    const walls: Wall[] = [];
    for (const { simulated, body, was, shapes } of bodies) {
      if (!simulated || !body) continue;
      const { x, y } = body.getPosition();
      const now = { x, y, angle: body.getAngle() };
      for (const shape of shapes) if (shape.outline) walls.push(new Wall(shape, shape.outline, was, now));
    }
    return walls;
  }

  /** Finds the resting walls that each drop may meet in this world step. */
  private lookAround(walls: readonly Wall[], moving: readonly Wall[], ticks: number): void {
    const { count, x, y, radius, around } = this;
    const still = walls.filter(({ moves }) => !moves);
    // A drop that a body shoves may meet a wall as far away as the body moves.
    const reach = (1.1 * ticks + 1.1) * radius + Math.max(0, ...moving.map((wall) => wall.way));
    while (around.length < count) around.push([]);
    for (let i = 0; i < count; i++) {
      const near = around[i];
      near.length = 0;
      for (const wall of still)
        if (
          x[i] <= wall.right + reach &&
          x[i] >= wall.left - reach &&
          y[i] <= wall.high + reach &&
          y[i] >= wall.low - reach
        )
          near.push(wall);
    }
  }

  private noteContacts(moving: readonly Wall[]): void {
    const { count, x, y, id, kind, pairs, radius, around } = this;
    this.bodyContacts = [];
    this.particleContacts = [];
    for (let i = 0; i < count; i++)
      for (const walls of [moving, around[i]])
        for (const wall of walls)
          if (wall.touches(x[i], y[i], 1.1 * radius)) this.bodyContacts.push({ id: id[i], shape: wall.shape });
    if (kind.subarray(0, count).every((one) => one === kind[0])) return;
    pairs.find(x, y, count);
    for (let k = 0; k < pairs.count; k++) {
      const i = pairs.first[k];
      const j = pairs.second[k];
      // 2.4 of the 3 radii that pairs reach.
      if (kind[i] === kind[j] || pairs.nearness[k] <= 0.2) continue;
      this.particleContacts.push({ first: id[i], second: id[j] }, { first: id[j], second: id[i] });
    }
  }
}

/** Keeps `spot` out of walls that stand still; answers false if it ends in one. */
function settle(walls: readonly Wall[], ox: number, oy: number, gap: number): boolean {
  for (let round = 0; round < 4; round++) {
    let pushed = false;
    for (const wall of walls)
      if (!wall.shape.sensor && wall.near(ox, oy, spot.x, spot.y, gap) && wall.keepOut(ox, oy, gap)) pushed = true;
    if (!pushed) return true;
  }
  // In a narrow corner it may stand a little too near to both sides.
  return !walls.some((wall) => !wall.shape.sensor && wall.near(ox, oy, spot.x, spot.y, 0) && wall.blocks(ox, oy));
}
