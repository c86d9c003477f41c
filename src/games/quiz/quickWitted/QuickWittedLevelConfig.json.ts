import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const QuickWittedLevelConfigJson = levelRecords({ folder: 'quickWitted' }, '39001-39004');

export default { gameType: 49, config: QuickWittedLevelConfigJson, task: '点击放下梯子，一直搭到顶' };
