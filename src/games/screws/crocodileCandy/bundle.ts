import { gameBundle } from '../../../kits/gameBundle';
import { candyLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'crocodileCandy',
  levels,
  level: candyLevel,
  texts,
  tips: true,
  res: { sound: ['chou', 'bianse', 'baozha', 'chi', 'xiaoshi', 'shengli', 'shibai'] },
});
