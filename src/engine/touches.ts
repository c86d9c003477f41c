import { type Edges, hasLain, holdsPhone, isAtOnce, type Landing, landingOn, liesOnLowKey } from './holdingHand';
import type { Point } from './math';
import type { Node } from './node';
import { callBack, runDeferred, runtime } from './runtime';
import { surfaceOf } from './surfaces';
import { TapPairs } from './tapPairs';
import type { Finger, Listener, TouchEvent, TouchType } from './touchEvent';
import { type Input, type Spot, TouchQueue } from './touchQueue';
import { isAbove, isHit, ownersAt, type Seen } from './underPoint';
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
  private readonly idleOnKeys = new Set<number>();
  private readonly pairs = new TapPairs();

  constructor(
    private readonly root: () => Node,
    private readonly seen: Seen,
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
    this.queue.shown(time);
    this.pairs.shown(time, isWhole);
  }

  /** Forgets all fingers without a word. */
  clear(): void {
    this.queue.clear();
    this.down.clear();
    this.lying.clear();
    this.pairs.forget();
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
      this.pairs.forget();
      this.down.delete(finger.id);
      this.begin(finger, true);
    }
  }

  /** Whether a finger is down that does more than hold the phone. */
  get isInUse(): boolean {
    return [...this.down.values()].some((touch) => !holdsPhone(touch));
  }

  /** The nodes that would own a touch at this point, topmost first. */
  ownersAt(point: Point): Node[] {
    return ownersAt(this.root(), point, this.seen);
  }

  /** For keys that exclude each other: a finger has come down on one. Answers whether it is the first. */
  pressKey({ id }: Finger): boolean {
    const first = this.onKey;
    const isDown = first && this.down.get(first.id) === first && !this.idleOnKeys.has(first.id);
    const isHeld = isDown && first.owners.some((owner) => owner.activeInTree);
    if (isHeld && first.id !== id) this.idleOnKeys.add(id);
    else this.onKey = this.down.get(id);
    return !this.idleOnKeys.has(id);
  }

  /** Whether this release fires the key: it was meant, and nothing has covered the key since. */
  fires(key: Node, { id, location }: Finger): boolean {
    return !this.idleOnKeys.has(id) && this.ownersAt(location).some((owner) => owner === key || isAbove(key, owner));
  }

  private begin({ id, location, time }: Spot, isTakenUp = false): void {
    const [under] = this.isBlind ? [] : this.ownersAt(location);
    const landing = landingOn(under, this.edgesAt(location));
    landing.isBall = !isTakenUp && landing.isLow && this.isBesideTip(landing, time);
    // Keys hear nothing of a ball.
    if (landing.isBall && landing.on === 'key') return;
    // A thumb that holds the phone must not keep the board from the finger that plays. Two of them hold it together.
    const plays = !holdsPhone({ landing, strayed: 0 });
    const isOnKey = landing.on === 'key';
    this.letGo((touch) => (plays && holdsPhone(touch)) || (!isOnKey && liesOnLowKey(touch, time)), true);
    if (!runtime.depth) runDeferred();
    const owners = this.isBlind ? [] : this.ownersAt(location);
    const surface = surfaceOf(owners[0]);
    const isEcho = this.pairs.isEcho(location, time, surface);
    this.idleOnKeys.delete(id);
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
      surface,
      isEcho,
      interrupted: false,
    };
    this.down.set(id, touch);
    this.latest = touch;
    this.tell(touch, 'start', still);
  }

  /** Whether the `touches` of another finger's event tell of this one. */
  private counts(finger: Touch, type: TouchType): boolean {
    // Whoever begins to hear a finger looks for the one that leads, wherever it lies.
    return !this.idleOnKeys.has(finger.id) && (type === 'start' || !holdsPhone(finger));
  }
  /** Whether a finger that comes down in a lower corner does so beside one that plays, and may be the ball of its thumb. */
  private isBesideTip({ isPressedInTurn }: Landing, time: number): boolean {
    const isBusy = ({ moved, press }: Touch) => (isPressedInTurn ? isAtOnce(press, time) : time - moved.time <= atWork);
    return [...this.down.values()].some((touch) => isBusy(touch) && !(holdsPhone(touch) && hasLain(touch.landing)));
  }
  /** The other fingers that somebody hears, but for those that hold the phone. */
  private beside({ id }: Touch): Touch[] {
    return [...this.down.values()].filter(
      (one) => one.id !== id && one.owners.length && !this.idleOnKeys.has(one.id) && !holdsPhone(one),
    );
  }

  /**
   * Thumbs that take turns overlap: whoever refused a stroke beside another finger hears it from its start once that one
   * has gone. By the next step games have settled what the first finger did.
   */
  private takeTurns(): void {
    for (const touch of this.down.values()) {
      if (!touch.refusals.length) continue;
      const isAlone = !this.beside(touch).length;
      // Beside a hand that merely holds the phone a finger may take its time before it draws.
      if (!isAlone && hasLain(touch.landing)) touch.refusals = [];
      if (!isAlone || touch.strayed <= roll) continue;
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
      // Whoever refuses it again is asked no more: its way gets longer each time.
      if (hasLain(touch.landing)) touch.refusals = [];
    }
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
    if (touch.refusals.length) {
      const { way, strayed } = touch;
      // A finger may tremble for minutes before it draws.
      const trembles = hasLain(touch.landing) && strayed <= roll && way.length > 1;
      const before = trembles ? way.pop()!.delta : still;
      way.push({ type: 'move', location, delta: { x: before.x + delta.x, y: before.y + delta.y }, strayed });
    }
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
    if (!touch.isEcho) this.pairs.lifted(location, time, touch.surface);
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
      const own = type === 'end' && !isHit(owner, touch.location, this.seen) ? 'cancel' : type;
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
        .filter((one) => one.id === touch.id || this.counts(one, type))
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
}

/** Of those that hear a start, one owner may have several. */
const isOf = (listener: Listener, { owner, type, fn }: Listener) =>
  listener.owner === owner && (listener.type !== type || listener.fn === fn);
