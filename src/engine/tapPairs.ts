import { assign } from './assign';
import type { Point } from './math';
import type { Node } from './node';
import { mostSteps, runtime } from './runtime';

/** Between two taps of a pair: milliseconds in which the screen shows what the first one did, and units. */
const [pause, distance] = [350, 40];

interface Lift {
  location: Point;
  surface?: Node;
  /** From when on the player has seen what it did, as far as is known. */
  time: number;
  step: number;
  isSeen?: boolean;
}

/**
 * Whoever taps twice means what lay there at first. The second half of a quick pair is none on another surface, which the
 * first half has brought.
 */
export class TapPairs {
  private last?: Lift;

  /** Whether a finger that comes down here, on this surface, brings the second half of such a pair. */
  isEcho(location: Point, time: number, surface?: Node): boolean {
    const before = this.surfaceBefore(location, time);
    return surface !== undefined && before !== undefined && surface !== before;
  }

  lifted(location: Point, time: number, surface?: Node): void {
    // What belongs to no surface only covers the one that was tapped before.
    this.last = { location, surface: surface ?? this.surfaceBefore(location, time), time, step: runtime.step };
  }

  /** The screen has shown what was done so far, or all but what is still on its way. */
  shown(time: number, isWhole: boolean): void {
    const { last } = this;
    if (last && !last.isSeen) assign(last, { time, isSeen: isWhole });
  }

  forget(): void {
    this.last = undefined;
  }

  /** Of the first tap, if this may be the second one. */
  private surfaceBefore({ x, y }: Point, time: number): Node | undefined {
    const { last } = this;
    if (!last || (time - last.time > pause && runtime.step - last.step > mostSteps)) return undefined;
    return Math.hypot(x - last.location.x, y - last.location.y) < distance ? last.surface : undefined;
  }
}
