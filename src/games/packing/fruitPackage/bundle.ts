import { packingBundle } from '../../../kits/packingGrid/stage';
import { fruitStage, game } from './level';
import levels from './levels.json';

export default packingBundle(game, levels, fruitStage);
