/*
 * Gathers what makeBoards needs to produce this game's boards.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { makeBoards } from '../common/enclosure/makeBoards';
import { DrawACircleLevelConfig } from './DrawACircleLevelConfig.json';
import { drawACircleLevel } from './level';
import { themes } from './themes';

/**
 * The 33 numbers of themesFrom match the 33 themes in order, so a theme added or moved needs its
 * number in the same place: chicks, the thirteenth, goes with 14.
 */
export const make = () =>
  makeBoards({
    kind: GameTypeDef.DrawACircle,
    folder: 'drawACircle',
    themes,
    level: drawACircleLevel,
    prefabs: DrawACircleLevelConfig.map(({ prefabId }) => prefabId),
    layoutsFrom: [1, 2, 4, 6, 8, 11, 16, 24, 32, 41, 52, 64, 78, 93, 109, 126, 144, 162, 101, 118, 135, 148, 154, 168],
    themesFrom: [
      1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 17, 20, 25, 29, 33, 36, 43, 47, 54, 61, 69, 80, 87, 97, 107, 117, 128,
      140, 152, 165,
    ],
    plainFrom: 36,
  });
