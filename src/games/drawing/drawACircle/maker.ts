import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { makeBoards } from '../common/enclosure/makeBoards';
import { DrawACircleLevelConfig } from './DrawACircleLevelConfig.json';
import { drawACircleLevel } from './level';
import { themes } from './themes';

export const make = () =>
  makeBoards({
    kind: GameTypeDef.DrawACircle,
    folder: 'drawACircle',
    themes,
    level: drawACircleLevel,
    prefabs: DrawACircleLevelConfig.map(({ prefabId }) => prefabId),
    layoutsFrom: [1, 2, 4, 6, 9, 13, 17, 24, 32, 41, 52, 64, 78, 93, 109, 126, 144, 162, 101, 118, 135, 148, 154, 168],
    themesFrom: [
      1, 2, 3, 4, 5, 7, 10, 14, 19, 22, 27, 30, 36, 45, 56, 68, 82, 98, 86, 92, 104, 110, 115, 121, 128, 133, 139, 146,
      151, 156, 160, 166, 171,
    ],
    plainFrom: 86,
  });
