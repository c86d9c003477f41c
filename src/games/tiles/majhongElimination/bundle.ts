import { gameBundle } from '../../../kits/gameBundle';
import { tripleBot } from '../common/mahjong/tripleBot';
import { eliminationRoot, eliminationStage } from './level';
import levels from './levels.json';

/** Take tiles from a heap; three alike vanish. */
export default gameBundle({
  folder: 'majongElimination',
  levels,
  level: eliminationStage,
  root: eliminationRoot,
  bot: tripleBot,
});
