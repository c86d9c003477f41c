import { gameBundle } from '../../../kits/gameBundle';
import { rescueLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { rescueTip } from './tip';
import { rescueBot, rescueWords } from './words';

/** Clear away blocks to bring somebody safely to the ground. */
export default gameBundle({
  folder: 'eliminateRescue',
  levels,
  level: rescueLevel,
  tips: rescueTip,
  tipsAtOnce: true,
  texts,
  words: rescueWords,
  bot: rescueBot,
});
