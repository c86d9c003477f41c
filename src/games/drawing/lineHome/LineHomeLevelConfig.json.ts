/*
 * Puts the line drawing game into the catalogue: ranges of level numbers become its `config`,
 * beside its type, title, icons and task text, and `satisfies` checks the shape.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const LineHomeLevelConfigJson = levelRecords(
  { folder: 'lineHome' },
  '28446-28486,28001-28020,28746-28750,28756-28760,28766-28785,28791-28795,28801-28805,28487-28506,28806-28810,28507-28516,28811-28822,28827-28834,28823-28826',
);

export default {
  gameType: 52,
  title: '画线回家',
  icon: ['leaf', 'house', 'pig-face'],
  config: LineHomeLevelConfigJson,
  task: '画线送小动物回家，线别交叉',
} satisfies GameList;
