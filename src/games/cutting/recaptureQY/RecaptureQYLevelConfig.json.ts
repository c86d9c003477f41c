import { levelRecords } from '../../../flow/levelRecords';

export const RecaptureQYLevelConfigJson = levelRecords(
  { folder: 'recaptureQY' },
  '10001-10060,10062-10063,10065-10068,10070-10072,10074-10080,10082-10084,10086-10093,10095-10114,10135-10144,10115-10134,10145-10226,10233-10238,10245-10264,10227-10232,10239-10244,10265-10269',
);

export default { gameType: 2, config: RecaptureQYLevelConfigJson };
