import { gameBundle } from '../../../kits/gameBundle';
import { tangleSounds } from '../common/loops/tangleLevel';
import { handKnotLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Take the ropes off, the uppermost first. */
export default gameBundle({ folder: 'handKnot', levels, level: handKnotLevel, texts, res: { sound: tangleSounds } });
