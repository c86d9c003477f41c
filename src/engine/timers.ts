import type { Component } from './component';
import type { Node } from './node';
import { callBack, runtime } from './runtime';

/** Rounding never costs a step. */
const tolerance = 0.000001;

/** Whose life a timer shares. */
export type TimerOwner = Component | Node;

export interface Timer {
  fn: (dt: number) => void;
  owner?: TimerOwner;
  /** Steps between two rings, not always whole: a timer that rings late for that rings the next time so much sooner. */
  interval: number;
  left: number;
  /** Steps since it rang last. */
  passed: number;
  times: number;
  armedIn: number;
  /** Its node's life at that moment. */
  life: number;
  done: boolean;
}

let timers: Timer[] = [];

const nodeOf = (owner: TimerOwner): Node => ('node' in owner ? owner.node : owner);

export function addTimer(fn: (dt: number) => void, seconds: number, times: number, owner?: TimerOwner): Timer {
  const interval = Math.max(1, 60 * seconds);
  const life = owner ? nodeOf(owner).life : 0;
  const timer = { fn, owner, interval, left: interval, passed: 0, times, armedIn: runtime.step, life, done: false };
  timers.push(timer);
  return timer;
}

/** One step of all timers, in the order in which they were armed. */
export function runTimers(): void {
  const { length } = timers;
  for (let i = 0; i < length; i++) {
    const timer = timers[i];
    const { owner } = timer;
    if (timer.done || timer.armedIn === runtime.step) continue;
    if (owner && nodeOf(owner).life !== timer.life) timer.done = true;
    if (timer.done || (owner && !owner.isAwake)) continue;
    const pace = owner ? owner.timePace : 1;
    timer.left -= pace;
    timer.passed += pace;
    if (timer.left > tolerance) continue;
    const { passed } = timer;
    timer.left = Math.max(0, timer.left + timer.interval);
    timer.passed = 0;
    if (--timer.times <= 0) timer.done = true;
    callBack(owner, timer.fn, passed / 60);
  }
  timers = timers.filter((timer) => !timer.done);
}

export function dropAllTimers(): void {
  for (const timer of timers) timer.done = true;
  timers = [];
}
