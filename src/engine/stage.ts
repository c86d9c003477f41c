import { audio } from './audio';
import { Groups } from './groups';
import type { Point } from './math';
import { Node } from './node';
import { seeded } from './random';
import { callBack, mostSteps, runDeferred, runtime, type Seat } from './runtime';
import { addTimer, dropAllTimers, runTimers, type Timer, type TimerOwner } from './timers';
import { Touches } from './touches';
import { dropAllTweens, runTweens } from './tween';

/** The parts of a step that come with their own modules; what is not imported isn't there. */
interface Systems {
  figures?(dt: number): void;
  particles?(dt: number): void;
  physics?(dt: number): void;
  overlaps?(dt: number): void;
  layouts?(dt: number): void;
}

/**
 * What is seen while something is still being painted: nothing of it; the whole screen as it was before; or what is there
 * already, for what fades in.
 */
export type Coming = 'unseen' | 'instead' | 'growing';

const dt = 1 / 60;
const halfStep = 1000 / 120;

/** The frame loop. Everything that the game does happens in fixed steps of 1/60 s. */
export class Stage {
  /** The visible area, at least 750 × 1334. */
  width = 750;
  height = 1334;
  /**
   * Its middle. A window that changes its size shows more or less around it and moves nothing in the world, where
   * bodies, drops and strokes are. The world's origin is the lower left corner of the smallest screen.
   */
  readonly middle: Readonly<Point> = { x: 375, y: 667 };
  root = new Node('root');
  readonly groups = new Groups();
  readonly systems: Systems = {};
  readonly touches = new Touches(
    () => this.root,
    (node, point) => this.seenAt(node, point),
    ({ x, y }) => ({
      side: Math.min(...[this.left, this.right].map((edge) => Math.abs(x - edge))),
      bottom: y - this.bottom,
    }),
  );
  /** Where a screen point lies for a node that a level camera shows. */
  seenAt: (node: Node, point: Point) => Point = (_node, point) => point;
  /** Whether something hides all that lies on the stage: what draws it may then take a few frames for new pictures. */
  covered = false;
  /** Calls back when all that lies on the stage is drawn; at once where nothing draws it. */
  whenDrawn: (fn: () => void) => void = (fn) => fn();
  /**
   * Gives the screen some frames to paint a node that has just come, `unseen` if nothing else is said, and calls back when
   * all of it can be seen, or when it has gone; at once where nothing draws it.
   */
  bring: (node: Node, how?: Coming, seen?: () => void) => void = (_node, _how, seen) => seen?.();
  /** What brings a system back to its standard switches and empties it. */
  readonly restorers = new Set<() => void>();

  /** For rules: seeded anew for every level. */
  random: () => number = seeded(1);
  /** For what is only seen or heard, so that a spark more changes no deal. */
  readonly randomLook: () => number = seeded(2);

  private answers: (() => void)[] = [];
  private watchers: readonly { fn: (event: unknown) => void; owner: object }[] = [];
  /** Half a step full, so that frames of an ordinary screen carry one step each. */
  private due = halfStep;

  constructor() {
    this.root.enterAsRoot();
  }

  get left(): number {
    return this.middle.x - this.width / 2;
  }
  get right(): number {
    return this.middle.x + this.width / 2;
  }
  get bottom(): number {
    return this.middle.y - this.height / 2;
  }
  get top(): number {
    return this.middle.y + this.height / 2;
  }

  seed(seed: number): void {
    this.random = seeded(seed);
  }

  /** Milliseconds of stage time; no pause stops it. */
  get now(): number {
    return (runtime.step * 1000) / 60;
  }

  /** After the callback that runs now has returned, before anything else; outside a step, first thing in the next. */
  defer(fn: () => void): void {
    runtime.deferred.push(fn);
  }

  /** A plain timer. It ends with its owner. */
  after(ms: number, fn: () => void, owner: TimerOwner): Timer {
    return addTimer(fn, ms / 1000, 1, owner);
  }

  /** Every step until it is stopped; for services that outlive every node. */
  every(fn: (dt: number) => void): { stop(): void } {
    const timer = addTimer(fn, 0, Number.POSITIVE_INFINITY);
    return {
      stop: () => {
        timer.done = true;
      },
    };
  }

