/*
 * Builds a level from its board: the theme's name picks both the things and the room, and what the
 * rope holds vanishes when the game ends.
 */
import { component, type Node } from '../../../engine';
import type { EnclosureBoard } from '../common/enclosure/board';
import { enclosureLevel } from '../common/enclosure/enclosureLevel';
import { BrainCollectGameLogic } from './BrainCollectGameLogic';
import { rooms } from './rooms';
import { themes } from './themes';

export const brainCollectLevel = (board: EnclosureBoard): Node =>
  enclosureLevel(
    component(BrainCollectGameLogic, { winHideGameObj: true }),
    board,
    themes[board.theme],
    rooms[board.theme],
  );
