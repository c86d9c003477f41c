import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({
  successTip: ['真是天才！', '大家都吃上啦！', '一滑就到位！'],
  gameTip: '滑动屏幕使角色移动至他们需要的终点！将挡路的阻碍挪开。',
});
