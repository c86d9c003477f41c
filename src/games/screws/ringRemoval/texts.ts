import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import levels from './levels.json';

interface Clasps {
  holders: { owner?: number }[];
}
/** A clasp that belongs to no ring lets go only when all that it holds are open. */
const hasFreeClasp = (prefabId: number) =>
  (levels as unknown as Record<number, Clasps>)[prefabId].holders.some(({ owner }) => owner === undefined);

export const texts: LevelWords = (level, prefabId) => ({
  successTip: '你太聪明了！',
  gameTip: level > 10 ? '旋转没有锁扣的环缺口到锁扣位置，逐个解开有锁扣的环。' : '',
  ...(hasFreeClasp(prefabId) && { gameAnswer: '黄锁扣要每个环都对准。' }),
});
