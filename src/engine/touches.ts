import { assign } from './assign';
import { type Edges, hasLain, holdsPhone, isInCorner, type Landing, landingOn } from './holdingHand';
import type { Point } from './math';
import type { Node } from './node';
import { callBack, mostSteps, runDeferred, runtime } from './runtime';
import type { Finger, Listener, TouchEvent, TouchType } from './touchEvent';
import { type Input, type Spot, TouchQueue } from './touchQueue';
import { roll, tremor } from './units';

/** A listener that has refused a touch beside another one. */
interface Refusal {
  node: Node;
  listener: Listener;
}

interface Touch extends Finger {
  location: Point;
  start: Point;
  strayed: number;
  press: { from: number; until: number };
  landing: Landing;
  /** Where and when it last did more than to tremble. */
  moved: { location: Point; time: number };
  refusals: Refusal[];
  /** Its turn: nobody else hears it. */
  only?: Refusal[];
  /** What those have missed. */
  way: (Pick<Touch, 'location' | 'strayed'> & { type: TouchType; delta: Point })[];
  /** Usually one; more where a node lets touches through. */
  owners: Node[];
  surface?: Node;
  /** The second half of a quick pair of taps, whose first half has brought something else under the finger. */
  isEcho: boolean;
  /** Something has come over the finger, which is still down. */
  interrupted: boolean;
}

/** Windows, the level, the pages of a panel: each comes and goes as a whole. */
const surfaces = new WeakSet<Node>();
export function setApart<N extends Node>(node: N, on = true): N {
  if (on) surfaces.add(node);
  else surfaces.delete(node);
  return node;
}
function surfaceOf(node?: Node): Node | undefined {
  for (let up = node; up; up = up.parent) if (surfaces.has(up)) return up;
  return undefined;
}
/** Between two taps of a pair: milliseconds in which the screen shows what the first one did, and units. */
const [pairPause, pairDistance] = [350, 40];
const still: Readonly<Point> = { x: 0, y: 0 };
/** Milliseconds in which a finger that has come down or moved is at work. */
const atWork = 200;
/** Fingertips of one hand come down within fewer steps; those of two hands take turns. */
const together = 4;

/** Brings what the fingers do to the nodes, once a step. */
export class Touches {
  /** Grows with all that the fingers do. */
  inputs = 0;
  /** The finger that came down last, whoever hears it; it goes on telling how far it has moved. */
  latest?: Pick<Touch, 'start' | 'strayed' | 'press'>;
  /** The screen shows what is no longer there: nobody aims at what lies on the stage. */
  isBlind = false;
  private readonly queue = new TouchQueue();
  private readonly down = new Map<number, Touch>();
  /** Where each finger on the screen lies, whether or not anybody hears it. */
  private readonly lying = new Map<number, Spot>();
  /** Of the keys that exclude each other: the touch that holds one. */
  private onKey?: Touch;
  /** The fingers that lie on keys and don't press them. */
  private readonly idle = new Set<number>();
  private lastTap?: { location: Point; surface?: Node; time: number; step: number; isSeen?: boolean };

  constructor(
    private readonly root: () => Node,
    /** Where a screen point lies for a node that a level camera shows. */
    private readonly seen: (node: Node, point: Point) => Point,
    private readonly edgesAt: (point: Point) => Edges,
  ) {}

  put(type: TouchType, id: number, location: Point, time = (1000 * runtime.step) / 60): void {
    const spot = this.queue.put(type, id, location, time);
    this.inputs++;
    if (type === 'end' || type === 'cancel') this.lying.delete(id);
    else if (type === 'start' || this.lying.has(id)) this.lying.set(id, spot);
  }

  /** Brings what the fingers did until then. */
  run(until?: number): void {
    this.takeTurns();
    for (const input of this.queue.take(until)) {
      if (input.type === 'start') this.begin(input);
      else if (input.type === 'move') this.move(input);
      else this.finish(input);
    }
  }

  /** For a picture that took long: until when each of the steps that catch it up runs the touches. */
  spread(steps: number): number[] {
    return this.queue.spread(steps);
  }

