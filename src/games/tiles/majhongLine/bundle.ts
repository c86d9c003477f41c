import { gameBundle } from '../../../kits/gameBundle';
import { linkBot } from './bot';
import { linkRoot, linkStage } from './level';
import levels from './levels.json';

export default gameBundle({ folder: 'MajhongLine', levels, level: linkStage, root: linkRoot, bot: linkBot });
