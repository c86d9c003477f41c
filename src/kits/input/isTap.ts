import type { Point, TouchEvent } from '../../engine';
import { distance } from '../../engine/geometry';
import { tremor } from '../../engine/units';

const endsNear = ({ location, startLocation, interrupted }: TouchEvent, reach: number): boolean =>
  !interrupted && distance(location, startLocation) <= reach;

/** Whether a touch has ended where it began, but for the rolling of a fingertip. */
export const isTap = (event: TouchEvent): boolean => endsNear(event, tremor);

/** How far a tap slides at most, on whatever it came down on. */
const slip = 40;

/**
 * Whether a finger only tapped, however it slid: one that comes back to where it began has drawn a stroke. Ask wherever
 * the end of a stroke decides a level; a tap decides nothing. Where a short stroke counts too, name a shorter `reach`.
 */
export const isMereTap = (event: TouchEvent, reach = slip): boolean => endsNear(event, reach) && event.strayed <= reach;

/**
 * The same for a line that doesn't follow its finger everywhere, as where it waits at a wall: of such a stroke only the
 * points that were drawn count, in whatever space.
 */
export const isMereDot = (event: TouchEvent, drawn: readonly Point[], reach = slip): boolean =>
  endsNear(event, reach) && drawn.every((point) => distance(point, drawn[0]) <= reach);

/** Whether a finger went from one place to another: where taps mean something too, the next piece may begin close by. */
export const isDrag = ({ location, startLocation, interrupted }: TouchEvent, reach = slip): boolean =>
  !interrupted && distance(location, startLocation) > reach;

/** What a touch means: a tap the place where the finger came down before it rolled, a drag the one where it ended. */
export const placeOf = (event: TouchEvent): Point => (isTap(event) ? event.startLocation : event.location);
