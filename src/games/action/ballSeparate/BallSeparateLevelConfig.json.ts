/*
 * Lists the game for the catalogue, with its levels built from one string of number ranges and a
 * function that gives each level its fields.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * Every level gets the task; level 5 alone adds `push`, and those from 113 on carry a `gameType`
 * of their own.
 */
export const BallSeparateLevelConfigJson = levelRecords(
  { folder: 'ballSeparate' },
  '25001-25004,25034-25037,25005-25008,25038-25041,25051-25055,25066-25070,25081-25085,25056-25060,25091-25161,25167-25171,25162-25166',
  (level) => ({
    task: '挖开泥土，让小球各回各家',
    ...(level === 5 && { push: GameTypeDef.BallSeparate }),
    ...(level > 112 && { gameType: GameTypeDef.BallSeparate }),
  }),
);

export default {
  gameType: 17,
  title: '挖土送球',
  icon: ['grape', '=balls', 'octopus'],
  config: BallSeparateLevelConfigJson,
} satisfies GameList;
