import type { Component } from './component';
import type { Node } from './node';
import { callBack, runtime } from './runtime';

/** Steps that a time takes: at least one, and never one more because of rounding. */
const stepsOf = (seconds: number): number => Math.max(1, Math.ceil(60 * seconds - 0.000001));

/** Whose life a timer shares. */
export type TimerOwner = Component | Node;

export interface Timer {
  fn: (dt: number) => void;
  owner?: TimerOwner;
  left: number;
  interval: number;
  times: number;
  armedIn: number;
  /** Its node's life at that moment. */
  life: number;
  done: boolean;
}

let timers: Timer[] = [];

const nodeOf = (owner: TimerOwner): Node => ('node' in owner ? owner.node : owner);

export function addTimer(fn: (dt: number) => void, seconds: number, times: number, owner?: TimerOwner): Timer {
  const steps = stepsOf(seconds);
  const life = owner ? nodeOf(owner).life : 0;
  const timer = { fn, owner, left: steps, interval: steps, times, armedIn: runtime.step, life, done: false };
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
    timer.left -= owner ? owner.timePace : 1;
    if (timer.left > 0.000001) continue;
    timer.left = timer.interval;
    if (--timer.times <= 0) timer.done = true;
    callBack(owner, timer.fn, timer.interval / 60);
  }
  timers = timers.filter((timer) => !timer.done);
}

export function dropAllTimers(): void {
  for (const timer of timers) timer.done = true;
  timers = [];
}
