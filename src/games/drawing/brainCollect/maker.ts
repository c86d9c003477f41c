/*
 * Hands the shared board maker what is particular to this game: its themes, its layout settings
 * and the same level builder that the game uses. The ids come from the catalogue's records, so the
 * two cannot drift apart.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { makeBoards } from '../common/enclosure/makeBoards';
import { BarinCollectLevelConfigJson } from './BrainCollectLevelConfig.json';
import { brainCollectLevel } from './level';
import { themes } from './themes';

export const make = () =>
  makeBoards({
    kind: GameTypeDef.BrainCollect,
    folder: 'BrainCollect',
    themes,
    level: brainCollectLevel,
    prefabs: BarinCollectLevelConfigJson.map(({ prefabId }) => prefabId),
    layoutsFrom: [1, 2, 3, 5, 7, 9, 11, 13, 16, 18, 21, 23, 26, 28, 31, 33, 36, 38, 30, 32, 35, 37, 39, 40],
    themesFrom: [1, 2, 3, 4, 6, 8, 9, 11, 14, 18, 23, 28, 34],
    grownAt: [6],
  });
