import { stage } from './stage';
import type { Action } from './tween';

/** Who comes down here again so soon only finishes a double tap: milliseconds and units. */
const [pairPause, pairDistance] = [300, 40];

/** A leg of a tween that another touch shortens, but not below its least length. Both are given in steps. */
class Standing implements Action {
  private stood!: number;
  private isHurried!: boolean;
  /** The touch that has brought it about. */
  private cause?: typeof stage.touches.latest;

  constructor(
    private readonly least: number,
    readonly length: number,
  ) {
    this.reset();
  }
  reset(): void {
    this.stood = 0;
    this.isHurried = false;
    this.cause = stage.touches.latest;
  }
  advance(steps: number): number {
    this.stood += steps;
    this.isHurried ||= this.isTouched();
    const over = this.stood - (this.isHurried ? this.least : this.length);
    return over >= -0.000001 ? Math.min(steps, Math.max(0, over)) : -1;
  }

  /** The second half of a double tap is no other touch, as long as it draws no stroke. */
  private isTouched(): boolean {
    const { cause } = this;
    const { latest } = stage.touches;
    if (!latest || latest === cause) return false;
    if (!cause || latest.press.from - cause.press.until > pairPause) return true;
    const apart = Math.hypot(latest.start.x - cause.start.x, latest.start.y - cause.start.y);
    return Math.max(apart, latest.strayed, cause.strayed) > pairDistance;
  }
}

/**
 * For words that come and go, `tween(node).then(stand(1, 2))`: they stand for `most` seconds. Whoever touches the screen
 * meanwhile goes on, and words that stayed would seem to speak of his next move: then they go after `least` seconds.
 */
export const stand = (least: number, most: number) => ({
  legs: [new Standing(60 * least, 60 * Math.max(least, most))],
});

/** Seconds that it takes to read a text: its Chinese letters, numbers and words count. */
export function readingTime(text: string): number {
  const letters = text.match(/[\u4e00-\u9fff]|\d+|[a-z]+/gi)?.length ?? 0;
  return letters && 0.6 + letters / 6;
}

/** The same for words that stand until they can have been read. */
export const untilRead = (least: number, text = '') => stand(least, readingTime(text));
