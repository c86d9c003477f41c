import { gameBundle } from '../../../kits/gameBundle';
import { dartRoot, dartStage, dartWords } from './level';
import levels from './levels.json';

/** Throw each dart at balloons of its colour only. */
export default gameBundle({
  folder: 'DartBalloon',
  levels,
  level: dartStage,
  root: dartRoot,
  words: dartWords,
});
