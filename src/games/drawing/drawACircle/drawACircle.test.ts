/*
 * Draws strokes on boards of the rope game and checks whether they win, lose or decide nothing.
 * One helper builds the level, lets a case alter it before play begins, and returns the result of
 * the trial. The rules are tested on a tiny board made up here, while the remark and the drawing
 * speeds are tested on real levels with their stored solutions.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node } from '../../../engine';
import { CountDown } from '../../../flow/rules/CountDown';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { type EnclosureBoard, posts } from '../common/enclosure/board';
import { drawnAt } from '../common/rope/speeds';
import { drawACircleLevel } from './level';
import levels from './levels.json';

type Board = EnclosureBoard & { solution: [{ drag: Spot[] }] };
const boards = levels as Record<number, Board>;

/**
 * The prepare callback gets the finished level before the trial runs it, so a case can change a
 * component or keep the node for later questions.
 */
const play = (board: EnclosureBoard, solution: Solution, prepare?: (level: Node) => void) => {
  const level = () => {
    const made = drawACircleLevel(board);
    prepare?.(made);
    return made;
  };
  return tryLevel({ kind: GameTypeDef.DrawACircle, folder: 'drawACircle', level, solution, seconds: 12 }).win;
};

/**
 * Three things of a theme that is not wild: few enough for the level to choose its harmless logic.
 */
const small: EnclosureBoard = {
  theme: 'carrots',
  wanted: [
    ['carrot', -130, 100],
    ['carrot', 0, 100],
  ],
  unwanted: [['rock', 200, 100]],
  links: 32,
};
/** A thumb that lies on the field and trembles. */
const rest: Solution[number] = { drag: Array.from({ length: 20 }, (_, i): Spot => [12 * (i % 2), 30]), for: 1 };
/**
 * The same places under a wild theme, which makes the level choose the other logic in spite of the
 * small number of things.
 */
const wild = { ...small, theme: 'sheep' };
/** Round what lies between two x. */
const round = (left: number, right: number): Spot[] => [
  posts[0],
  [left, -100],
  [left, 200],
  [right, 200],
  [right, -100],
  posts[1],
];
/**
 * From -220 to 100 the rope takes in the carrots at -130 and 0 and leaves the rock at 200 outside;
 * reaching to 300, as the next stroke does, catches the rock too. A left edge of -65 would miss
 * the first carrot.
 */
const right = round(-220, 100);
const all = [{ drag: round(-220, 300) }];

// An expected undefined means that the round is still open after the 12 seconds of the trial.
test.each<[string, EnclosureBoard, Solution, boolean | undefined]>([
  ['the wanted things', small, [{ drag: right }], true],
  ['from the other post', small, [{ drag: [...right].reverse() }], true],
  ['a stroke that leaves out both posts', small, [{ drag: right.slice(1, -1) }], true],
  ['one is left out', small, [{ drag: round(-65, 100) }], false],
  ['one too many', small, all, false],
  ['a wolf among the sheep', wild, all, false],
  ['a tap is no stroke, and drawing has no time limit', small, [{ tap: [0, 0] }], undefined],
  ['a finger that rests draws no rope either, and the stroke may follow', small, [rest, { drag: right }], true],
  [
    'a refused stroke is forgotten',
    small,
    [
      {
        drag: [
          [330, 300],
          [330, 0],
        ],
        for: 0.1,
      },
      { drag: right },
    ],
    true,
  ],
])('%s', (_name, board, solution, win) => {
  expect(play(board, solution)).toBe(win);
});

test('who rings the right things far from both posts, and loses by the way there, reads where to begin', () => {
  const board = boards[23461];
  // Drops the first and the last point of the stored stroke, so that only the way round the things
  // remains.
  const [, ...ring] = board.solution[0].drag.slice(0, -1);
  const half = ring.length / 2;
  const remarkAfter = (drag: Spot[]) => {
    let level!: Node;
    expect(play(board, [{ drag }], (made) => void (level = made))).toBe(false);
    return level.child('remark')?.first(Label)?.text;
  };
  // The same ring, but begun and closed at its middle point: it loses, and the remark says to
  // start from a post.
  expect(remarkAfter([...ring.slice(half), ...ring.slice(0, half + 1)])).toBe('从木桩画起');
  // This stroke does begin and end at the posts but goes only half the way round, so it loses
  // without that remark.
  expect(remarkAfter([posts[0], ...ring.slice(0, half), posts[1]])).toBeUndefined();
});

test('when the time ends first, only the wanted things count', () => {
  // This stroke loses in the table above because it catches the rock as well. With 0.1 on the
  // countdown, time ends the round first, and both carrots are inside.
  expect(play(small, all, (level) => Object.assign(level.first(CountDown)!, { timeCount: 0.1 }))).toBe(true);
});

test.each([100, 2200])('a winding stroke wins at %i units a second', (speed) => {
  const board = boards[23540];
  expect(play(board, drawnAt(board.solution[0].drag, speed))).toBe(true);
});
