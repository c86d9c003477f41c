import { gameBundle } from '../../../kits/gameBundle';
import type { ScrewBoard } from '../common/boards/board';
import { boards } from '../common/boards/boards';
import { screwLevel, screwSounds, screwWords } from '../common/boards/level';
import { texts } from './texts';

const base = 27800;

/** Move the screws until all plates have fallen. */
export default gameBundle<ScrewBoard>({
  folder: 'funnyScrew',
  levels: Object.fromEntries(Object.entries(boards).map(([number, board]) => [base + Number(number), board])),
  level: (board, prefabId) => screwLevel(board, prefabId - base, { teaches: prefabId === base + 1 }),
  texts,
  res: { sound: screwSounds },
  words: screwWords,
});
