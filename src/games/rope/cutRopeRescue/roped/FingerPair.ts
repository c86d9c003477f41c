import type { Point, TouchEvent } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { roll } from '../../../../engine/units';

interface Finger {
  at: Point;
  /** Where it was when the last finger came down or the pair last did something. */
  from: Point;
  /** It came down where lines begin. */
  isAmongLines: boolean;
}

/** How far the two must part or close. */
const threshold = 100;

const gone = ({ from, at }: Finger) => distance(from, at);

/** Two fingers that part or close, at any slant. A third one, wherever it rests, holds the phone. */
export class FingerPair {
  private readonly fingers = new Map<number, Finger>();

  add({ id, location: at }: TouchEvent, isAmongLines: boolean): void {
    this.fingers.set(id, { at, from: at, isAmongLines });
    this.beginAnew();
  }
  drop({ id }: TouchEvent): void {
    this.fingers.delete(id);
  }

  /** Answers by how much they have parted, once that is enough; less than nothing if they have closed. */
  move({ id, location }: TouchEvent): number {
    const finger = this.fingers.get(id);
    if (finger) finger.at = location;
    const [a, b] = [...this.fingers.values()].sort((one, other) => gone(other) - gone(one));
    if (!b || ((a.isAmongLines || b.isAmongLines) && gone(b) <= roll)) return 0;
    const change = distance(a.at, b.at) - distance(a.from, b.from);
    if (Math.abs(change) <= threshold) return 0;
    this.beginAnew();
    return change;
  }

  private beginAnew(): void {
    for (const finger of this.fingers.values()) finger.from = finger.at;
  }
}
