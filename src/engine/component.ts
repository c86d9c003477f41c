import type { Node } from './node';
import { Change, runtime, type Seat } from './runtime';
import { addTimer, type Timer } from './timers';
import type { TouchEvent, TouchType } from './touchEvent';

/** What announces events: a bus, a node, the stage. */
export interface Announcer<E> {
  on(type: string, fn: (event: E) => void, owner: object): unknown;
  off(type: string, fn: (event: E) => void, owner: object): unknown;
}

/** The fields that a component takes when it is made: its own, without methods and those of every component. */
export type Props<C> = {
  [K in keyof C as K extends keyof Component ? never : C[K] extends Function ? never : K]?: C[K];
};

export abstract class Component {
  /** Set when the component is added to its node. */
  node!: Node;
  /** What it was made with; a copy of its node starts from this again. */
  given: Record<string, unknown> = {};
  loaded = false;
  started = false;
  /** Enabled on a node that is active in the tree. */
  on = false;
  timers?: Timer[];
  private isEnabled = true;
  private seat?: Seat;
  private hearing: (() => void)[] = [];

  /** When it gets its node; for what has to hold from the next statement on, such as a label's width. */
  onAttach?(): void;
  /** Once, when the prefab with all its properties stands, before any load. */
  build?(): void;
  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled(): boolean {
    return this.isEnabled;
  }
  set enabled(value: boolean) {
    if (value === this.isEnabled) return;
    this.isEnabled = value;
    this.node?.changed(Change.drawing);
    this.node?.follow(this);
  }

  /** Whether its timers run. */
  get isAwake(): boolean {
    return this.on;
  }
  get timePace(): number {
    return this.node.timePace;
  }

  /** Arming the same function again replaces the earlier timer. */
  scheduleOnce(fn: () => void, seconds = 0): void {
    this.schedule(fn, seconds, 1);
  }

  schedule(fn: (dt: number) => void, interval = 0, times = Number.POSITIVE_INFINITY): void {
    this.unschedule(fn);
    const running = this.timers?.filter((timer) => !timer.done) ?? [];
    this.timers = [...running, addTimer(fn, interval, times, this)];
  }

  unschedule(fn: Function): void {
    for (const timer of this.timers ?? []) if (timer.fn === fn) timer.done = true;
  }

  unscheduleAll(): void {
    for (const timer of this.timers ?? []) timer.done = true;
    this.timers = undefined;
  }

  /** Hears an event until this component is disabled. Enabled again, it hears what it asks for again. */
  listenTo(node: Node, type: TouchType, fn: (event: TouchEvent) => void): void;
  listenTo<E>(source: Announcer<E>, type: string, fn: (event: E) => void): void;
  listenTo<E>(source: Announcer<E>, type: string, fn: (event: E) => void): void {
    source.on(type, fn, this);
    this.hearing.push(() => source.off(type, fn, this));
  }

  /** Whoever is disabled or destroyed hears nothing more. */
  hearNothing(): void {
    for (const stop of this.hearing.splice(0)) stop();
  }

  /** Enters the lists of the frame loop, last. */
  joinLoop(): void {
    this.on = true;
    this.seat = { component: this, left: false };
    if (!this.started) runtime.starting.push(this.seat);
    if (this.update) runtime.updating.push(this.seat);
    if (this.lateUpdate) runtime.late.push(this.seat);
  }

  leaveLoop(): void {
    this.on = false;
    if (this.seat) this.seat.left = true;
  }
}
