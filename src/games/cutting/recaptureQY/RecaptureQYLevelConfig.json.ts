/*
 * Lists the levels of this game and marks some of them for recommendation or for a game type of
 * their own.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { type LevelRecord, levelRecords } from '../../../core/catalogue/levelRecords';

const kind = 2;
/** Levels after which this game recommends itself. */
const pushed = [10004, 10008, 10010, 10016, 10106];
/** Festivals play these too. */
const isFestive = (prefabId: number) =>
  (prefabId >= 10227 && prefabId <= 10232) || (prefabId >= 10239 && prefabId <= 10244);

/**
 * Spreading false adds no key, so an ordinary level such as 10001 gets neither mark, while 10004
 * gets push 2 and 10227 gets gameType 2.
 */
export const RecaptureQYLevelConfigJson = levelRecords(
  { folder: 'recaptureQY' },
  '10001-10060,10062-10063,10065-10068,10070-10072,10074-10080,10082-10084,10086-10093,10095-10114,10135-10144,10115-10134,10145-10226,10233-10238,10245-10264,10227-10232,10239-10244,10265-10269',
  (_, prefabId): Partial<LevelRecord> => ({
    ...(pushed.includes(prefabId) && { push: kind }),
    ...(isFestive(prefabId) && { gameType: kind }),
  }),
);

export default {
  gameType: kind,
  icon: ['sky', '=island', 'tiger-face'],
  config: RecaptureQYLevelConfigJson,
} satisfies GameList;
