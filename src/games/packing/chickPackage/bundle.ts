import { PackingGameLogic } from '../../../kits/packingGrid/PackingGameLogic';
import { packingBundle } from '../../../kits/packingGrid/stage';
import { looks } from './art';
import { ChickPackageRootLogic } from './ChickPackageRootLogic';
import levels from './levels.json';
import { settings } from './settings';

/** Load the chicks onto the car of their colour. */
export default packingBundle(
  { folder: 'chick', aim: '把小鸡送上同色的车', logic: PackingGameLogic, root: ChickPackageRootLogic, settings, looks },
  levels,
);
