import { gameBundle } from '../../../kits/gameBundle';
import { adviceBot } from '../common/shop/parts';
import { HotPotEliminationGameLogic } from './HotPotEliminationGameLogic';
import { hotPotRoot, hotPotStage } from './level';
import levels from './levels.json';

/** Fill the hot pots with three foods alike. */
export default gameBundle({
  folder: 'hotPotElimination',
  levels,
  level: hotPotStage,
  root: hotPotRoot,
  bot: adviceBot(HotPotEliminationGameLogic),
});