  /**
   * The screen has shown what was done so far, or all but what is still on its way. A slow one does it late, and nobody
   * aims at what he has not seen.
   */
  shown(time: number, isWhole = true): void {
    const { lastTap } = this;
    this.queue.shown(time);
    if (lastTap && !lastTap.isSeen) assign(lastTap, { time, isSeen: isWhole });
  }

  /** Forgets all fingers without a word. */
  clear(): void {
    this.queue.clear();
    this.down.clear();
    this.lying.clear();
    this.lastTap = undefined;
  }

  /** This surface takes no touches any more: those that it has are cancelled where they are. */
  cancel(surface: Node): void {
    this.letGo((touch) => touch.surface === surface, false);
  }
  /**
   * Something has come over the fingers that are down, on this surface or anywhere. Their touches are cancelled where
   * they began, so that whoever judges a gesture by its end finds none.
   */
  interrupt(surface?: Node): void {
    this.letGo((touch) => !surface || touch.surface === surface, true);
  }
  /** What these fingers do from now on until they come down again reaches nobody. */
  private letGo(goes: (touch: Touch) => boolean, interrupted: boolean): void {
    for (const [id, touch] of this.down) {
      if (!goes(touch)) continue;
      this.down.delete(id);
      const location = interrupted ? touch.start : touch.location;
      // Empties the touch's own list: `tell` may be going through it, and the owners still to come hear no more.
      const over: Touch = { ...touch, location, interrupted, owners: touch.owners.splice(0) };
      runtime.deferred.push(() => this.tell(over, 'cancel', still));
    }
  }

  /** Fingers that have been lying on this node while something kept them from it come down on it now. */
  takeUp(node: Node): void {
    for (const finger of this.lying.values()) {
      const isHeard = this.down.get(finger.id)?.owners.some((owner) => owner.activeInTree);
      if (isHeard || this.ownersAt(finger.location)[0] !== node) continue;
      // It is no second half of a pair of taps, nor another finger beside its old touch.
      this.lastTap = undefined;
      this.down.delete(finger.id);
      this.begin(finger);
    }
  }

  /** Whether a finger is down that does more than hold the phone. */
  get isInUse(): boolean {
    return [...this.down.values()].some((touch) => !holdsPhone(touch));
  }

  /** The nodes that would own a touch at this point, topmost first. */
  ownersAt(point: Point): Node[] {
    const owners: Node[] = [];
    this.search(this.root(), point, owners);
    return owners;
  }

  /** For keys that exclude each other: a finger has come down on one. Answers whether it is the first. */
  pressKey({ id }: Finger): boolean {
    const first = this.onKey;
    const isDown = first && this.down.get(first.id) === first && !this.idle.has(first.id);
    const isHeld = isDown && first.owners.some((owner) => owner.activeInTree);
    if (isHeld && first.id !== id) this.idle.add(id);
    else this.onKey = this.down.get(id);
    return !this.idle.has(id);
  }

  /** Whether this release fires the key: it was meant, and nothing has covered the key since. */
  fires(key: Node, { id, location }: Finger): boolean {
    return !this.idle.has(id) && this.ownersAt(location).some((owner) => owner === key || isAbove(key, owner));
  }

  private begin({ id, location, time }: Spot): void {
    const edges = this.edgesAt(location);
    const isBall = isInCorner(edges) && this.isAtWork(time);
    // A thumb that holds the phone must not keep the board from the finger that plays.
    if (!isBall) this.letGo(holdsPhone, true);
    if (!runtime.depth) runDeferred();
    const owners = this.isBlind ? [] : this.ownersAt(location);
    const own = surfaceOf(owners[0]);
    const before = this.tapBefore(location, time)?.surface;
    const isEcho = own !== undefined && before !== undefined && own !== before;
    const landing = landingOn(owners[0], edges);
    if (isBall && landing.on === 'key') this.idle.add(id);
    else this.idle.delete(id);
    // A thumb whose ball has come down before it, or another hand that plays while this one lies on a key.
    if (landing.on !== 'key')
      for (const touch of this.down.values())
        if (touch.landing.on === 'key' && isInCorner(touch.landing)) this.idle.add(touch.id);
    const touch: Touch = {
      id,
      location,
      start: location,
      strayed: 0,
      press: { from: time, until: time },
      landing,
      moved: { location, time },
      refusals: [],
      way: [{ type: 'start', location, delta: still, strayed: 0 }],
      owners: isEcho ? [] : owners,
      surface: own,
      isEcho,
      interrupted: false,
    };
    this.down.set(id, touch);
    this.latest = touch;
    this.tell(touch, 'start', still);
  }

