import { gameBundle } from '../../../kits/gameBundle';
import { kongBot } from './bot';
import { kongRoot, kongStage } from './level';
import levels from './levels.json';

/** Move the tiles until four alike stand together. */
export default gameBundle({ folder: 'GSKH', levels, level: kongStage, root: kongRoot, bot: kongBot });
