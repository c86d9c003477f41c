/*
 * Joins level data, level builder, texts and sounds into the game's bundle. Sounds are keyed by
 * pathOf, the same function that play and stop use, so that a request by name finds its entry.
 */
import { music } from '../../../art/music/music';
import { effect } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { shopLevel } from './level';
import levels from './levels.json';
import { pathOf } from './sounds';

/** Cut three shares that sell well enough. */
export default gameBundle({
  folder: 'cutMaster',
  levels,
  level: shopLevel,
  tips: true,
  texts: () => ({ successTip: '你真是一个商业天才！', gameTip: '将商品切割成3份，分别放入不同的价格区' }),
  tune: false,
  more: {
    sound: {
      [pathOf('bgm')]: music('market', 'cutMaster'),
      ...Object.fromEntries((['qiege', 'fang', 'zhangqian'] as const).map((name) => [pathOf(name), effect(name)!])),
    },
  },
});
