import { gameBundle } from '../../../kits/gameBundle';
import { adviceBot } from '../common/shop/parts';
import { FlowerEliminationGameLogic } from './FlowerEliminationGameLogic';
import { flowerRoot, flowerStage } from './level';
import levels from './levels.json';

/** Pick flowers from the heap; three alike fill a pot. */
export default gameBundle({
  folder: 'flowerElimination',
  levels,
  level: flowerStage,
  root: flowerRoot,
  bot: adviceBot(FlowerEliminationGameLogic),
});
