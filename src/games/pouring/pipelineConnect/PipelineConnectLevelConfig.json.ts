import { levelRecords } from '../../../flow/levelRecords';

export const PipelineConnectLevelConfigJson = levelRecords({ folder: 'pipelineConnect' }, '17001-17020,17091');

export default { gameType: 9, config: PipelineConnectLevelConfigJson };
