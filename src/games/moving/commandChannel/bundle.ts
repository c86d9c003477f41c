import { gameBundle } from '../../../kits/gameBundle';
import { channelRoot, channelStage, channelWords } from './level';
import levels from './levels.json';

/** Send the ships off along their arrows, one after the other. */
export default gameBundle({
  folder: 'commandChannel',
  levels,
  level: channelStage,
  root: channelRoot,
  words: channelWords,
});
