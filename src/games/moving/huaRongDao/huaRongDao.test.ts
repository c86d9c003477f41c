/*
 * Plays small boards on the real stage with scripted drags and checks the moves left, the places
 * of the blocks, the outcome and the remarks. play builds and runs a level, then reads its state
 * from the level root. The later tests look at that root again after play, so they depend on the
 * level still standing there.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { HRDMoveItemLogic } from './HRDMoveItemLogic';
import { HuaRongDaoGameLogic } from './HuaRongDaoGameLogic';
import { huaRongDaoLevel, huaRongDaoWords } from './level';

/** Where the drag begins: the middle of the cell (0, 0). */
const corner = [-228, 296] as const;
/**
 * What is given as time comes last and so can replace the 0.2 seconds or add a start.
 */
const by = (x: number, y: number, time = {}): Solution => [
  { drag: [corner, [corner[0] + x, corner[1] + y]], for: 0.2, ...time },
];

function play(board: string[], solution: Solution, moves = 9) {
  const { win } = tryLevel({
    kind: GameTypeDef.HuaRongDao,
    folder: 'huaRongDao',
    level: () => huaRongDaoLevel({ look: 'animals', board, moves }, 1),
    solution,
    words: huaRongDaoWords,
    seconds: 2,
  });
  stage.run(0.1);
  const level = LevelRoot.inst.levelNode!;
  const places = level.all(HRDMoveItemLogic).map(({ node, currPos: { x, y } }) => `${node.name}${x}${y}`);
  return { win, left: level.first(HuaRongDaoGameLogic)!.operationNum, places: places.join(' ') };
}

/**
 * The large block already lies at the exit, (3, 1).
 */
const out = ['....', '....', '....', '.KK.', '.KK.'];
/**
 * "a" is two lines high, and "b" blocks only its lower half to the right.
 */
const tall = ['a...', 'ab..', '....', 'KK..', 'KK..'];
const alone = ['a...', '....', '....', 'KK..', 'KK..'];

// Leaving costs no move, so one is still left in the first case. In the case after a refused drag,
// the second begins 0.02 seconds after the first ends, before the pause of 0.1 is over. The drag
// of 50 is exactly the limit and does not count, and equal shares of x and y go sideways.
test.each<[name: string, board: string[], solution: Solution, moves: number, end: object]>([
  ['the large block leaves without a move', out, ['K down'], 1, { win: true, left: 1 }],
  ['it leaves from its own place only', ['....', '....', 'KK..', 'KK..', '....'], ['K down'], 9, { places: 'K30' }],
  ['the last move loses, even onto the exit', ['....', '....', '.KK.', '.KK.', '....'], ['K down'], 1, { win: false }],
  ['one free cell is not enough for two', tall, ['a right'], 9, { left: 9, places: 'K30 a00 b11' }],
  ['nothing leaves the board at its sides', alone, ['a left', 'a up'], 9, { left: 9, places: 'K30 a00' }],
  ['a long drag is one move', alone, by(400, 0), 9, { left: 8, places: 'K30 a01' }],
  [
    'also right after a refused one',
    alone,
    [...by(-60, 0, { for: 0.1 }), ...by(400, 0, { for: 0.5, at: 0.12 })],
    9,
    { left: 8, places: 'K30 a01' },
  ],
  ['a short one is none', alone, by(50, 0), 9, { left: 9, places: 'K30 a00' }],
  ['a slanting drag goes sideways', alone, by(120, -120), 9, { places: 'K30 a01' }],
])('%s', (_, board, solution, moves, end) => {
  // Only the fields named in the row are compared.
  expect(play(board, solution, moves)).toMatchObject(end);
});

// Rows without a word expect no remark at all. In the last one the finger ends where it began,
// like a tap, but its move was refused on the way.
test.each<[name: string, way: Solution, word?: string]>([
  ['a tap', [{ tap: corner }], '滑一滑'],
  ['a drag that is too short', by(30, 0), '滑一滑'],
  ['a move', by(100, 0)],
  ['a refused move', by(-100, 0)],
  [
    'a refused move whose finger comes back',
    [{ drag: [corner, [corner[0] - 60, corner[1]], corner, corner], for: 0.6 }],
  ],
])('after %s the block says what it wants, if that helps', (_, way, word) => {
  play(alone, way);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('who taps another block while the large one leaves is told nothing after the win', () => {
  // At 0.2 seconds the large block, dragged from 0 to 0.1, is on its way out.
  const tap = { tap: corner, at: 0.2 };
  play(
    ['a...', '....', '....', '.KK.', '.KK.'],
    [
      {
        drag: [
          [0, -100],
          [0, -200],
        ],
        for: 0.1,
        at: 0,
      },
      tap,
    ],
  );
  stage.run(0.5);
  expect([LevelOutcome.isDecided, LevelRoot.inst.root.child('remark')]).toEqual([true, undefined]);
});
