import type { Point, TouchEvent } from '../../engine';
import { distance } from '../../engine/geometry';
import { tremor } from '../../engine/units';

/** Whether a touch has ended where it began, but for the rolling of a fingertip. */
export const isTap = ({ location, startLocation, interrupted }: TouchEvent): boolean =>
  !interrupted && distance(location, startLocation) <= tremor;

/** What a touch means: a tap the place where the finger came down before it rolled, a drag the one where it ended. */
export const placeOf = (event: TouchEvent): Point => (isTap(event) ? event.startLocation : event.location);
