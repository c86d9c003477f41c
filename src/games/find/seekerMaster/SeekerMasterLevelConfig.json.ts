import { levelRecords } from '../../../flow/levelRecords';

const praise = ['一个也没漏掉，真细心！', '好一双火眼金睛！', '再乱的地方也难不倒你！'];

export const SeekerMasterLevelConfigJson = levelRecords({ folder: 'seekerMaster' }, '208101-208110', (level) => ({
  successTip: praise[(level - 1) % praise.length],
  gameTip: '',
}));

export default { gameType: 81, config: SeekerMasterLevelConfigJson, task: '看清题目，把它们都点出来' };
