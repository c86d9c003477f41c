import { gameBundle } from '../../../kits/gameBundle';
import { chargeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({ folder: 'lifeJieMi', levels, level: chargeLevel, texts });
