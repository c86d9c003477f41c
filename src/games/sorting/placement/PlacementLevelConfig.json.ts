import { stageRecords } from '../../../flow/catalogue/levelRecords';

export const PlacementLevelConfigJson = stageRecords({ folder: 'placement', bundle: 'bundlePlacement' }, '1-6');

export default { gameType: 175, config: PlacementLevelConfigJson };
