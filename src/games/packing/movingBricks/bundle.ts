import { PackingGameLogic } from '../../../kits/packingGrid/PackingGameLogic';
import { packingBundle } from '../../../kits/packingGrid/stage';
import { looks } from './art';
import levels from './levels.json';
import { MovingBricksGameRootLogic } from './MovingBricksGameRootLogic';
import { settings } from './settings';

/** Load the bricks onto the cart of their colour. */
export default packingBundle(
  {
    folder: 'movingBricks',
    aim: '把砖块装上同色的车',
    logic: PackingGameLogic,
    root: MovingBricksGameRootLogic,
    settings,
    looks,
  },
  levels,
);
