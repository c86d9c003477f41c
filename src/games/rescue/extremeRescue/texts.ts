/*
 * Chooses a level's words by what is on its board: several players add a task line, and hives and
 * bombs change the answer.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { RescueLevel } from './level';

export const texts: LevelWords<RescueLevel> = (_level, _prefabId, { players, hives, bombs }) => ({
  ...(players.length > 1 && { task: '画一条线，撑过5秒' }),
  successTip: ['好险！多亏有你保护！', '这条线画得真及时！', '稳稳守住啦！', '有你在，真安心！'],
  gameTip: '松手后线会掉下来，\n要让它站稳或挂住。',
  gameAnswer: hives ? `别给蜜蜂${bombs ? '和炸弹' : ''}留缝。` : '接住掉下来的伙伴，别让它落水。',
});
