import type { Point, TouchEvent } from '../../engine';
import { distance } from '../../engine/geometry';
import { TapCounter } from './TapCounter';

/** How far apart fingertips come down that are meant for one spot. */
const spot = 40;

/**
 * A double tap is one tap wherever the second half would cost something that can't be had back, such as a miss or the only
 * use of a key, or would put down what the first half has chosen.
 */
export class OneTap {
  private readonly taps: TapCounter;
  private place?: Point;
  private latest?: TouchEvent['press'];

  constructor(within?: number) {
    this.taps = new TapCounter('fromFirst', within);
  }

  /** Counts a tap, at its start or its end, and answers whether it belongs to the one before it. */
  tap(event: Pick<TouchEvent, 'press' | 'startLocation'>): boolean {
    const { startLocation } = event;
    this.latest = event.press;
    if (!this.place || distance(startLocation, this.place) > spot) this.taps.forget();
    const isSecond = this.taps.tap(event);
    if (!isSecond) this.place = startLocation;
    return isSecond;
  }
  /**
   * Where a tap chooses a holder and the next one there lets go of it: whether this tap only repeats the one that has just
   * chosen it. Any other is meant, however quickly it comes: who has put a run down may go on from there at once.
   */
  repeatsChoice(event: Pick<TouchEvent, 'press' | 'startLocation'>, isChosen: boolean): boolean {
    if (!isChosen) this.forget();
    return this.tap(event);
  }
  /** Whether no finger has come down since this one: what was chosen after it is not its own to put down. */
  isLatest({ press }: Pick<TouchEvent, 'press'>): boolean {
    return press === this.latest;
  }
  /** For taps that may come as quickly as they like. */
  forget(): void {
    this.taps.forget();
  }
}

/**
 * Where taps take pieces, the second half of a double tap would take what lies behind. The wait is shorter: quick players
 * take one after the other from one place, and would lose every second tap.
 */
export class OneTake extends OneTap {
  constructor() {
    super(120);
  }
}
