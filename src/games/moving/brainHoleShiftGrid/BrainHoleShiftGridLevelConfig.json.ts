import { levelRecords } from '../../../flow/levelRecords';

export const BrainHoleShiftGridLevelConfigJson = levelRecords(
  { folder: 'brainHoleShiftGrid' },
  '84001-84025,84031,84027-84030,84032-84091,84107-84111,84117-84121,84127-84131,84092-84106,84132-84141',
);

export default { gameType: 101, config: BrainHoleShiftGridLevelConfigJson };
