import { levelRecords } from '../../../flow/levelRecords';

export const BallSeparateLevelConfigJson = levelRecords(
  { folder: 'ballSeparate' },
  '25001-25004,25034-25037,25005-25008,25038-25041,25051-25055,25066-25070,25081-25085,25056-25060,25091-25161,25167-25171,25162-25166',
);

export default { gameType: 17, config: BallSeparateLevelConfigJson };
