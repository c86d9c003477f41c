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
  words: strokeWords,
  bot: circlingBot,
});
