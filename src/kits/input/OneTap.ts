import type { Point, TouchEvent } from '../../engine';
import { distance } from '../../engine/geometry';
import { TapCounter } from './TapCounter';

/** So far apart fingertips come down that are meant for one spot. */
const spot = 40;

/**
 * A double tap is one tap wherever the second half would cost something that can't be had back, such as a miss or the only
 * use of a key.
 */
export class OneTap {
  private readonly taps: TapCounter;
  private place?: Point;

  /** Pieces that taps take from one place in a row need a shorter wait, or quick players lose every second one. */
  constructor(within?: number) {
    this.taps = new TapCounter('fromFirst', within);
  }

  /** Counts a tap, at its start or its end, and answers whether it belongs to the one before it. */
  tap(event: Pick<TouchEvent, 'press' | 'startLocation'>): boolean {
    const { startLocation } = event;
    if (!this.place || distance(startLocation, this.place) > spot) this.taps.forget();
    const isSecond = this.taps.tap(event);
    if (!isSecond) this.place = startLocation;
    return isSecond;
  }
  /** For taps that may come as quickly as they like. */
  forget(): void {
    this.taps.forget();
  }
}
