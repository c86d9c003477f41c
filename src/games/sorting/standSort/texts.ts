/*
 * Holds the praises for a success and the tip on how to play.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praises = ['精彩的表演！', '站得真稳！', '全场鼓掌！'];

export const texts: LevelWords = () => ({
  successTip: praises,
  gameTip: '点一面鼓，叫起顶上的动物，\n再点另一面，站到同伴头上，\n同伴到齐就行，不用站满。',
});
