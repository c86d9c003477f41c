import { gameBundle } from '../../../kits/gameBundle';
import { circlingBot } from '../common/circleCat/CircleCatLogic';
import { strokeWords } from './circle/level';
import { fillBoxLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Close the wolf's ways with a few obstacles. */
export default gameBundle({
  folder: 'fillBox',
  levels,
  texts,
  level: fillBoxLevel,
  tips: 'lasting',
  // A runner answers every move, but for a stroke round him.
  hasTip: (level) => 'map' in level || Boolean(level.strokes),
  words: strokeWords,
  bot: circlingBot,
});
