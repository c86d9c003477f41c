import { stage } from '../../engine';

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
  private waitsSince?: number;

  constructor(
    private readonly rule: TapRule = 'pairs',
    /** Milliseconds, this one included. */
    private readonly within = 300,
  ) {}

  /** Counts a tap, and answers whether it is a double tap. */
  tap(now = stage.now): boolean {
    const { rule, waitsSince } = this;
    const isDouble = waitsSince !== undefined && now - waitsSince <= this.within + hair;
    if (rule === 'pairs' && isDouble) this.forget();
    else if (!isDouble || rule === 'fromLast') this.waitsSince = now;
    return isDouble;
  }
  /** For what breaks a pair, such as a drag. */
  forget(): void {
    this.waitsSince = undefined;
  }
}
