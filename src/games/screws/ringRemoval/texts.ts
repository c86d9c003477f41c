import type { LevelWords } from '../../../core/catalogue/levelRecords';

interface Clasps {
  holders: { owner?: number }[];
}
/** A clasp that belongs to no ring lets go only when all that it holds are open. */
const hasFreeClasp = ({ holders }: Clasps) => holders.some(({ owner }) => owner === undefined);

export const texts: LevelWords<Clasps> = (level, _prefabId, board) => ({
  successTip: ['你太聪明了！', '环环相扣，全解开啦！', '转得真巧！'],
  gameTip: level > 10 ? '旋转没有锁扣的环缺口到锁扣位置，逐个解开有锁扣的环。' : '',
  ...(hasFreeClasp(board) && { gameAnswer: '黄锁扣要每个环都对准。' }),
});
