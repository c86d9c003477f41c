import { gameBundle } from '../../../kits/gameBundle';
import { firstRound, mergeBot } from '../common/compose/bot';
import { mjongComposeLevel } from './level';
import levels from './levels.json';
import { MjongComposeSystem } from './MjongComposeSystem';

/** Sort the tiles on their racks, and merge full ones into the next value. */
export default gameBundle({
  folder: 'mjongCompose',
  levels,
  bot: mergeBot(MjongComposeSystem),
  goal: firstRound(MjongComposeSystem),
  level: mjongComposeLevel,
});
