/*
 * Plays a tiny level through tryLevel with lists of drags and checks whether it is won. Cases that
 * must not win expect undefined, not false, as no loss is reported.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import { tableWords } from '../common/table/Table';
import { funnyJigsawPuzzleLevel } from './level';

/** The first cell of the bent piece is a hole, and so is the board's. */
const level = () => funnyJigsawPuzzleLevel({ story: 'magpies', rows: ['.ab', 'aab'], at: { x: 0, y: 0 } });
/**
 * The columns' middles are −80, 0 and 80, so the piece over the first two belongs at −40 and the
 * bar in the third at 80.
 */
const [bent, bar] = ['p0>-40,0', 'p1>80,0'];

test.each([
  ['both pieces, a little off', ['p0>-60,20', 'p1>100,-20'], true],
  ['a piece hangs over the edge', [bent, 'p1>80,-80'], undefined],
  ['a piece on a hole', ['p1>-80,0', 'p0>40,0'], undefined],
  ['a piece on another', [bent, 'p1>0,0'], undefined],
  ['a moved piece frees its cells', ['p1>0,0', bar, bent], true],
  ['a piece back in the tray', [bent, 'p0>0,-600', bar], undefined],
])('%s', (_, solution, win) => {
  const trial = {
    kind: GameTypeDef.FunnyJigsawPuzzle,
    folder: 'funnyJigsawPuzzle',
    level,
    words: tableWords,
    seconds: 4,
  };
  expect(tryLevel({ ...trial, solution }).win).toBe(win);
});
