import { gameBundle } from '../../../kits/gameBundle';
import { type PavingLevel, pavingLevel, swingAnswer } from '../common/paving/level';
import levels from './levels.json';

/** Cut the earth above a gap so that it falls in and fills it. */
export default gameBundle({
  folder: 'cutPaving',
  levels,
  level: pavingLevel,
  texts: (_level, _prefabId, board: PavingLevel) => ({ ...swingAnswer(board) }),
  tips: true,
  tune: 'bgm2',
});
