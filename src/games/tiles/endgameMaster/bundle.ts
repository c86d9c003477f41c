import { gameBundle } from '../../../kits/gameBundle';
import { endgameLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { endgameWords } from './words';

export default gameBundle({
  folder: 'endgameMaster',
  levels,
  level: endgameLevel,
  texts,
  words: endgameWords,
  res: { sound: ['手牌弹起音效', '点击出牌音效', '王炸', '炸弹', '顺子', '炸弹特效音效', '要不起'] },
});
