import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { applianceNames, starOf, trickOf } from './things';

const tasks: Record<number, string> = {
  94008: '插不下？送走一个吧',
  94021: '搓一搓，猪鼻子像什么？',
  94022: '插排放反了，双击试试',
  // A festival list plays these before its players have met the game and its tricks.
  94043: '先给插排通电，大插头隔开插',
  94044: '插排放反了，双击试试',
  94045: '搓一搓，猪鼻子像什么？',
  94047: '插不下？送走一个吧',
};

/** Where one has to be sent away, not all of them get power. */
const inTheRoom = '让屋里的电器都通上电';

export const texts: LevelWords = (_, prefabId) => ({
  successTip: ['屋里通电啦！', '插得刚刚好！', '屋里热闹起来啦！', '这插法真巧！'],
  gameTip: {
    plain: '先给插排通上电，\n再把电器插到插排上。',
    swipe: `把蓝色的${applianceNames[starOf(prefabId)]}向右滑走，\n再插好其他电器。`,
    rub: '来回搓蓝色的小猪，\n等它变成插座再接上电器。',
    turn: '双击绿色的插排让它翻个面，\n再接上电器。',
  }[trickOf(prefabId)],
  task: tasks[prefabId] ?? (trickOf(prefabId) === 'swipe' ? inTheRoom : undefined),
});
