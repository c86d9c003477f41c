/*
 * Builds this game's level records once and shares them between a named export and its catalogue
 * entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CorrectTyposLevelConfigJson = levelRecords({ folder: 'correctTypos' }, '208901-208910');

/**
 * `satisfies` checks the entry against GameList without widening its inferred type.
 */
export default {
  gameType: 89,
  title: '改错别字',
  icon: ['mint', 'memo', 'nerd-face'],
  config: CorrectTyposLevelConfigJson,
  task: '点一点写错的字',
} satisfies GameList;