  /** The answer of a finished load: comes after the next start pass. */
  answer(fn: () => void): void {
    this.answers.push(fn);
  }

  finger(id = 0) {
    const put = (type: 'start' | 'move' | 'end' | 'cancel', location: Point) => {
      this.touches.put(type, id, location);
      return location;
    };
    let at: Point = { x: 0, y: 0 };
    const finger = {
      down: (x: number, y: number) => {
        at = put('start', { x, y });
        return finger;
      },
      move: (x: number, y: number) => {
        at = put('move', { x, y });
        return finger;
      },
      up: () => {
        put('end', at);
        return finger;
      },
      cancel: () => {
        put('cancel', at);
        return finger;
      },
    };
    return finger;
  }

  /** Takes the touches up to a moment of their own clock, or all. */
  step(touchesUntil?: number): void {
    runtime.step++;
    runtime.inStep = true;
    try {
      runDeferred();
      this.startAll();
      const answers = this.answers;
      this.answers = [];
      for (const answer of answers) callBack(undefined, answer, undefined);
      this.touches.run(touchesUntil);
      runTweens();
      this.systems.figures?.(dt);
      this.systems.particles?.(dt);
      runTimers();
      audio.step();
      this.startAll();
      runtime.updating = this.runAll(runtime.updating, 'update');
      this.systems.physics?.(dt);
      this.systems.overlaps?.(dt);
      runtime.late = this.runAll(runtime.late, 'lateUpdate');
      this.systems.layouts?.(dt);
    } finally {
      runtime.inStep = false;
    }
  }

  run(seconds: number): void {
    for (let steps = Math.round(seconds * 60); steps > 0; steps--) this.step();
  }

  /** Takes the steps that are due after a frame of this length; answers how many. */
  frame(ms: number): number {
    const halves = Math.round(ms / halfStep);
    const even = halves > 0 && Math.abs(ms - halves * halfStep) <= 1;
    this.due += even ? halves * halfStep : ms;
    let steps = Math.floor(this.due / (2 * halfStep) + 0.000001);
    this.due -= steps * 2 * halfStep;
    steps = Math.min(steps, mostSteps);
    for (const until of this.touches.spread(steps)) this.step(until);
    return steps;
  }

  resize(width: number, height: number): void {
    if (width === this.width && height === this.height) return;
    this.width = width;
    this.height = height;
    for (const { fn, owner } of this.watchers) callBack(owner, fn, undefined);
  }

  /** Calls whenever the visible area has changed. The same function and owner is added once. */
  on(type: 'resize', fn: (event: unknown) => void, owner: object): void {
    this.off(type, fn, owner);
    this.watchers = [...this.watchers, { fn, owner }];
  }
  off(_type: 'resize', fn: (event: unknown) => void, owner: object): void {
    this.watchers = this.watchers.filter((one) => one.fn !== fn || one.owner !== owner);
  }

  /** Between two levels, when the old one is gone: no level inherits a switch that the last one left off. */
  restoreSystems(): void {
    for (const restore of this.restorers) restore();
  }

  /** An empty stage, as after the start of the program. */
  reset(): void {
    // Only what is disabled leaves the lists that systems keep.
    this.root.active = false;
    this.root.destroy();
    this.restoreSystems();
    dropAllTimers();
    dropAllTweens();
    this.touches.clear();
    this.groups.clear();
    this.answers = [];
    this.covered = false;
    runtime.deferred = [];
    runtime.starting = [];
    runtime.updating = [];
    runtime.late = [];
    this.root = new Node('root');
    this.root.enterAsRoot();
    this.seed(1);
  }

  private startAll(): void {
    const seats = runtime.starting;
    runtime.starting = [];
    for (const { component, left } of seats) {
      if (left || component.started) continue;
      component.started = true;
      if (component.start) callBack(component, component.start, undefined);
    }
  }

  private runAll(seats: Seat[], hook: 'update' | 'lateUpdate'): Seat[] {
    const { length } = seats;
    for (let i = 0; i < length; i++) {
      const { component, left } = seats[i];
      if (left || !component.started) continue;
      const pace = runtime.paced ? component.timePace : 1;
      if (pace > 0) callBack(component, component[hook]!, dt * pace);
    }
    return seats.some(({ left }) => left) ? seats.filter(({ left }) => !left) : seats;
  }
}

export const stage = new Stage();
