import type { Component } from './component';
import type { Node } from './node';

/** What a view has to look at again, as bits. */
export const Change = { place: 1, look: 2, children: 4, drawing: 8 } as const;

/** After a long gap only a little is caught up. */
export const mostSteps = 6;

/** A component's place in the lists of the frame loop, from one enabling to the next disabling. */
export interface Seat {
  component: Component;
  left: boolean;
}

/** What nodes, timers and the frame loop share. Only the engine itself uses this. */
export const runtime = {
  /** Steps taken so far; inside a step, the number of the running one. */
  step: 0,
  inStep: false,
  depth: 0,
  deferred: [] as (() => void)[],
  /** Enabled, `start` not called yet. */
  starting: [] as Seat[],
  updating: [] as Seat[],
  late: [] as Seat[],
  /** Nodes that changed since the view last looked; without a view nothing is collected. */
  changed: undefined as Node[] | undefined,
  /** Nodes with a pace of their own; while there are none, nobody walks up the tree for it. */
  paced: 0,
  /** What becomes of an error in a callback: in tests it ends the run. */
  onError: (error: unknown, _from?: object): void => {
    throw error;
  },
};

/**
 * Calls back into the game. An error stays here, so that one broken callback never stops the loop.
 * After the outermost callback of a step has returned, what it deferred runs.
 */
export function callBack<A>(from: object | undefined, fn: (arg: A) => void, arg: A): void {
  runtime.depth++;
  try {
    fn.call(from, arg);
  } catch (error) {
    runtime.onError(error, from);
  } finally {
    runtime.depth--;
  }
  if (runtime.depth === 0 && runtime.inStep) runDeferred();
}

export function runDeferred(): void {
  while (runtime.deferred.length) {
    const fn = runtime.deferred.shift()!;
    runtime.depth++;
    try {
      fn();
    } catch (error) {
      runtime.onError(error);
    } finally {
      runtime.depth--;
    }
  }
}
