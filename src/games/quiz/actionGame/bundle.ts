import { gameBundle } from '../../../kits/gameBundle';
import { type ActionLevel, levels } from './levels';
import { texts } from './texts';

/** Small riddles that are solved by touching the right thing. */
export default gameBundle<ActionLevel>({
  folder: 'actionGame',
  levels,
  level: ({ scene }) => scene(),
  texts,
});
