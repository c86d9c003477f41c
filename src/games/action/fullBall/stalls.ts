import { cat } from '../../../art/figures/cast/cat';
import { fox } from '../../../art/figures/cast/fox';
import { hamster } from '../../../art/figures/cast/hamster';
import { panda } from '../../../art/figures/cast/panda';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { GamingData } from '../../../core/app/GamingData';

/** Where the filling is done: the world behind the counter, the colour of its cloth, and who keeps it. */
const stalls = [
  { world: 'shop', cloth: 'berry', keeper: hamster },
  { world: 'park', cloth: 'leaf', keeper: rabbit },
  { world: 'canyon', cloth: 'teal', keeper: fox },
  { world: 'street', cloth: 'orange', keeper: panda },
  { world: 'night', cloth: 'grape', keeper: cat },
] as const;

/** Both stages of a level stand in the same one. */
export const currentStall = () => stalls[(GamingData.curGameLevel - 1) % stalls.length];
