/*
 * Plays a small board through the real level. The first table hands whole solutions to `tryLevel`
 * and looks only at the win; the other tests start a trial without moves and then lead a finger
 * over piece `p0` themselves. Pieces are numbered by colour and then by letter: p0 and p1 are
 * blue, p2 and p3 are red.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { dragWord, tableWords } from '../common/table/Table';
import { type JigsawClassifyLevel, layoutOf, piecesOf, type Seat } from './layout';
import { jigsawClassifyLevel } from './level';

/** Two boxes with a blue and a red bar each, and an empty one. */
const board: JigsawClassifyLevel = {
  boxes: [
    ['aa', 'bb'],
    ['aa', 'bb'],
  ],
  seats: [
    [0, 0, 0],
    [1, 0, 0],
    [0, 0, 1],
    [1, 0, 1],
  ],
  homes: [0, 1],
};
/**
 * Turns a seat into the drag that brings the piece's middle there, by the same layout that the
 * level uses.
 */
const move = (piece: number, ...seat: Seat) =>
  dragWord(`p${piece}`, layoutOf(board.boxes).onTable(piecesOf(board.boxes)[piece].cells, seat));
/**
 * Fills the third box with blue, which leaves row 0 free in both other boxes.
 */
const blueAside = [move(0, 2, 0, 0), move(1, 2, 0, 1)];

const level = () => jigsawClassifyLevel(board, 1);
const trial = { kind: GameTypeDef.JigsawClassify, folder: 'jigsawClassify', level, words: tableWords, seconds: 1 };

// In the fifth case p1 aims at the cells that p2 still holds. Had the refused p2 lost them, blue
// would fill box 0, p2 could join p3, and the level would be won. In the last case p0, if it could
// leave its full box, would take the place that p2 needs.
test.each([
  ['each colour in a box, and one box empty', [...blueAside, move(2, 1, 0, 0)], true],
  ['one colour still in two boxes', blueAside, undefined],
  ['a piece on taken cells', [...blueAside, move(2, 1, 0, 1)], undefined],
  ['a piece hangs over', [...blueAside, move(2, 1, 1, 0)], undefined],
  ['a refused piece keeps its cells', [move(2, 1, 0, 0), move(1, 0, 0, 1), move(2, 1, 0, 0)], undefined],
  ['a full box gives nothing back', [...blueAside, move(0, 1, 0, 0), move(2, 1, 0, 0)], true],
])('%s', (_, solution, win) => {
  expect(tryLevel({ ...trial, solution }).win).toBe(win);
});

test.each([
  [
    'a tap on a piece asks for a drag',
    [
      [0, 0],
      [6, 0],
    ],
    '拖一拖',
  ],
  [
    'a finger that comes back has dragged it',
    [
      [0, 0],
      [90, 0],
      [0, 0],
    ],
    undefined,
  ],
] as const)('%s', (_, way, word) => {
  tryLevel({ ...trial, solution: [] });
  const { x, y } = stage.root.subtree().find(({ name }) => name === 'p0')!.worldPlace;
  const finger = stage.finger().down(x, y);
  // Steps are offsets from the piece's middle. The second way ends where it began, so only the
  // path between can tell it from a tap.
  for (const [dx, dy] of way) {
    finger.move(x + dx, y + dy);
    stage.step();
  }
  finger.up();
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a piece that is pressed on its way back stays under the finger, and then goes home', () => {
  tryLevel({ ...trial, solution: [] });
  const piece = stage.root.subtree().find(({ name }) => name === 'p0')!;
  // Rounded, so that tiny remainders of the motion do not count as a difference.
  const place = () => [piece.worldPlace.x, piece.worldPlace.y].map(Math.round);
  const finger = stage.finger();
  const press = (seconds: number) => {
    finger.down(piece.worldPlace.x, piece.worldPlace.y);
    stage.run(seconds);
  };
  const home = place();
  press(0.1);
  finger.move(0, -500);
  stage.step();
  finger.up();
  stage.run(0.07);
  const onItsWay = place();
  press(0.3);
  expect(place()).toEqual(onItsWay);
  finger.up();
  stage.run(0.3);
  expect(place()).toEqual(home);
  // Without this the test would also pass if the piece had been home before the second press.
  expect(onItsWay).not.toEqual(home);
});
