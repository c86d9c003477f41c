import { gameBundle } from '../../../kits/gameBundle';
import { digRescueLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Dig a channel for the water. */
export default gameBundle({
  folder: 'digRescue',
  levels,
  level: digRescueLevel,
  texts,
  tips: 'lasting',
});
