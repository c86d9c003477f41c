import { levelRecords } from '../../../flow/catalogue/levelRecords';

export const BurrowSwitchLevelConfigJson = levelRecords({ folder: 'burrowSwitch' }, '57001-57010');

export default { gameType: 69, config: BurrowSwitchLevelConfigJson, task: '点洞翻开十字，让动物都探头' };
