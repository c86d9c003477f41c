import { gameBundle } from '../../../kits/gameBundle';
import { mergeBot } from '../../../kits/merge/bot';
import { coinComposeLevel } from './level';
import levels from './levels.json';
import { PokerComposeSystem } from './PokerComposeSystem';

export default gameBundle({
  folder: 'coinCompose',
  levels,
  bot: mergeBot(PokerComposeSystem, 1),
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
