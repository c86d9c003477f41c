/*
 * Lets the shared knife line finish the touch first, then hands its place to onTap if it was a
 * mere tap, so the game can answer taps as well as strokes.
 */
import type { Point, TouchEvent } from '../../../engine';
import { tremor } from '../../../engine/units';
import { isMereTap } from '../../../kits/input/isTap';
import { KnifeLine } from '../common/ropes/KnifeLine';
import { CRWMWearMatchEvent } from './CRWMWearMatchEvent';

export class CRWMDrawLogic extends KnifeLine {
  /** Hears of taps, which cut nothing. */
  onTap?: (at: Point) => void;
  protected readonly answer = CRWMWearMatchEvent.LineCutRope;

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (isMereTap(event, tremor)) this.onTap?.(event.location);
  }
}
