import { levelRecords } from '../../../flow/levelRecords';

export const CutFeedLevelConfigJson = levelRecords({ folder: 'cutFeed' }, '15001-15002,15004-15026');

export default { gameType: 7, config: CutFeedLevelConfigJson };
