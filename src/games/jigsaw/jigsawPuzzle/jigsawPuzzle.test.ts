/*
 * Plays small jigsaw levels to their end, or stops them midway, and checks what comes of each
 * solution. Each case names a board, the moves made on it and whether they win, and play runs them
 * through a level built as in the game. In a move, p0>x,y drags a piece to a point, p0! gives it
 * the double tap, and p100 is a pair that is still joined. The later tests look at the stage after
 * a short run, or go through the stored levels.
 */
import { expect, test } from 'vitest';
import { touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Point, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { hasOneFilling } from '../common/makers/fillings';
import { ChangingPiece } from '../common/pieces/ChangingPiece';
import { ChangeType } from '../common/pieces/JigsawPuzzleDef';
import { tableWords } from '../common/table/Table';
import { JigsawPuzzleLevelConfigJson } from './JigsawPuzzleLevelConfig.json';
import { type CellLevel, type JigsawPuzzleLevel, jigsawPuzzleLevel, type OutlineLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

const common = {
  thing: 'catFace',
  outline: [-280, -140, 280, -140, 280, 140, -280, 140],
  help: 'seams',
  seconds: 8,
} as const;
const halves: OutlineLevel = {
  ...common,
  rules: 'outlines',
  cut: { pattern: 'grid', edge: 'knob', count: 2, seed: 1 },
};
const turned = { ...halves, changes: { 0: { type: ChangeType.Rotation, by: 180, taps: 1 } } };
const mirrored = { ...halves, changes: { 0: { type: ChangeType.FlipX, taps: 1 } } };
/**
 * Piece 1 hangs 280 to the left of piece 0 although it belongs on its right, so the pair cannot be
 * placed as it is.
 */
const pair: OutlineLevel = { ...halves, joints: [[0, 1, -280, 0]] };
const [left, right] = ['p0>-200,0', 'p1>200,0'];

/**
 * A turned half starts 180 degrees from right: one tap mends it, two leave it at 180 again, three
 * are right once more.
 */
const cases: [string, JigsawPuzzleLevel, Solution, boolean][] = [
  ['both halves', halves, [left, right], true],
  ['each half on the other one’s place', halves, ['p0>330,0', 'p1>-330,0'], false],
  ['a placed piece taken off again', halves, [left, 'p0>0,-600', right], false],
  ['a piece still turned', turned, [left, right], false],
  ['a piece turned once too often', turned, ['p0!', 'p0!', left, right], false],
  ['a piece turned a full round more', turned, ['p0!', 'p0!', 'p0!', left, right], true],
  ['a piece still mirrored', mirrored, [left, right], false],
  ['a piece mirrored back', mirrored, ['p0!', left, right], true],
  ['a pair that is split', pair, ['p100!', right, left], true],
  ['a pair left whole', pair, ['p100>0,0'], false],
  ...(['cells', 'mosaic'] as const).flatMap((rules): typeof cases => {
    // Two bars of two cells make up a square of four. They are alike, so either may lie in either
    // row.
    const bars: CellLevel = {
      ...common,
      rules,
      pieces: [{ cells: [-40, 40, 40, 40] }, { cells: [-40, -40, 40, -40] }],
    };
    const upright = {
      ...bars,
      pieces: [{ ...bars.pieces[0], change: { type: ChangeType.Rotation, taps: 1 } }, bars.pieces[1]],
    };
    // The first case swaps the bars and drops each 20 and 15 off the middle of its row, at (0,
    // -40) and (0, 40). A bar dropped at x 80 covers cells at 40 and 120, and 120 is off the map.
    // The upright bar ignores the taps while it is placed, so at (0, 40) it still does not fill
    // the upper row.
    return [
      [`${rules}: any filling, a little off`, bars, ['p0>20,-25', 'p1>-20,55'], true],
      [`${rules}: two pieces on the same cells`, bars, ['p0>0,40', 'p1>0,40'], false],
      [`${rules}: a piece hangs over`, bars, ['p0>80,40', 'p1>0,-40'], false],
      [`${rules}: a moved piece frees its cells`, bars, ['p0>0,40', 'p0>0,-40', 'p1>0,40'], true],
      [`${rules}: a placed piece does not turn`, upright, ['p0>-40,0', 'p0!', 'p0>0,40', 'p1>0,-40'], false],
      [`${rules}: a pair placed whole`, { ...bars, joints: [[0, 1, 0, 80]] }, ['p100>0,0'], true],
    ];
  }),
];

const play = (board: JigsawPuzzleLevel, solution: Solution, seconds?: number) =>
  tryLevel({
    kind: GameTypeDef.JigsawPuzzle,
    folder: 'jigsawPuzzle',
    level: () => jigsawPuzzleLevel(board, 1),
    solution,
    seconds,
    words: tableWords,
  });

// A lost case has to run until the clock ends it: precision 0 accepts less than half a second
// either way of 8.
test.each(cases)('%s', (_, board, solution, win) => {
  const ending = play(board, solution);
  expect(ending.fault).toBeUndefined();
  expect(ending.win).toBe(win);
  // Only the clock loses a level.
  if (!win) expect(ending.seconds).toBeCloseTo(8, 0);
});

test('a tap, a short drag and a tap are no double tap', () => {
  const isMirroredBy = (...between: Point[][]) => {
    play(mirrored, [], 0.1);
    const piece = stage.root.all(ChangingPiece).find(({ currChangeType }) => currChangeType)!.node;
    // Only a change of sign counts, whichever way round the piece starts.
    const { scaleX } = piece;
    for (const way of [[], ...between, []]) touch(piece, ...way);
    stage.run(0.5);
    return Math.sign(piece.scaleX) !== Math.sign(scaleX);
  };
  const drag = [
    { x: 0, y: 0 },
    { x: 40, y: 0 },
  ];
  expect([isMirroredBy(), isMirroredBy(drag)]).toEqual([true, false]);
});

test('who has filled a map of cells sees the picture', () => {
  const boards = levels as unknown as Record<number, JigsawPuzzleLevel>;
  // Levels are listed by their number, so a failure names the maps that can be filled in more than
  // one way.
  const scrambled = JigsawPuzzleLevelConfigJson.flatMap(({ prefabId }, i) => {
    const board = boards[prefabId];
    return board.rules === 'outlines' || hasOneFilling(board) ? [] : [i + 1];
  });
  expect(scrambled).toEqual([]);
});

test('two taps on a placed piece ask to take it off, where it may lie as it does not belong', () => {
  const change = { type: ChangeType.FlipX, taps: 1 };
  const cells: CellLevel = {
    ...common,
    rules: 'cells',
    pieces: [{ cells: [-40, 40, 40, 40], change }, { cells: [-40, -40, 40, -40] }],
  };
  // No remark on the stage comes out as undefined. The mirrored half must give that, as it was put
  // right before it was placed.
  const saidFor = (...[board, ...solution]: [JigsawPuzzleLevel, ...Solution]) => {
    play(board, solution, 0.8);
    return LevelRoot.inst.root.child('remark')?.first(Label)?.text;
  };
  expect([saidFor(cells, 'p0>0,40', { wait: 0.4 }, 'p0!'), saidFor(mirrored, 'p0!', left, 'p0!')]).toEqual([
    '拖一拖',
    undefined,
  ]);
});

test.each(['cells', 'mosaic'] as const)('%s: a touch is answered that comes before a piece has settled', (rules) => {
  const pieces = [{ cells: [-40, 40, 40, 40] }, { cells: [-40, -40, 40, -40] }];
  play({ ...common, rules, pieces }, ['p0>0,40'], 0.05);
  touch(stage.root, stage.middle);
  expect(LevelRoot.inst.root.child('notYet')).toBeDefined();
});

test('the last piece, let go in time, may arrive after it', () => {
  const [end, quickest] = [play(halves, []).seconds, play(halves, [left, right]).seconds];
  // The quickest win, put off by this wait, lands between 4 frames of 1/60 s before the clock's
  // end and 7 frames after it, about 0.117 s.
  const endings = Array.from({ length: 12 }, (_, steps) =>
    play(halves, [left, { wait: end - quickest + (steps - 4) / 60 }, right]),
  );
  const wins = endings.filter(({ win }) => win).map(({ seconds }) => seconds);
  expect(Math.max(...wins)).toBeGreaterThan(end + 0.05);
  expect(Math.max(...wins)).toBeLessThan(end + 0.15);
});

test('from level 41 on, only a few levels have no piece that changes', () => {
  // Up to level 40 the tip is empty, so those levels never match. The ones listed below belong to
  // chapters without twists.
  const plain = JigsawPuzzleLevelConfigJson.flatMap(({ prefabId }, i) =>
    texts(i + 1, prefabId, undefined).gameTip === '将拼图放在对应的位置。' ? [i + 1] : [],
  );
  expect(plain).toEqual([64, 65, 67, 68, 69, 70, 71, 72, 73, 74, 76, 78]);
});
