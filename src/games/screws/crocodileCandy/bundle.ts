import { gameBundle } from '../../../kits/gameBundle';
import { candyLevel, candyTip } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pull the pins, and feed the crocodile coloured candy. */
export default gameBundle({
  folder: 'crocodileCandy',
  levels,
  level: candyLevel,
  texts,
  tips: candyTip,
});
