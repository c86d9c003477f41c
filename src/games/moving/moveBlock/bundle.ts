import { gameBundle } from '../../../kits/gameBundle';
import { moveBlockLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'moveBlock',
  levels,
  level: moveBlockLevel,
  texts,
  res: { sound: ['chou', 'cuowu'] },
});
