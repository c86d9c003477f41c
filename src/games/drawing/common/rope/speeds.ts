import { lengthOf } from '../../../../engine/geometry';
import type { Solution, Spot } from '../../../../kits/replay/solution';

/** The links lie where the finger was sampled, so makers try each stroke from careful to hasty: units a second. */
export const speeds = [240, 480, 800, 1400];

export const drawnAt = (drag: readonly Spot[], speed: number): Solution => [{ drag, for: lengthOf(drag) / speed }];
