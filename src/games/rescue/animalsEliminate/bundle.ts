import { gameBundle } from '../../../kits/gameBundle';
import { trackRoot, trackStage } from './level';
import levels from './levels.json';
import { trackWords } from './words';

/** Send animals onto the track; three alike leave it. */
export default gameBundle({ folder: 'saveAnimals', levels, level: trackStage, root: trackRoot, words: trackWords });
