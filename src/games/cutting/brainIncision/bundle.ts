import { gameBundle } from '../../../kits/gameBundle';
import { incisionLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** So many pieces with so few straight cuts. */
export default gameBundle({
  folder: 'brainIncision',
  levels,
  level: incisionLevel,
  texts,
  tips: true,
});
