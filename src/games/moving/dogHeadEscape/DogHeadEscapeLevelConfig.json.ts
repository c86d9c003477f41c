import { stageRecords } from '../../../flow/levelRecords';

export const DogHeadEscapeLevelConfigJson = stageRecords(
  { folder: 'dogHeadEscape', bundle: 'bundleDogHeadEscape' },
  '1-12',
);

export default { gameType: 154, config: DogHeadEscapeLevelConfigJson };
