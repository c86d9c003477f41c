import { gameBundle } from '../../../kits/gameBundle';
import { bot } from './bot';
import { airdropLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Drop the food so that it lands in the camp. */
export default gameBundle({
  folder: 'airdropRescue',
  levels,
  level: airdropLevel,
  texts,
  bot,
});