  private isAtWork(time: number): boolean {
    const isBusy = ({ moved }: Touch) => time - moved.time <= atWork;
    return [...this.down.values()].some((touch) => isBusy(touch) && !(holdsPhone(touch) && hasLain(touch.landing)));
  }
  /** The other fingers that somebody hears, but for those that hold the phone and came before this one. */
  private beside({ id, landing: { step } }: Touch): Touch[] {
    return [...this.down.values()].filter(
      (one) =>
        one.id !== id && one.owners.length && !this.idle.has(one.id) && !(holdsPhone(one) && one.landing.step <= step),
    );
  }

  /**
   * Thumbs that take turns overlap: whoever refused a stroke beside another finger hears it from its start once that one
   * has gone. By the next step games have settled what the first finger did.
   */
  private takeTurns(): void {
    for (const touch of this.down.values()) {
      if (hasLain(touch.landing)) touch.refusals = [];
      if (!touch.refusals.length || touch.strayed <= roll || this.beside(touch).length) continue;
      // A thumb that came down before it may have led, and has turned out to hold the phone.
      this.letGo(holdsPhone, true);
      runDeferred();
      const reached = this.ownersAt(touch.start);
      const only = touch.refusals;
      touch.refusals = [];
      for (const { type, delta, ...then } of touch.way) {
        // The stroke itself may open a window.
        const owners = touch.owners.filter((owner) => reached.includes(owner));
        this.tell({ ...touch, ...then, owners, only }, type, delta);
      }
    }
  }

  /** The first tap of a quick pair at this place. */
  private tapBefore({ x, y }: Point, time: number) {
    const { lastTap } = this;
    if (!lastTap || (time - lastTap.time > pairPause && runtime.step - lastTap.step > mostSteps)) return undefined;
    return Math.hypot(x - lastTap.location.x, y - lastTap.location.y) < pairDistance ? lastTap : undefined;
  }

  private move({ id, location, time }: Input): void {
    const touch = this.down.get(id);
    if (!touch) return;
    const delta = { x: location.x - touch.location.x, y: location.y - touch.location.y };
    touch.location = location;
    touch.press.until = time;
    touch.strayed = Math.max(touch.strayed, Math.hypot(location.x - touch.start.x, location.y - touch.start.y));
    const { x, y } = touch.moved.location;
    if (Math.hypot(location.x - x, location.y - y) > tremor) touch.moved = { location, time };
    if (touch.refusals.length) touch.way.push({ type: 'move', location, delta, strayed: touch.strayed });
    this.tell(touch, 'move', delta);
  }

  private finish({ type, id, location, time }: Input): void {
    const touch = this.down.get(id);
    if (!touch) return;
    if (type === 'cancel') {
      // A call or another app has taken the screen from the finger.
      this.letGo((one) => one === touch, true);
      return;
    }
    const delta = { x: location.x - touch.location.x, y: location.y - touch.location.y };
    touch.location = location;
    touch.press.until = time;
    this.down.delete(id);
    // What belongs to no surface only covers the one that was tapped before.
    const surface = touch.surface ?? this.tapBefore(location, time)?.surface;
    if (!touch.isEcho) this.lastTap = { location, surface, time, step: runtime.step };
    this.tell(touch, type, delta);
  }

  private tell(touch: Touch, type: TouchType, delta: Point): void {
    const heard = new Set<Node>();
    for (const owner of touch.owners) {
      if (!owner.activeInTree) {
        // Hidden or removed: the touch ends without an event.
        touch.owners = touch.owners.filter((other) => other !== owner);
        continue;
      }
      const own = type === 'end' && !this.hits(owner, touch.location) ? 'cancel' : type;
      callBack(undefined, () => this.dispatch(touch, owner, own, delta, heard), undefined);
    }
  }

