import { gameBundle } from '../../../kits/gameBundle';
import { linkBot } from './bot';
import { linkRoot, linkStage } from './level';
import levels from './levels.json';

/** Join two tiles alike by a line with at most two turns. */
export default gameBundle({ folder: 'MajhongLine', levels, level: linkStage, root: linkRoot, bot: linkBot });
