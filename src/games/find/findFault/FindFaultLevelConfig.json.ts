/*
 * Lists the game and its levels, and tells by level number which ones are diaries or hidden roles.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const findFault = 12;

export const isDiary = (level: number) => level <= 4;
export const isHiddenRole = (level: number) => level >= 189 && level <= 213;

/**
 * The level is the place in this list, not the id: because of the gaps, level 41 is 20052, and 239
 * to 243 are 20255 to 20259.
 */
export const FindFaultLevelConfigJson = levelRecords(
  { folder: 'findFault' },
  '20001,20003-20005,20008-20009,20011-20013,20015-20019,20021-20032,20038-20147,20153-20259',
  (level) => ({
    ...((level === 1 || level === 41) && { push: findFault }),
    ...(level >= 239 && { gameType: findFault }),
  }),
);

export default {
  gameType: 12,
  icon: ['sky', 'magnifying-glass-tilted-left', 'detective'],
  config: FindFaultLevelConfigJson,
  task: '看清题目，把它们都点出来',
} satisfies GameList;
