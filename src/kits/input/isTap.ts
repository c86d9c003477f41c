import type { TouchEvent } from '../../engine';
import { distance } from '../../engine/geometry';

/** Whether a touch has ended where it began: so far a fingertip rolls. */
export const isTap = ({ location, startLocation, interrupted }: TouchEvent): boolean =>
  !interrupted && distance(location, startLocation) <= 10;
