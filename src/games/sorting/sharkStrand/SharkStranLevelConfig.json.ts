import { stageRecords } from '../../../flow/levelRecords';

export const SharkStrandLevelConfigJson = stageRecords({ folder: 'sharkStrand', bundle: 'bundleSharkStrand' }, '1-10');

export default { gameType: 160, config: SharkStrandLevelConfigJson };
