import { gameBundle } from '../../../kits/gameBundle';
import { effects, pigGoHomeLevel, pigWords } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'pigGoHome',
  levels,
  level: pigGoHomeLevel,
  tips: true,
  words: pigWords,
  res: { sound: ['猪', '碰撞', 'cuowu', '猪被抓住了'], prefab: effects },
});
