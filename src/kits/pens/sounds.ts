import { ownSound } from '../../art/sound/sounds';

/** What a game with pens lists in its bundle. */
export const penSounds = [ownSound('slide', 'ba', -3), ownSound('clip', '麻将', 4)];
