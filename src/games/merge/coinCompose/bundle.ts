import { gameBundle } from '../../../kits/gameBundle';
import { coinComposeLevel } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'coinCompose',
  levels,
  level: coinComposeLevel,
  res: {
    sound: [
      'putton',
      'cuowu',
      'danpaifanghao',
      'fapai2',
      'xipai',
      'xiaowan',
      'dangexiaochu',
      'kaiqicaowei',
      'xiaomubiao',
      'paifangda',
      'yanhua',
      'dakaichouti',
    ],
  },
});
