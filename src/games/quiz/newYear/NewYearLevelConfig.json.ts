/*
 * Expands six compact strings of ranges into lists of prefab numbers and gives each a festival
 * entry, game types 42 to 47. Each list is exported on its own as well as inside its entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { numbersOf } from '../../../core/catalogue/levelRecords';

/** Festival lists of bare prefab numbers; 145 of them name no level. */
export const NewYear1LevelConfigJson = numbersOf('10115-10124,28146-28155,26211-26220,27176-27180,27191-27195');
/**
 * The runs skip 17146 to 17155 and 27201 to 27230, so they cannot be joined.
 */
export const NewYear2LevelConfigJson = numbersOf(
  '28236-28245,30071-30080,17141-17145,17156-17160,27196-27200,27231-27240',
);
export const NewYear3LevelConfigJson = numbersOf('28246-28255,30101-30110,23331-23340,10125-10134');
/**
 * 30131 to 30135 are left out between two runs. No number stands in two of the six lists.
 */
export const NewYear4LevelConfigJson = numbersOf('28256-28265,30126-30130,30136-30140,23351-23360,27241-27250');
export const NewYear5LevelConfigJson = numbersOf('28266-28275,18086-18095,23361-23370,30141-30150');
export const NewYear6LevelConfigJson = numbersOf('28276-28280,28321-28325,30161-30170,17181-17190,26221-26230');

export default [
  { gameType: 42, title: '新春闯关一', icon: ['sun', 'red-paper-lantern', 'child'], config: NewYear1LevelConfigJson },
  { gameType: 43, title: '新春闯关二', icon: ['berry', 'red-envelope', 'girl'], config: NewYear2LevelConfigJson },
  { gameType: 44, title: '新春闯关三', icon: ['peach', 'dumpling', 'panda'], config: NewYear3LevelConfigJson },
  { gameType: 45, title: '新春闯关四', icon: ['grape', 'fireworks', 'tiger-face'], config: NewYear4LevelConfigJson },
  { gameType: 46, title: '新春闯关五', icon: ['sun', 'long-drum', 'boy'], config: NewYear5LevelConfigJson },
  { gameType: 47, title: '新春闯关六', icon: ['mint', 'wrapped-gift', 'old-man'], config: NewYear6LevelConfigJson },
] satisfies GameList[];
