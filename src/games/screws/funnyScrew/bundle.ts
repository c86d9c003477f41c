/*
 * Offers the shared screw boards under prefab numbers of their own, shifted by base, and hands
 * them to gameBundle with the shared level builder, sounds and words.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { answerPicture } from '../common/boards/answer';
import type { ScrewBoard } from '../common/boards/board';
import { boards } from '../common/boards/boards';
import { screwLevel, screwSounds, screwWords } from '../common/boards/level';
import { base, texts } from './texts';

/** Move the screws until all plates have fallen. */
export default gameBundle<ScrewBoard>({
  folder: 'funnyScrew',
  levels: Object.fromEntries(Object.entries(boards).map(([number, board]) => [base + Number(number), board])),
  // Taking base off again recovers the board number: prefab 27801 is board 1, the one that
  // teaches.
  level: (board, prefabId) => screwLevel(board, prefabId - base, { teaches: prefabId === base + 1 }),
  tips: answerPicture,
  texts,
  res: { sound: screwSounds },
  words: screwWords,
});
