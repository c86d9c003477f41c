import { levelRecords } from '../../../flow/levelRecords';
import { tipOf } from '../common/oneShot/plan';
import { course } from './course';

const praise = ['打板入筐，漂亮！', '小熊的手感真好！', '这一球太精彩啦！'];

export const FunnyBallShootLevelConfigJson = levelRecords({ folder: 'funnyBallShoot' }, '202401-202410', (level) => ({
  successTip: praise[(level - 1) % praise.length],
  gameTip: tipOf(course[level - 1], '篮筐'),
}));

export default { gameType: 24, config: FunnyBallShootLevelConfigJson, task: '只有一球，反弹投进篮筐' };
