/*
 * Plays a row of three pieces with scripted drags and checks how many remain and whether the level
 * is won. The drags pass through the real level tree, so touch, manager and check logic are tested
 * together.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { moveBlockLevel, spotOf, type Tape } from './level';
import { MBBlockMgr } from './MBBlockMgr';

const cut = { columns: 3, rows: 1, size: 200 };
/**
 * A positive `dy` is upwards. Equal steps on both axes make the exact diagonal that yields no
 * direction.
 */
const swipe = (piece: number, dx: number, dy: number): Move => {
  const [x, y] = spotOf(cut, piece);
  return {
    drag: [
      [x, y],
      [x + 60 * dx, y + 60 * dy],
    ],
  };
};

// Each row gives a name, the tapes, the drags and the number of pieces left. In the case along a
// tape, the second drag would be across it, and succeeds because the tape went with the first
// piece.
test.each<[string, Tape[], Move[], number]>([
  ['a free way', [], [swipe(1, 0, 1)], 2],
  ['a piece in the way', [], [swipe(0, 1, 0)], 3],
  ['a piece beyond a gap', [], [swipe(1, 0, 1), swipe(0, 1, 0)], 2],
  ['a diagonal, and no movement', [], [swipe(0, -1, 1), swipe(0, 0, 0)], 3],
  ['across a tape', [[0, 1, 'x']], [swipe(0, 0, 1), swipe(1, 0, -1)], 3],
  ['along a tape, which goes too', [[0, 1, 'x']], [swipe(0, -1, 0), swipe(1, 0, 1)], 1],
  [
    'two tapes lock',
    [
      [0, 1, 'x'],
      [1, 2, 'y'],
    ],
    [swipe(1, 0, 1), swipe(1, 1, 0)],
    3,
  ],
  ['the last piece wins', [], [swipe(0, -1, 0), swipe(1, -1, 0), swipe(2, -1, 0)], 0],
])('%s', (_name, tapes, solution, left) => {
  const level = () => moveBlockLevel({ ...cut, motif: 0, tapes });
  const { win } = tryLevel({ kind: GameTypeDef.MoveBlock, folder: 'moveBlock', level, solution, seconds: 0.2 });
  expect(stage.root.first(MBBlockMgr)!.blocks).toHaveLength(left);
  expect(win).toBe(left ? undefined : true);
});
