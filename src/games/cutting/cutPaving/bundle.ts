import { gameBundle } from '../../../kits/gameBundle';
import { cutAnswer, type PavingLevel, pavingLevel } from '../common/paving/level';
import levels from './levels.json';

/** Cut the earth above a gap so that it falls in and fills it. */
export default gameBundle({
  folder: 'cutPaving',
  levels,
  level: pavingLevel,
  texts: (_level, _prefabId, board: PavingLevel) => ({ ...cutAnswer(board) }),
  tips: true,
  tune: 'bgm2',
});
