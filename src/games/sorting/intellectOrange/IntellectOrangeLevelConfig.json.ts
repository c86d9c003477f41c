import { levelRecords } from '../../../flow/levelRecords';

const praises = ['算得真准！', '满分！', '数学小天才！'];

export const IntellectOrangeLevelConfigJson = levelRecords({ folder: 'intellectOrange' }, '202801-202810', (level) => ({
  successTip: praises[(level - 1) % praises.length],
  task: '放完橘子，四边一样多',
  gameTip: '角上的盒子两边都算：\n橘子不够，就多放角上，\n橘子太多，就从角上挪走。',
}));

export default { gameType: 28, config: IntellectOrangeLevelConfigJson };
