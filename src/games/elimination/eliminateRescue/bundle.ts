import { gameBundle } from '../../../kits/gameBundle';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { rescueLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { tipMoves } from './tip';
import { rescueBot, rescueWords } from './words';

/** Clear away blocks to bring somebody safely to the ground. */
export default gameBundle({
  folder: 'eliminateRescue',
  levels,
  level: rescueLevel,
  tips: (level, data) => tipPicture(level, tipMoves(data), rescueWords),
  texts,
  words: rescueWords,
  bot: rescueBot,
});
