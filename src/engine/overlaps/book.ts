import { polygonsMeet } from '../geometry/polygons';
import { circlesMeet, polygonMeetsCircle, rectsMeet } from '../geometry/shapes';
import { callBack, runtime } from '../runtime';
import { stage } from '../stage';
import type { Collider, OverlapListener, WorldShape } from './colliders';

interface Seat {
  collider: Collider;
  /** In order of adding: reports come in this order. */
  rank: number;
  shape: WorldShape;
}

type Pair = readonly [Collider, Collider];

/** Who overlaps whom, and who has been told. */
class Book {
  private colliders: Collider[] = [];
  private isEnabled = true;

  get enabled(): boolean {
    return this.isEnabled;
  }
  /** Switched off it forgets all pairs without a report; switched on again, what overlaps then is new. */
  set enabled(value: boolean) {
    this.isEnabled = value;
    if (!value) for (const collider of this.colliders) collider.touching.clear();
  }

  add(collider: Collider): void {
    this.colliders.push(collider);
  }

  /** Both sides hear the exit inside this call, unless they leave together. */
  remove(collider: Collider): void {
    this.colliders.splice(this.colliders.indexOf(collider), 1);
    const others = [...collider.touching];
    collider.touching.clear();
    for (const other of others) {
      other.touching.delete(collider);
      if (other.node.activeInTree) tell('onCollisionExit', [collider, other]);
    }
  }

  /** One step: shapes are refreshed; exits, then enters, then stays. */
  step(): void {
    if (!this.isEnabled || this.colliders.length < 2) return;
    const seats = this.colliders.map((collider, rank) => ({ collider, rank, shape: collider.worldShape() }));
    // What stands still keeps its overlaps and hears nothing.
    const moves = runtime.paced ? ({ collider }: Seat) => collider.timePace > 0 : undefined;
    const now = overlapping(moves ? seats.filter(moves) : seats);
    const stays: Pair[] = [];
    const enters: Pair[] = [];
    for (const pair of now) (pair[0].touching.has(pair[1]) ? stays : enters).push(pair);
    const exits = this.ended(now, moves && new Set(seats.filter(moves).map(({ collider }) => collider)));
    for (const [a, b] of exits) {
      a.touching.delete(b);
      b.touching.delete(a);
    }
    for (const pair of exits) if (together(pair)) tell('onCollisionExit', pair);
    for (const pair of enters) {
      // Noted one by one: who has not heard of an overlap must not hear of its end either.
      if (!this.isEnabled || !together(pair)) continue;
      const [a, b] = pair;
      a.touching.add(b);
      b.touching.add(a);
      tell('onCollisionEnter', pair);
    }
    for (const pair of stays) if (met(pair)) tell('onCollisionStay', pair);
  }

  private ended(now: readonly Pair[], moving?: ReadonlySet<Collider>): Pair[] {
    const still = new Map<Collider, Set<Collider>>();
    for (const [a, b] of now) {
      if (!still.has(a)) still.set(a, new Set());
      still.get(a)!.add(b);
    }
    const ended: Pair[] = [];
    const seen = new Set<Collider>();
    for (const a of this.colliders) {
      seen.add(a);
      for (const b of a.touching) {
        if (seen.has(b) || still.get(a)?.has(b)) continue;
        if (!moving || (moving.has(a) && moving.has(b))) ended.push([a, b]);
      }
    }
    return ended;
  }
}

/** Still there after what earlier reports of this step have done. */
const together = ([a, b]: Pair): boolean => a.on && b.on;
const met = ([a, b]: Pair): boolean => a.touching.has(b);

/** All pairs that overlap, in the order in which their colliders were added. */
function overlapping(seats: Seat[]): Pair[] {
  // Swept from left to right, so that only neighbours are compared.
  const sorted = [...seats].sort((a, b) => a.shape.box.x - b.shape.box.x);
  const found: [Seat, Seat][] = [];
  for (let i = 0; i < sorted.length; i++) {
    const a = sorted[i];
    const right = a.shape.box.x + a.shape.box.width;
    for (let j = i + 1; j < sorted.length && sorted[j].shape.box.x <= right; j++) {
      const b = sorted[j];
      if (!rectsMeet(a.shape.box, b.shape.box) || a.collider.node === b.collider.node) continue;
      if (!stage.groups.meet(a.collider.node.group, b.collider.node.group) || !shapesMeet(a.shape, b.shape)) continue;
      found.push(a.rank < b.rank ? [a, b] : [b, a]);
    }
  }
  found.sort(([a, b], [c, d]) => a.rank - c.rank || b.rank - d.rank);
  return found.map(([a, b]) => [a.collider, b.collider]);
}

function shapesMeet(a: WorldShape, b: WorldShape): boolean {
  if (a.points.length && b.points.length) return polygonsMeet(a.points, b.points);
  if (a.points.length) return polygonMeetsCircle(a.points, b.centre, b.radius);
  if (b.points.length) return polygonMeetsCircle(b.points, a.centre, a.radius);
  return circlesMeet(a.centre, a.radius, b.centre, b.radius);
}

function tell(hook: keyof OverlapListener, [a, b]: Pair): void {
  for (const [self, other] of [
    [a, b],
    [b, a],
  ])
    for (const component of [...self.node.components]) {
      // An earlier listener may have ended it.
      if (hook !== 'onCollisionExit' && !met([a, b])) return;
      const listener = component as OverlapListener;
      if (listener[hook]) callBack(component, () => listener[hook]!(other, self), undefined);
    }
}

export const book = new Book();
