import { gameBundle } from '../../../kits/gameBundle';
import { bot } from './bot';
import { responseLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Tap at the right moment. */
export default gameBundle({
  folder: 'responseChallenge',
  levels,
  level: responseLevel,
  texts,
  bot,
});
