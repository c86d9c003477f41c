/*
 * Plays small boards with simulated touches and checks what becomes of the path, the red cells,
 * the follower and the snake. A solution mixes words such as "RRD", which are ways from the start,
 * numbers such as "5", which crack the red cell of that number, and plain drags, taps and waits.
 * `play` runs one of them on a fresh level, and the small readers then look into whatever level
 * `LevelRoot` holds. So a test has to call `play` before it reads numbers or pieces, or goes on
 * with `jump`.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { BHSCell } from './BHSCell';
import { BHSPathLogic } from './BHSPathLogic';
import { BHSRoleLogic } from './BHSRoleLogic';
import { BrainHoleShiftGridLevelConfigJson as list } from './BrainHoleShiftGridLevelConfig.json';
import { placeOf, type ShiftGridLevel, type ShiftGridMode, wayOf } from './board';
import { shiftGridLevel, shiftGridWords } from './level';

type Board = Omit<ShiftGridLevel, 'mode' | 'look'>;

const square: Board = { rows: ['S..', '...', '...'] };
const snail = 'RRDDLLUR';

/**
 * The board is spread last, over the mode and look. Five seconds are the default; a test that
 * needs an earlier look at the level passes fewer.
 */
const play = (board: Board, solution: Solution, mode: ShiftGridMode = 'blocks', seconds = 5) =>
  tryLevel({
    kind: GameTypeDef.BrainHoleShiftGrid,
    folder: 'brainHoleShiftGrid',
    level: () => shiftGridLevel({ mode, look: 0, ...board }, 1),
    solution,
    words: shiftGridWords,
    seconds,
  });
/** A finger along the cells of a way that begins at the start, from its `from`-th cell on. */
const drag = ({ rows }: Board, word: string, from = 0): Solution => [
  {
    drag: wayOf(rows, word)
      .slice(from)
      .map((cell) => placeOf(rows, cell)),
  },
];
const lastOf = (word: string) => placeOf(square.rows, wayOf(square.rows, word).at(-1)!);
/**
 * Taps the start as well, so `taps('')` is one tap on the start, and `.slice(-1)` leaves the tap
 * on the last cell alone.
 */
const taps = (word: string): Solution => wayOf(square.rows, word).map((spot) => ({ tap: placeOf(square.rows, spot) }));
const rules = () => LevelRoot.inst.levelNode!.first(BHSPathLogic)!;
const cell = (index: number) => rules().mapNode.children[index];
/**
 * In reading order, so column x of line y is at 3 * y + x. A plain cell off the path has -1, while
 * a red one keeps its own number there.
 */
const numbers = () => rules().mapNode.children.map((node) => node.get(BHSCell)!.gridNum);
/**
 * Goes through the cells in reading order, not along the path, and skips inactive pieces. A piece
 * reads as its name and angle, such as "tou90".
 */
const pieces = () =>
  rules().mapNode.children.flatMap((node) =>
    (node.child('snakeNode')?.children ?? [])
      .filter(({ active }) => active)
      .map(({ name, angle }) => `${name}${angle}`),
  );

const red: Board = { ...square, red: [[2, 2, 5]] };
const locked: Board = { ...square, red: [[1, 0, 5]] };
/**
 * Where no win is expected the value is undefined, not false, as these boards are left unfinished
 * rather than lost. The second of two strokes has to take up the head: "RRDD" ends on the fifth
 * cell, and a drag from index 4 begins on that same cell. After "RRD" the head is at index 3, so a
 * drag from index 5 begins too far off.
 */
const cases: [name: string, Board, Solution, win: true | undefined][] = [
  ['a path over all cells', square, [snail], true],
  ['one cell is left', square, [snail.slice(0, -1)], undefined],
  ['a path in two strokes', square, [...drag(square, snail.slice(0, 4)), ...drag(square, snail, 4)], true],
  [
    'a touch far from the head does not go on',
    square,
    [...drag(square, snail.slice(0, 3)), ...drag(square, snail, 5)],
    undefined,
  ],
  ['a path that does not begin at the start', square, drag(square, snail, 1), undefined],
  ['holes need no visit', { rows: ['S..', '. .', '...'] }, ['RRDDLLU'], true],
  ['a red cell in its turn', red, [snail], true],
  ['a red cell out of turn', red, ['RRDLLDRR'], undefined],
  ['a red cell that can never have its turn', locked, [snail], undefined],
  ['the same one, cracked', { ...locked, cracked: 5 }, ['5', snail], true],
  ['taps alone', square, taps(snail), true],
  [
    'a last touch that slides back before it lifts',
    square,
    [...taps(snail.slice(0, -1)), { drag: [snail, snail.slice(0, -1)].map(lastOf), for: 0.01 }],
    undefined,
  ],
];
test.each(cases)('%s', (_, board, solution, win) => {
  expect(play(board, solution).win).toBe(win);
});

// The second play makes no move at all, so a mode that wins by itself as time passes would fail
// here.
test.each(['blocks', 'walk', 'follow', 'snake'] as const)('%s: won by the path, not by waiting', (mode) => {
  expect([play(square, [snail], mode).win, play(square, [], mode).win]).toEqual([true, undefined]);
});

// "RRDD" enters the red cell at count 5, and only then is it cracked. Its 5 must now come from the
// path, as a cracked cell off the path would show -1.
test('a red cell that is cracked under the path stays a part of it', () => {
  play({ ...red, cracked: 5 }, [snail.slice(0, 4), '5']);
  expect(numbers()).toEqual([1, 2, 3, -1, -1, 4, -1, -1, 5]);
});

