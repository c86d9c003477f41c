import { packingBundle } from '../../../kits/packingGrid/stage';
import { fruitStage, game } from './level';
import levels from './levels.json';

/** Pack the fruit into its crates. */
export default packingBundle(game, levels, fruitStage);
