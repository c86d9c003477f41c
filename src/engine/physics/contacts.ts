import type { Contact as LibraryContact, World } from 'planck';
import type { Point } from '../math';
import { callBack, runtime } from '../runtime';
import { unitsPerMetre } from '../units';
import type { BodyShape } from './bodyShapes';
import { bodyOf, shapeOf } from './owners';
import type { RigidBody } from './rigidBody';

export interface Contact {
  /** From the listener's own shape to the other one, as it was at the touch; zero for sensors. */
  readonly normal: Point;
  /** Where they touched, in the world. */
  readonly points: readonly Point[];
  /** In `onPreSolve`: false lets the two pass through each other in this world step. */
  enabled: boolean;
}

/** What components may have to hear of contacts. */
interface ContactListener {
  /** After the world step; may do anything. */
  onBeginContact?(contact: Contact, self: BodyShape, other: BodyShape): void;
  onEndContact?(contact: Contact, self: BodyShape, other: BodyShape): void;
  /** Inside the world step; may only set `contact.enabled`. */
  onPreSolve?(contact: Contact, self: BodyShape, other: BodyShape): void;
}

interface Touch {
  normal: Point;
  points: Point[];
}

/** Two shapes. However many convex parts of them touch, that is one contact. */
interface Pair {
  first: BodyShape;
  second: BodyShape;
  bodies: readonly RigidBody[];
  parts: number;
  /** Its begin has been reported. */
  told: boolean;
  noted: boolean;
  /** Who has heard of its begin, and so will hear of its end. */
  heard: BodyShape[];
  touch: Touch;
}

const noTouch: Touch = { normal: { x: 0, y: 0 }, points: [] };

/** Notes what begins and ends inside a world step and reports it afterwards. */
export class ContactBook {
  private readonly pairs = new Map<number, Pair>();
  private changed: Pair[] = [];

  constructor(world: World) {
    world.on('begin-contact', (contact) => this.begin(contact));
    world.on('end-contact', (contact) => this.end(contact));
    world.on('pre-solve', (contact) => decide(contact));
  }

  /** Ended pairs first, then begun ones. A pair that was only rebuilt has neither ended nor begun. */
  report(): void {
    const { changed } = this;
    if (!changed.length) return;
    this.changed = [];
    const ended = changed.filter(({ told, parts }) => told && !parts);
    const begun = changed.filter(({ told, parts }) => !told && parts);
    for (const pair of changed) {
      pair.noted = false;
      pair.told = pair.parts > 0;
      if (!pair.told) this.pairs.delete(keyOf(pair.first, pair.second));
    }
    for (const pair of ended) tell('onEndContact', pair);
    for (const pair of begun) tell('onBeginContact', pair);
  }

  private begin(contact: LibraryContact): void {
    const pair = this.pairOf(contact);
    if (pair.parts++ === 0 && !pair.told) pair.touch = touchOf(contact, pair.first);
  }

  private end(contact: LibraryContact): void {
    this.pairOf(contact).parts--;
  }

  private pairOf(contact: LibraryContact): Pair {
    const a = shapeOf(contact.getFixtureA());
    const b = shapeOf(contact.getFixtureB());
    const [first, second] = a.id < b.id ? [a, b] : [b, a];
    const key = keyOf(first, second);
    let pair = this.pairs.get(key);
    if (!pair) {
      const bodies = [bodyOf(contact.getFixtureA()), bodyOf(contact.getFixtureB())];
      pair = { first, second, bodies, parts: 0, told: false, noted: false, heard: [], touch: noTouch };
      this.pairs.set(key, pair);
    }
    if (!pair.noted) this.changed.push(pair);
    pair.noted = true;
    return pair;
  }
}

const keyOf = (first: BodyShape, second: BodyShape): number => first.id * 0x4000000 + second.id;

function touchOf(contact: LibraryContact, first: BodyShape): Touch {
  const manifold = contact.getWorldManifold(null);
  if (!manifold?.pointCount) return noTouch;
  const side = shapeOf(contact.getFixtureA()) === first ? 1 : -1;
  const { normal, points, pointCount } = manifold;
  return {
    normal: { x: side * normal.x, y: side * normal.y },
    points: points.slice(0, pointCount).map(({ x, y }) => ({ x: x * unitsPerMetre, y: y * unitsPerMetre })),
  };
}

const seenFrom = ({ normal, points }: Touch, second: boolean): Contact => ({
  normal: second ? { x: -normal.x, y: -normal.y } : normal,
  points,
  enabled: true,
});

/** Both sides hear it, but for a side that has left. */
function tell(hook: 'onBeginContact' | 'onEndContact', pair: Pair): void {
  const { first, second, touch } = pair;
  const begins = hook === 'onBeginContact';
  const { heard } = pair;
  pair.heard = [];
  if (begins && !pair.bodies.some((body) => body.reportsContacts)) return;
  for (const [self, other] of [
    [first, second],
    [second, first],
  ]) {
    if (!begins && !heard.includes(self)) continue;
    for (const component of [...self.node.components]) {
      // An earlier listener may have removed either.
      if (!self.on || (begins && !(other.on && pair.parts))) break;
      if (begins && !pair.heard.includes(self)) pair.heard.push(self);
      const listener = component as ContactListener;
      if (listener[hook])
        callBack(component, () => listener[hook]!(seenFrom(touch, self === second), self, other), undefined);
    }
  }
}

function decide(contact: LibraryContact): void {
  const first = shapeOf(contact.getFixtureA());
  const second = shapeOf(contact.getFixtureB());
  const decides = [bodyOf(contact.getFixtureA()).decides, bodyOf(contact.getFixtureB()).decides];
  if (!decides[0] && !decides[1]) return;
  const touch = touchOf(contact, first);
  for (const [self, other] of [
    [first, second],
    [second, first],
  ]) {
    if (!decides[self === first ? 0 : 1]) continue;
    for (const component of self.node.components) {
      const listener = component as ContactListener;
      if (!listener.onPreSolve) continue;
      const seen = seenFrom(touch, self === second);
      try {
        listener.onPreSolve(seen, self, other);
      } catch (error) {
        runtime.onError(error, component);
      }
      if (!seen.enabled) contact.setEnabled(false);
    }
  }
}
