import { gameBundle } from '../../../kits/gameBundle';
import { mjongComposeLevel } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'mjongCompose',
  levels,
  level: mjongComposeLevel,
  res: {
    sound: [
      'putton',
      '麻将',
      'cuowu',
      'danpaifanghao',
      '发牌',
      '洗牌',
      'xiaowan',
      'dangexiaochu',
      'kaiqicaowei',
      'xiaomubiao',
      'paifangda',
      'yanhua',
    ],
  },
});
