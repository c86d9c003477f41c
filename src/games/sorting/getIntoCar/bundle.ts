import { packingBundle } from '../../../kits/packingGrid/stage';
import { looks } from './art';
import { GetIntoCarGameLogic } from './GetIntoCarGameLogic';
import { GetIntoCarGameRootLogic } from './GetIntoCarGameRootLogic';
import levels from './levels.json';
import { settings } from './settings';

/** Bring the guests to the car of their colour. */
export default packingBundle(
  {
    folder: 'getIntoCar',
    aim: '请殿下坐上同色的车',
    logic: GetIntoCarGameLogic,
    root: GetIntoCarGameRootLogic,
    settings,
    looks,
  },
  levels,
);
