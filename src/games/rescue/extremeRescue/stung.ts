import { droop, flinch } from '../../../art/figures/motions';
import type { Motion } from '../../../engine';

const blow = 0.25;

/** One start at the sting, then misery; it is played as a loop. */
export const stung: Motion = {
  seconds: flinch.seconds / blow,
  pose: (t, part) => (t < blow ? flinch.pose(t / blow, part) : droop.pose((t - blow) / (1 - blow), part)),
};
