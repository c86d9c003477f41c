import { mixColors } from './color';
import { Component } from './component';
import { type Ease, ease } from './ease';
import type { Point } from './math';
import { Node } from './node';
import { callBack, runtime } from './runtime';
import type { TimerOwner } from './timers';

/** A part of a tween. Times are counted in steps, so that a tween and a timer of equal length end together. */
export interface Action {
  /** How many steps it takes. */
  readonly length: number;
  reset(): void;
  /** Moves on; answers what is left over once it has ended, −1 while it runs. */
  advance(steps: number, tween: Tween): number;
}

class Instant implements Action {
  readonly length = 0;
  constructor(private readonly fn: () => void) {}
  reset(): void {}
  advance(steps: number): number {
    callBack(undefined, this.fn, undefined);
    return steps;
  }
}

class Ramp implements Action {
  private elapsed = 0;
  private begun = false;
  constructor(
    readonly length: number,
    private readonly begin: () => void,
    private readonly show: (share: number) => void,
  ) {}
  reset(): void {
    this.elapsed = 0;
    this.begun = false;
  }
  advance(steps: number): number {
    if (!this.begun) this.begin();
    this.begun = true;
    this.elapsed += steps;
    const over = this.elapsed - this.length;
    const ended = over >= -0.000001;
    this.show(ended ? 1 : this.elapsed / this.length);
    return ended ? Math.max(0, over) : -1;
  }
}

class Row implements Action {
  private at = 0;
  constructor(readonly actions: Action[]) {}
  get length(): number {
    return this.actions.reduce((sum, { length }) => sum + length, 0);
  }
  reset(): void {
    this.at = 0;
    for (const action of this.actions) action.reset();
  }
  advance(steps: number, tween: Tween): number {
    let left = steps;
    while (this.at < this.actions.length) {
      left = this.actions[this.at].advance(left, tween);
      if (left < 0 || tween.done) return -1;
      this.at++;
    }
    return left;
  }
}

class Together implements Action {
  private left: number[] = [];
  constructor(private readonly actions: Action[]) {}
  get length(): number {
    return Math.max(0, ...this.actions.map(({ length }) => length));
  }
  reset(): void {
    this.left = [];
    for (const action of this.actions) action.reset();
  }
  advance(steps: number, tween: Tween): number {
    this.actions.forEach((action, i) => {
      // Those that have ended wait for the longest; what is left over is counted from its end.
      this.left[i] = (this.left[i] ?? -1) < 0 ? action.advance(steps, tween) : this.left[i] + steps;
    });
    return this.left.length ? Math.min(...this.left) : steps;
  }
}

class Again implements Action {
  private round = 0;
  constructor(
    private readonly action: Action,
    private readonly times: number,
  ) {}
  get length(): number {
    return this.action.length * this.times;
  }
  reset(): void {
    this.round = 0;
    this.action.reset();
  }
  advance(steps: number, tween: Tween): number {
    let left = steps;
    while (this.round < this.times) {
      const before = left;
      left = this.action.advance(left, tween);
      if (left < 0 || tween.done) return -1;
      this.round++;
      this.action.reset();
      // A round without length would never let go of an endless chain.
      if (left >= before && this.times === Number.POSITIVE_INFINITY) return -1;
    }
    return left;
  }
}

let running: Tween[] = [];

/** One step of all tweens, in the order in which they were started. */
export function runTweens(): void {
  const { length } = running;
  for (let i = 0; i < length; i++) running[i].step();
  running = running.filter((tween) => !tween.done);
}

export function dropAllTweens(): void {
  for (const tween of running) tween.done = true;
  running = [];
}

/** All tweens of one target, or those with the tag. */
export function stopTweens(target: object, tag?: number): void {
  for (const tween of running) if (tween.target === target && (tag === undefined || tween.label === tag)) tween.stop();
}

/** For each target the first tween with the tag. */
export function pauseByTag(tag: number, paused: boolean): void {
  const seen = new Set<object>();
  for (const tween of running) {
    if (tween.label !== tag || tween.done || seen.has(tween.target)) continue;
    seen.add(tween.target);
    if (paused) tween.pause();
    else tween.resume();
  }
}

/** A running chain. */
export class Tween {
  done = false;
  timeScale = 1;
  private halted = false;
  private passed = 0;
  private readonly startedIn = runtime.step;

  constructor(
    readonly target: object,
    private readonly row: Action,
    private readonly owner: TimerOwner | undefined,
    readonly label: number | undefined,
    private readonly onUpdate: (() => void) | undefined,
  ) {
    const node = owner instanceof Component ? owner.node : owner;
    if (node) node.tweens = [...(node.tweens?.filter((tween) => !tween.done) ?? []), this];
    running.push(this);
  }

  stop(): void {
    this.done = true;
  }
  pause(): void {
    this.halted = true;
  }
  resume(): void {
    this.halted = false;
  }

  /** Seconds that the whole chain takes, and those that have passed. */
  duration(): number {
    return this.row.length / 60;
  }
  elapsed(): number {
    return this.passed / 60;
  }
  /** Jumps on to that second. */
  goto(time: number): void {
    const steps = 60 * time - this.passed;
    if (steps > 0 && !this.done) this.advance(steps);
  }

