import { gameBundle } from '../../../kits/gameBundle';
import { spiderRoot, spiderStage } from './level';
import levels from './levels.json';
import { spiderWords } from './words';

/** Spider: build runs from king to ace. */
export default gameBundle({
  folder: 'spiderCard',
  levels,
  level: spiderStage,
  root: spiderRoot,
  words: spiderWords,
});
