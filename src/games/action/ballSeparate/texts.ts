/*
 * Supplies the same winning phrases for each level, and a digging tip that stays empty where
 * `hasPicture` holds.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const hasPicture = (prefabId: number) => prefabId <= 25008 || (prefabId >= 25157 && prefabId <= 25161);

export const texts: LevelWords = (_level, prefabId) => ({
  successTip: ['小球都到家啦！', '这条路挖得真妙！', '一路滚回家，漂亮！', '挖土小能手就是你！'],
  gameTip: hasPicture(prefabId)
    ? ''
    : '先想好顺序和路线：\n从下往上挖，最后放球。\n两条路要交叉时，先挖斜的，\n等球到家再挖直的。',
});
