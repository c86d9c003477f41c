import type { TouchEvent } from '../../engine';

/**
 * How taps make double taps.
 * - `pairs`: a double tap uses both taps up; a late second tap begins a new pair.
 * - `fromFirst`: every tap soon enough after the first one is a double tap.
 * - `fromLast`: every tap soon enough after the one before it is a double tap.
 */
export type TapRule = 'pairs' | 'fromFirst' | 'fromLast';

/** Steps of a sixtieth of a second don't add up exactly. */
const hair = 0.001;

/** Tells double taps. What counts as a tap is its owner's matter. */
export class TapCounter {
  private first?: TouchEvent['press'];

  constructor(
    private readonly rule: TapRule = 'pairs',
    /** Milliseconds from the lift of the one tap to the touch of the other, this one included. */
    private readonly within = 300,
  ) {}

  /** Counts a tap, at its start or its end, and answers whether it is a double tap. */
  tap({ press }: Pick<TouchEvent, 'press'>): boolean {
    const { rule, first } = this;
    const isDouble = first !== undefined && press.from - first.until <= this.within + hair;
    if (rule === 'pairs' && isDouble) this.forget();
    else if (!isDouble || rule === 'fromLast') this.first = press;
    return isDouble;
  }
  /** For what breaks a pair, such as a drag. */
  forget(): void {
    this.first = undefined;
  }
}
