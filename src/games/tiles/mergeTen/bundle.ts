import { gameBundle } from '../../../kits/gameBundle';
import { goodScore, tenBot } from './bot';
import { mergeTenLevel } from './level';
import levels from './levels.json';

/** Frame tiles that add up to ten, against the clock. */
export default gameBundle({
  folder: 'mergeTen',
  levels,
  level: mergeTenLevel,
  bot: tenBot,
  goal: goodScore,
});
