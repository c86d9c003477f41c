import { gameBundle } from '../../../kits/gameBundle';
import { powerLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Give power to every appliance. */
export default gameBundle({ folder: 'powerSocket', levels, level: powerLevel, tips: true, texts });