// The red cell wants 5 but would be the third, so the stroke stops at 2 and the cell below stays
// at -1. In the second play the finger returns to the head at column 1 and goes down from there,
// which gives that cell the 3.
test('a refused red cell stops the stroke, and sliding back takes it up again', () => {
  play({ ...square, red: [[2, 0, 5]] }, drag(square, 'RRD'));
  expect(numbers()).toEqual([1, 2, 5, -1, -1, -1, -1, -1, -1]);
  play({ ...square, red: [[2, 0, 5]] }, [
    {
      drag: [
        [0, 0],
        [1, 0],
        [2, 0],
        [1, 0],
        [1, 1],
      ].map(([x, y]) => placeOf(square.rows, [x, y])),
    },
  ]);
  expect(numbers()).toEqual([1, 2, 5, -1, 3, -1, -1, -1, -1]);
});

// The finger reaches the red middle as the fifth cell and then slides to the second cell of its
// path. Cells three and four fall back to -1, but the red one shows its 5 again and its `redNode`
// is on.
test('a stroke back over the path takes cells off it, red ones with their number', () => {
  const board: Board = { ...square, red: [[1, 1, 5]] };
  play(board, [
    {
      drag: [
        [0, 0],
        [0, 1],
        [0, 2],
        [1, 2],
        [1, 1],
        [0, 1],
      ].map(([x, y]) => placeOf(board.rows, [x, y])),
    },
  ]);
  expect(numbers()).toEqual([1, -1, -1, 2, 5, -1, -1, -1, -1]);
  expect(cell(4).child('redNode')?.active).toBe(true);
});

/** Puts a finger on the first cell and lets it jump from cell to cell, one in each step. */
function jump([first, ...others]: [x: number, y: number][]): void {
  // `placeOf` counts within the level, the finger in the world, so the place is converted first.
  const at = ([x, y]: [number, number]) => {
    const [px, py] = placeOf(square.rows, [x, y]);
    return LevelRoot.inst.levelNode!.toWorld({ x: px, y: py });
  };
  const finger = stage.finger().down(at(first).x, at(first).y);
  stage.step();
  for (const next of others) {
    finger.move(at(next).x, at(next).y);
    stage.step();
  }
}

// The three jumps skip the cells between the corners. The path must fill them in: the start and
// two cells for each jump make 7.
test('a finger so quick that it is hardly seen leaves no cell out', () => {
  play(square, []);
  jump([
    [0, 0],
    [2, 0],
    [2, 2],
    [0, 2],
  ]);
  expect(rules().path.length).toBe(7);
});

test('a red cell cracks only by two quick clicks', () => {
  const board = { ...locked, cracked: 5 };
  const tap = placeOf(board.rows, [1, 0]);
  play(board, [{ tap }, { wait: 0.4 }, { tap }]);
  expect(cell(1).get(BHSCell)!.isShowRed).toBe(true);
  play(board, [{ tap, times: 2 }]);
  expect([cell(1).get(BHSCell)!.isShowRed, numbers()[1]]).toEqual([false, -1]);
});

// Rows without a word expect silence: the optional chain gives undefined when there is no remark.
// A red cell that is still shut gets no hint to double-click, as that would not open it.
test.each<[string, Board, Solution, word?: string]>([
  ['a tap on the snake, and another one', square, [...taps(''), { wait: 0.5 }, ...taps('')], '拖一拖'],
  ['a tap beside it', square, taps('RRD').slice(-1), '拖一拖'],
  ['a path of taps', square, taps('R')],
  ['a tap that takes the path back', square, ['R', ...taps('')]],
  ['a tap on a loose cell', { ...locked, cracked: 5 }, taps('R').slice(-1), '双击'],
  ['two of them', { ...locked, cracked: 5 }, ['5']],
  ['a tap on a cell that is still shut', locked, taps('R').slice(-1)],
])('what is said to %s', (_, board, solution, word) => {
  play(board, solution, 'snake', 0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

// "RRDD" leads to index 8. Sliding back one cell makes index 5 the head, and the follower must be
// there without any further time to walk.
test('the follower walks to the head, and stands there at once when the path is cut', () => {
  play(square, ['RRDD'], 'follow');
  const role = rules().node.first(BHSRoleLogic)!.node;
  expect(role.worldPlace).toEqual(cell(8).worldPlace);
  jump([
    [2, 2],
    [2, 1],
  ]);
  expect(role.worldPlace).toEqual(cell(5).worldPlace);
});

test('the snake lies along the path', () => {
  play(square, ['RRD'], 'snake');
  // Tail, level stretch, a bend from the left side to the lower one, and the head, which looks
  // left when unturned and so needs 90 to look down.
  expect(pieces()).toEqual(['wei0', 'heng0', 'zuoxia0', 'tou90']);
  play(
    square,
    [
      {
        drag: [
          [0, 0],
          [1, 0],
          [0, 0],
        ].map(([x, y]) => placeOf(square.rows, [x, y])),
      },
    ],
    'snake',
  );
  expect(pieces()).toEqual(['start0']);
});

test('the list names the levels in their order and the cells to crack', () => {
  expect(list).toHaveLength(130);
  expect(new Set(list.map(({ prefabId }) => prefabId)).size).toBe(130);
  // Levels count from 1 and the ids have gaps: level 26 is 84031, not 84026.
  expect([1, 26, 91, 130].map((level) => list[level - 1].prefabId)).toEqual([84001, 84031, 84107, 84141]);
  expect([10, 11, 54, 115].map((level) => list[level - 1].gameTip)).toEqual([
    '',
    '仔细观察，找到正确的路径',
    '双击20，使其变成普通格子',
    '双击18，使其变成普通格子',
  ]);
  expect(list.filter(({ gameType }) => gameType === 101).map(({ prefabId }) => prefabId)[0]).toBe(84092);
});
