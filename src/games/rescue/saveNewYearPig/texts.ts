import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({
  successTip: ['小猪平平安安过大年！', '栅栏摆得正是地方！', '屠夫白跑一趟！', '小猪给你拜年啦！'],
});