  /** Capture listeners from the root down, then the owner, then its ancestors upward. */
  private dispatch(touch: Touch, owner: Node, type: TouchType, delta: Point, heard: Set<Node>): void {
    const { only } = touch;
    const path: Node[] = [];
    for (let node: Node | undefined = owner; node; node = node.parent) path.push(node);
    let current = owner;
    let stopped = false;
    let taker: Node | undefined;
    let listening: Listener | undefined;
    const event: TouchEvent = {
      type,
      id: touch.id,
      location: touch.location,
      delta,
      startLocation: touch.start,
      strayed: touch.strayed,
      touches: [...this.down.values()]
        .filter(({ id }) => id === touch.id || !this.idle.has(id))
        .map(({ id, location }) => ({ id, location })),
      press: touch.press,
      target: owner,
      interrupted: touch.interrupted,
      get currentTarget() {
        return current;
      },
      stop: () => {
        stopped = true;
      },
      wait: () => {
        const isTurn = this.beside(touch).every(({ landing }) => touch.landing.step - landing.step >= together);
        if (isTurn) touch.refusals.push({ node: current, listener: listening! });
      },
      take: () => {
        taker = current;
      },
    };
    const tell = (node: Node, capture: boolean) => {
      if (node !== owner && heard.has(node)) return;
      current = node;
      for (const listener of node.listeners ?? []) {
        if (listener.type !== type || listener.capture !== capture) continue;
        if (only && !only.some((one) => one.node === node && isOf(listener, one.listener))) continue;
        listening = listener;
        callBack(listener.owner, listener.fn, event);
      }
    };
    for (let i = path.length - 1; i > 0 && !taker; i--) tell(path[i], true);
    if (taker) {
      this.handOver(touch, taker);
      return;
    }
    tell(owner, true);
    for (const node of path) {
      if (stopped) break;
      tell(node, false);
      heard.add(node);
    }
    if (taker) this.handOver(touch, taker);
  }

  private handOver(touch: Touch, taker: Node): void {
    const { owners } = touch;
    touch.owners = [taker];
    for (const owner of owners) {
      if (owner === taker || !owner.activeInTree) continue;
      // Ancestors took part in the taking; only the old owner's own listeners hear that it is over.
      const old: Touch = { ...touch, owners: [owner] };
      const above = new Set<Node>();
      for (let node = owner.parent; node; node = node.parent) above.add(node);
      this.dispatch(old, owner, 'cancel', still, above);
    }
  }

  private hits(node: Node, location: Point): boolean {
    const point = this.seen(node, location);
    return node.hitTest ? node.hitTest(point) : node.holds(point);
  }

  /** From the topmost down. Answers whether the search is over. */
  private search(node: Node, location: Point, owners: Node[]): boolean {
    if (node.clip && !node.clip(this.seen(node, location))) return false;
    const { children } = node;
    const ordered = children.some((child) => child.zIndex) ? inDrawingOrder(children) : children;
    for (let i = ordered.length - 1; i >= 0; i--)
      if (ordered[i].active && this.search(ordered[i], location, owners)) return true;
    if (!node.listeners?.length || !this.hits(node, location)) return false;
    // An ancestor of an owner hears the touch anyway.
    if (owners.some((owner) => isAbove(node, owner))) return !node.passTouches;
    owners.push(node);
    return !node.passTouches;
  }
}

/** Of those that hear a start, one owner may have several. */
const isOf = (listener: Listener, { owner, type, fn }: Listener) =>
  listener.owner === owner && (listener.type !== type || listener.fn === fn);

/** Hindmost first: by `zIndex`, equal ones in child order. */
export function inDrawingOrder(children: readonly Node[]): Node[] {
  return [...children].sort((a, b) => a.zIndex - b.zIndex);
}

/** Whether it is drawn after the other one. */
export function liesOver(node: Node, other: Node): boolean {
  const [ours, others] = [node, other].map(wayTo);
  const fork = others.findIndex((one, i) => one !== ours[i]);
  if (fork < 0) return true;
  const order = inDrawingOrder(others[fork].parent?.children ?? []);
  return order.indexOf(ours[fork]) > order.indexOf(others[fork]);
}

/** From the root down. */
function wayTo(node: Node): Node[] {
  return node.parent ? [...wayTo(node.parent), node] : [node];
}

function isAbove(node: Node, other: Node): boolean {
  for (let up = other.parent; up; up = up.parent) if (up === node) return true;
  return false;
}