  step(): void {
    const { owner } = this;
    if (this.done || this.halted || this.startedIn === runtime.step || (owner && !owner.isAwake)) return;
    const steps = this.timeScale * (owner?.timePace ?? 1);
    if (steps > 0) this.advance(steps);
  }

  private advance(steps: number): void {
    this.passed += steps;
    const left = this.row.advance(steps, this);
    if (this.onUpdate) callBack(undefined, this.onUpdate, undefined);
    if (left >= 0) this.done = true;
  }
}

type Tweened = number | string | undefined;
/** The fields of a target that can move: numbers, and colours as texts. */
type Goal<T> = { [K in keyof T as T[K] extends Tweened ? K : never]?: T[K] };

const between = (from: unknown, to: unknown, share: number): unknown => {
  if (typeof to === 'number') return share === 1 ? to : (from as number) + (to - (from as number)) * share;
  return mixColors(from as string, to as string, share);
};

class TweenChain<T extends object> {
  private actions: Action[] = [];
  private label?: number;
  private updated?: () => void;

  constructor(
    private readonly target: T,
    private readonly owner?: object,
  ) {}

  /** Starts from the values that hold when its leg begins. */
  to(seconds: number, goal: Goal<T>, how: Ease = ease.linear): this {
    let from: Record<string, unknown>;
    const target = this.target as Record<string, unknown>;
    return this.ramp(
      seconds,
      () => {
        from = Object.fromEntries(Object.keys(goal).map((key) => [key, target[key]]));
      },
      (share) => {
        for (const [key, end] of Object.entries(goal))
          target[key] = between(from[key], end, share === 1 ? 1 : how(share));
      },
    );
  }

  /** Adds its shares, so that two at once add up. */
  by(seconds: number, shift: Goal<T>, how: Ease = ease.linear): this {
    let before = 0;
    const target = this.target as Record<string, number>;
    return this.ramp(
      seconds,
      () => {
        before = 0;
      },
      (share) => {
        const now = share === 1 ? 1 : how(share);
        for (const [key, way] of Object.entries(shift)) target[key] += (way as number) * (now - before);
        before = now;
      },
    );
  }

  set(values: Partial<T>): this {
    return this.call(() => Object.assign(this.target, values));
  }
  delay(seconds: number): this {
    return this.ramp(
      seconds,
      () => {},
      () => {},
    );
  }
  call(fn: () => void): this {
    return this.add(new Instant(fn));
  }

  /** Shows and hides the target so many times. */
  blink(seconds: number, times: number): this {
    const target = this.target as { opacity?: number };
    return this.ramp(
      seconds,
      () => {},
      (share) => {
        target.opacity = share === 1 || (share * times) % 1 >= 0.5 ? 255 : 0;
      },
    );
  }

  /** Along a Bézier curve from where the target is; the points are its handles and its end. */
  along(seconds: number, [first, second, end]: readonly [Point, Point, Point], how: Ease = ease.linear): this {
    const target = this.target as unknown as Point;
    let from: Point;
    return this.ramp(
      seconds,
      () => {
        from = { x: target.x, y: target.y };
      },
      (share) => {
        const t = how(share);
        const u = 1 - t;
        const [a, b, c, d] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t];
        target.x = a * from.x + b * first.x + c * second.x + d * end.x;
        target.y = a * from.y + b * first.y + c * second.y + d * end.y;
      },
    );
  }

  /** Several chains at once, each with its own target; goes on after the longest. */
  all(...chains: TweenChain<never>[] | TweenChain<object>[]): this {
    return this.add(new Together(chains.map((chain) => new Row(chain.actions))));
  }
  // biome-ignore lint/suspicious/noThenProperty: a chain is never awaited.
  then(chain: { readonly legs: readonly object[] }): this {
    return this.add(new Row(chain.legs as Action[]));
  }
  /** Everything so far, so many times in all. */
  repeat(times: number): this {
    this.actions = [new Again(new Row(this.actions), times)];
    return this;
  }
  forever(): this {
    return this.repeat(Number.POSITIVE_INFINITY);
  }

  tag(label: number): this {
    this.label = label;
    return this;
  }
  /** After each of its steps. */
  onUpdate(fn: () => void): this {
    this.updated = fn;
    return this;
  }

  get legs(): readonly object[] {
    return this.actions;
  }

  start(): Tween {
    return new Tween(this.target, new Row(this.actions), lifeOf(this.owner ?? this.target), this.label, this.updated);
  }

  private ramp(seconds: number, begin: () => void, show: (share: number) => void): this {
    return seconds > 0
      ? this.add(new Ramp(60 * seconds, begin, show))
      : this.call(() => {
          begin();
          show(1);
        });
  }

  private add(action: Action): this {
    this.actions.push(action);
    return this;
  }
}

/** Whose end ends the tween: a node, a component, or an object that stands on a node. */
function lifeOf(owner: object): TimerOwner | undefined {
  if (owner instanceof Node || owner instanceof Component) return owner;
  const { node } = owner as { node?: unknown };
  return node instanceof Node ? node : undefined;
}

/** Moves fields over time: `tween(node).to(0.3, { x: 10 }).call(done).start()`. */
export function tween<T extends object>(target: T, owner?: object): TweenChain<T> {
  return new TweenChain(target, owner);
}
