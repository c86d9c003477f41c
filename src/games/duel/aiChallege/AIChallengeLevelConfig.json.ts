import { stageRecords } from '../../../flow/levelRecords';

const leave = (count: number) => `每次拿完，让剩下的\n正好是${count}的倍数。\n最后给对方留${count}个就赢！`;

export const AIChallengeLevelConfigJson = stageRecords(
  { folder: 'aIChallenge', bundle: 'bundleAIChallenge' },
  '1-12',
  (level) => ({
    gameTip: level === 1 ? '先拿2个，再和对方\n每轮一起凑满4个。\n皇冠就是你的了！' : leave(level <= 3 ? 4 : 3),
    gameTip2: leave(level <= 3 ? 4 : 3),
  }),
);

export default { gameType: 117, config: AIChallengeLevelConfigJson, task: '轮流拿，拿到皇冠就赢' };
