import { AABB } from 'planck';
import type { Point } from '../math';
import { stage } from '../stage';
import { unitsPerMetre } from '../units';
import type { BodyShape } from './bodyShapes';
import { Drops, type LiquidOptions } from './liquid/drops';
import { shapeOf } from './owners';
import { space } from './space';

stage.systems.physics = () => space.advance();
stage.restorers.add(() => space.restore());

const metres = ({ x, y }: Point): Point => ({ x: x / unitsPerMetre, y: y / unitsPerMetre });

export interface RayHit {
  shape: BodyShape;
  point: Point;
  /** Out of the shape. */
  normal: Point;
}

/** The physics world. Its switches go back to their standards between two levels. */
export const physics = {
  get enabled(): boolean {
    return space.switches.enabled;
  },
  set enabled(value: boolean) {
    space.switches.enabled = value;
  },
  /** Units a second²; (0, −320) unless a level says otherwise. */
  get gravity(): Point {
    return space.switches.gravity;
  },
  set gravity({ x, y }: Point) {
    space.switches.gravity = { x, y };
  },
  /** Seconds between two world steps, a multiple of 1/60, and how carefully each is worked out. */
  get step(): { every: number; velocity: number; position: number } {
    return space.switches.step;
  },
  set step(value: { every: number; velocity: number; position: number }) {
    space.switches.step = { ...value };
  },
  /** Slower hits, in units a second, do not bounce. */
  get bounceFrom(): number {
    return space.switches.bounceFrom;
  },
  set bounceFrom(value: number) {
    space.switches.bounceFrom = value;
  },

  /** The shape under a world point; of several the one that came last. */
  at(point: Point): BodyShape | undefined {
    space.sync();
    const place = metres(point);
    let found: BodyShape | undefined;
    space.world.queryAABB(new AABB(place, place), (fixture) => {
      const shape = shapeOf(fixture);
      if (shape.id > (found?.id ?? 0) && fixture.testPoint(place)) found = shape;
      return true;
    });
    return found;
  },

  /** The first hit on the way from a to b. A shape that holds a is ignored. */
  ray(a: Point, b: Point): RayHit | undefined {
    if (a.x === b.x && a.y === b.y) return undefined;
    space.sync();
    const from = metres(a);
    let hit: RayHit | undefined;
    space.world.rayCast(from, metres(b), (fixture, point, normal, fraction) => {
      const shape = shapeOf(fixture);
      if (shape.holds(from)) return -1;
      hit = {
        shape,
        point: { x: point.x * unitsPerMetre, y: point.y * unitsPerMetre },
        normal: { x: normal.x, y: normal.y },
      };
      return fraction;
    });
    return hit;
  },

  /** Drops that flow and pile up; they live as long as the component that owns them. */
  liquid(options: LiquidOptions): Drops {
    const liquid = new Drops(options);
    space.movers.push(liquid);
    return liquid;
  },
};
