import { gameBundle } from '../../../kits/gameBundle';
import { sharkRescueLevel, sharkTip } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { words } from './words';

/** Push the sharks aside, and steer the submarine out. */
export default gameBundle({
  folder: 'sharkRescue',
  levels,
  level: sharkRescueLevel,
  texts,
  tips: sharkTip,
  words,
});
