import { type LevelRecord, levelRecords } from '../../../flow/levelRecords';
import { ideaOf, tasks, tipOf } from './ideas';

const usual = '太棒了，救出来啦！';
const praises = [
  '刀法如神！',
  '一刀就够，厉害！',
  '眼光真准！',
  '干净利落！',
  '坏蛋落水啦！',
  '英雄就是你！',
  '聪明的一刀！',
  '稳稳拿下！',
  '朋友们为你欢呼！',
  '这都难不倒你！',
  '切得漂亮！',
  '有勇有谋！',
  '妙极了！',
  '心细手稳！',
  '大获全胜！',
  '谁也拦不住你！',
  '真是好办法！',
];

const kind = 2;
/** Levels after which this game recommends itself. */
const pushed = [10004, 10008, 10010, 10016, 10106];
/** Festivals play these too. */
const isFestive = (prefabId: number) =>
  (prefabId >= 10227 && prefabId <= 10232) || (prefabId >= 10239 && prefabId <= 10244);

export const RecaptureQYLevelConfigJson = levelRecords(
  { folder: 'recaptureQY' },
  '10001-10060,10062-10063,10065-10068,10070-10072,10074-10080,10082-10084,10086-10093,10095-10114,10135-10144,10115-10134,10145-10226,10233-10238,10245-10264,10227-10232,10239-10244,10265-10269',
  (level, prefabId): Partial<LevelRecord> => {
    const gameTip = prefabId === 10106 ? '' : tipOf(level);
    return {
      successTip: level % 3 ? usual : praises[(level / 3) % praises.length],
      task: tasks[ideaOf(level)],
      ...(gameTip !== undefined && { gameTip }),
      ...(pushed.includes(prefabId) && { push: kind }),
      ...(isFestive(prefabId) && { gameType: kind }),
    };
  },
);

export default { gameType: kind, config: RecaptureQYLevelConfigJson };
