import { stageRecords } from '../../../flow/levelRecords';

export const CommandChannelLevelConfigJson = stageRecords(
  { folder: 'commandChannel', bundle: 'bundleCommandChannel' },
  '1-10',
);

export default { gameType: 146, config: CommandChannelLevelConfigJson };
