import { levelRecords } from '../../../flow/levelRecords';

export const FindFaultLevelConfigJson = levelRecords(
  { folder: 'findFault' },
  '20001,20003-20005,20008-20009,20011-20013,20015-20019,20021-20032,20038-20147,20153-20259',
);

export default { gameType: 12, config: FindFaultLevelConfigJson };
