/*
 * Holds the words shown for success and the hint on how to play.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({
  successTip: ['好朋友终于见面啦！', '抱一抱，真开心！', '再远也能在一起！'],
  gameTip: '移动积木，\n先把路铺好再放行，\n让小动物们碰到一起。',
});
