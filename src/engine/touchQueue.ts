import { assign } from './assign';
import type { Point } from './math';
import type { Finger, TouchType } from './touchEvent';

/**
 * Milliseconds: no finger makes more than one move in about a sixtieth of a second. Some screens feel it 240 times a
 * second, but rubbing, the ends of strokes and the swing of a list count on the pace of the steps.
 */
const pace = 16;

export interface Spot extends Finger {
  location: Point;
  /** Milliseconds, by the clock of the device where it tells. */
  time: number;
}
export interface Input extends Spot {
  type: TouchType;
  /** For a move: from when on the next one is a move of its own. */
  next: number;
}

/** What the fingers have done since the last step, and which step brings it. */
export class TouchQueue {
  private waiting: Input[] = [];
  /** When the present picture came. */
  private pictureAt = 0;

  put(type: TouchType, id: number, location: Point, time: number): Spot {
    // Moves of other fingers may stand between them.
    const last = this.waiting.findLast((input) => input.id === id);
    // Whatever a browser says, a finger never goes back in time.
    const at = Math.max(time, last?.time ?? time);
    const due = type === 'move' && last?.type === 'move' ? last.next : at;
    if (last && at < due) assign(last, { location, time: at });
    // A screen with a beat of its own keeps the pace on the whole.
    else this.waiting.push({ type, id, location, time: at, next: (at < due + pace ? due : at) + pace });
    return { id, location, time: at };
  }

  /** What the fingers did until then, in order. */
  take(until = Number.POSITIVE_INFINITY): Input[] {
    const later = this.waiting.findIndex(({ time }) => time > until);
    return this.waiting.splice(0, later < 0 ? this.waiting.length : later);
  }

  /**
   * A picture that took long is caught up in several steps. Answers until when each of them takes the touches, so that
   * a finger takes its way as on a quick screen; the last one leaves nothing for the next picture.
   */
  spread(steps: number): number[] {
    this.waiting.sort((a, b) => a.time - b.time);
    const [first, last] = [0, -1].map((at) => this.waiting.at(at)?.time ?? this.pictureAt);
    // After a long gap there are fewer steps than the fingers had time for.
    const span = Math.max((steps * 1000) / 60, last - first);
    // A busy page hears of its fingers late.
    const end = Math.max(last, Math.min(this.pictureAt, first + span));
    // What a piece touches is known a step after its last move: only then is it let go.
    const [held, lift] = this.waiting.slice(-2);
    const settled = lift?.type === 'end' ? held.time : Number.NEGATIVE_INFINITY;
    return Array.from({ length: steps }, (_, i) => {
      if (i === steps - 1) return Number.POSITIVE_INFINITY;
      const until = end - (span * (steps - 1 - i)) / steps;
      return i === steps - 2 ? Math.max(until, settled) : until;
    });
  }

  /** The screen has shown what was done so far. */
  shown(time: number): void {
    this.pictureAt = time;
  }

  clear(): void {
    this.waiting = [];
  }
}
