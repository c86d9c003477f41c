import { gameBundle } from '../../../kits/gameBundle';
import { funnyDrawPinLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pull the pins in the order that gives the fish its water. */
export default gameBundle({
  folder: 'funnyDrawPin',
  levels,
  level: funnyDrawPinLevel,
  texts,
  tips: true,
});
