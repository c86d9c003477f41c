import { gameBundle } from '../../../kits/gameBundle';
import { chargeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Charge all phones at once. */
export default gameBundle({ folder: 'lifeJieMi', levels, level: chargeLevel, tips: true, texts });
