import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['不可思议！', '堪称奇迹！', '无人能及！', '有点东西！', '还不错嘛！'];

export const texts: LevelWords = (level) => ({
  successTip: praise,
  gameTip: level > 5 ? '拖动带数字的格子，多试几次，铺满整张地图' : '',
});
