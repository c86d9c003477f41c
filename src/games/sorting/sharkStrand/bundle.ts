import { PackingGameLogic } from '../../../kits/packingGrid/PackingGameLogic';
import { packingBundle } from '../../../kits/packingGrid/stage';
import { looks } from './art';
import levels from './levels.json';
import { SharkStrandGameRootLogic } from './SharkStrandGameRootLogic';
import { settings } from './settings';

export default packingBundle(
  { folder: 'sharkStrand', logic: PackingGameLogic, root: SharkStrandGameRootLogic, settings, looks },
  levels,
);
