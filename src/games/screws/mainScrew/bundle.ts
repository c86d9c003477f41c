/*
 * Bundles those shared boards that the level records name, together with the root that carries the
 * tool keys. Unlike funnyScrew, it keeps the boards' own numbers.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { answerPicture } from '../common/boards/answer';
import type { ScrewBoard } from '../common/boards/board';
import { boards } from '../common/boards/boards';
import { screwLevel, screwSounds, screwWords } from '../common/boards/level';
import { mainScrewRoot } from './level';
import { MainScrewConfig } from './MainScrewConfig.json';

/**
 * Kept in the order of the records, so that played[0] is the first board met, the one that
 * teaches. A record without arrayParam adds nothing.
 */
const played = MainScrewConfig.flatMap(({ arrayParam = [] }) => arrayParam);

/** Move the screws until all plates have fallen, on two boards. */
export default gameBundle<ScrewBoard>({
  folder: 'screw',
  levels: Object.fromEntries(Object.entries(boards).filter(([number]) => played.includes(Number(number)))),
  level: (board, number) => screwLevel(board, number, { isStage: true, teaches: number === played[0] }),
  root: mainScrewRoot,
  tips: answerPicture,
  res: { sound: screwSounds },
  words: screwWords,
});
