import { stageRecords } from '../../../flow/levelRecords';

export const BlocksUpgradeLevelConfigJson = stageRecords({ folder: 'blocks', bundle: 'bundleBlocks' }, '1-18');

export default { gameType: 123, config: BlocksUpgradeLevelConfigJson };
