import { gameBundle } from '../../../kits/gameBundle';
import { numLineLevel } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'numLine',
  levels,
  level: numLineLevel,
  texts: () => ({ successTip: '一笔连完，一个也没落下！' }),
  tips: true,
  res: { sound: ['shengli', 'lianxian', 'cuowu'] },
});
