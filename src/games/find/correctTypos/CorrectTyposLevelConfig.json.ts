import { levelRecords } from '../../../flow/levelRecords';

const praise = ['批改得又快又准！', '错别字都逃不过你的眼睛！', '你的语文功底真扎实！'];

export const CorrectTyposLevelConfigJson = levelRecords({ folder: 'correctTypos' }, '208901-208910', (level) => ({
  successTip: praise[(level - 1) % praise.length],
  gameTip: '',
}));

export default { gameType: 89, config: CorrectTyposLevelConfigJson, task: '点一点写错的字' };
