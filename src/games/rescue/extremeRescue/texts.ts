import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { RescueLevel } from './level';

export const texts: LevelWords<RescueLevel> = (_level, _prefabId, { players }) => ({
  ...(players.length > 1 && { task: '画一条线，撑过5秒' }),
  successTip: ['好险！多亏有你保护！', '这条线画得真及时！', '稳稳守住啦！', '有你在，真安心！'],
  gameTip: '松手后线会掉下来，\n要让它站稳或挂住，\n别给蜜蜂和炸弹留缝。',
});
