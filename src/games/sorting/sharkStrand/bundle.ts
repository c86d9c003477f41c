import { PackingGameLogic } from '../../../kits/packingGrid/PackingGameLogic';
import { packingBundle } from '../../../kits/packingGrid/stage';
import { looks } from './art';
import levels from './levels.json';
import { SharkStrandGameRootLogic } from './SharkStrandGameRootLogic';
import { settings } from './settings';

/** Bring the stranded sharks to the boat of their colour. */
export default packingBundle(
  {
    folder: 'sharkStrand',
    aim: '把鲨鱼送上同色的船',
    logic: PackingGameLogic,
    root: SharkStrandGameRootLogic,
    settings,
    looks,
  },
  levels,
);
