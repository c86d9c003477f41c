/*
 * Plays small chase boards, stored levels and the cup game through the real level code and checks
 * the outcome. Most chase cases go through `board`, which supplies fixed points for the given
 * lines, and `play`, which runs a list of moves and returns the win. That value is true, false, or
 * undefined while nothing is decided. Later checks read `BBGameLogic1.inst` and `LevelRoot.inst`,
 * so they depend on the level started last in the same test.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { playOut } from '../../../kits/replay/playOut';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { BBCup } from './BBCup';
import { BBPlayerType, type BrainLevel, type ChaseLevel, frail, type Line } from './BBDef';
import { BBGameData2 } from './BBGameData2';
import { BBGameLogic1 } from './BBGameLogic1';
import { BBPointMgr } from './BBPointMgr';
import bundle from './bundle';
import { burnBrainLevel, burnBrainWords } from './level';
import levels from './levels.json';
import { movesOf } from './solver';
import { texts } from './texts';

const { 自己: own, AI: foe, 全部: both } = BBPlayerType;
const stored = levels as unknown as Record<number, BrainLevel>;
/** "3!" taps a point without waiting for the turn to end, "3~" rolls off its rim. */
function words(move: string): Solution {
  // The fallback keeps the destructuring from throwing for a move that names no point; only the
  // two suffixed forms use the node.
  const { node } = BBPointMgr.inst.points[Number.parseInt(move, 10)] ?? {};
  // Counted from the right edge, so -4 lies just inside the stone and 4 just outside.
  const rim = (far: number) => spotOf(node, { x: node.width / 2 + far, y: 0 });
  if (move.endsWith('~')) return [{ drag: [rim(-4), rim(4)] }];
  return move.endsWith('!') ? [{ tap: spotOf(node) }] : burnBrainWords(move);
}
const play = (level: BrainLevel, solution: Solution, prefabId = 56002) =>
  tryLevel({
    kind: GameTypeDef.BurnBrain,
    folder: 'burnBrain',
    level: () => burnBrainLevel(level, prefabId),
    solution,
    words,
    seconds: 1,
  }).win;

/**
 * Point 0 is the exit, the player starts on 1 and the pursuer on 2. A case gives only the lines
 * that matter to it.
 */
const board = (lines: readonly Line[], pursuer: ChaseLevel['pursuer'] = 'follower'): ChaseLevel => ({
  points: [
    [0, 400],
    [-250, -100],
    [250, -100],
    [0, 150],
    [0, -350],
    [250, -350],
  ],
  lines,
  pursuer,
  solution: ['3'],
});
/**
 * The way out from 3 for the player, and a side road to 5 that gives the pursuer a step of its
 * own.
 */
const away: Line[] = [
  [0, 3, both],
  [2, 5, both],
];

// In the losing step the player goes from 1 to 3 and the pursuer follows from 2 over its own line.
// In the dropped tap, '0!' comes while the step to 3 still runs, so the player stays on 3 and the
// result is undefined.
test.each<[string, ChaseLevel, string[], boolean | undefined]>([
  [
    'the exit wins with the pursuer next to it',
    board([
      [1, 0, both],
      [2, 0, both],
    ]),
    ['0'],
    true,
  ],
  ['a step next to the pursuer loses', board([...away, [1, 3, both], [2, 3, foe]]), ['3'], false],
  ['a bridge carries the player only', board([...away, [1, 3, own], [2, 3, own]]), ['3', '0'], true],
  ['a rotten bridge carries the player once', board([...away, [1, 3, frail]]), ['3', '0'], true],
  [
    'a rotten bridge does not carry the player back',
    board([
      [0, 1, both],
      [2, 5, both],
      [1, 3, frail],
    ]),
    ['3', '1', '0'],
    undefined,
  ],
  ['thorns are closed to the player', board([...away, [1, 3, foe]]), ['3', '0'], undefined],
  ['a tap during a turn is dropped', board([...away, [1, 3, both]]), ['3!', '0!'], undefined],
  [
    'a follower without a step hands the turn back',
    board([
      [0, 3, both],
      [1, 3, both],
    ]),
    ['3', '0'],
    true,
  ],
  ['a hunter without a way jumps', board([...away, [1, 3, both]], 'hunter'), ['3'], false],
])('%s', (_, level, solution, win) => {
  expect(play(level, solution)).toBe(win);
});

test('who drags the player along a road is told to tap its end', () => {
  const level = board([...away, [1, 3, both]]);
  // The drag starts on the player's stone and stops short of point 3, the only choice.
  play(level, [{ drag: [level.points[1], [-60, 100]] }]);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe('点一下');
});

test('the second half of a double tap on a stone is not told to wait, the next stone is', () => {
  startedWith(bundle, 'burnBrain');
  enter(GameTypeDef.BurnBrain);
  const { points } = BBPointMgr.inst;
  const [to] = BBGameLogic1.inst.choices;
  const isToldAt = (id: number) => {
    touch(points[id].node);
    stage.run(0.1);
    return !!LevelRoot.inst.root.child('notYet');
  };
  // The third stone has to differ from `to`, hence 0 or, if that is taken, 1. With 0.1 seconds per
  // touch all three fall within the player's step of 0.32 seconds.
  expect([to, to, to ? 0 : 1].map(isToldAt)).toEqual([false, false, true]);
});

test('a tap that rolls off the rim of a stone sends the player there', () => {
  play(board([...away, [1, 3, both]]), ['3~']);
  expect(BBGameLogic1.inst.playerPointMsg[own]).toBe(3);
});

test.each<[ChaseLevel['pursuer'], number]>([
  ['follower', 1],
  ['hunter', 5],
])('a %s steps to point %i', (pursuer, point) => {
  // The player goes from 1 to 4, which the pursuer on 2 can reach in two lines over 1 or over 5.
  // The follower takes 1, the point just left, and the hunter takes 5.
  play(
    board(
      [
        [2, 5, both],
        [5, 4, both],
        [2, 1, both],
        [1, 4, both],
      ],
      pursuer,
    ),
    ['4'],
  );
  expect(BBGameLogic1.inst.playerPointMsg).toEqual([4, point]);
});

test('a hunter keeps off the exit, also where the way over it is shorter', () => {
  // From 2 to the player on 3 it is two lines over the exit and three over 5 and 4, yet the hunter
  // has to step to 5.
  play(
    board(
      [
        [1, 3, both],
        [2, 0, both],
        [0, 3, both],
        [2, 5, both],
        [5, 4, both],
        [4, 3, both],
      ],
      'hunter',
    ),
    ['3'],
  );
  expect(BBGameLogic1.inst.playerPointMsg).toEqual([3, 5]);
});

test.each<[number, number, number | undefined]>([
  [56002, 3, 6],
  [56016, 3, 9],
  [56016, 7, 8],
  [56016, 5, undefined],
])('on board %i a follower that lost the player at %i goes to %s', (prefabId, player, step) => {
  const points = Array.from({ length: 10 }, (_, i) => [i, 0] as const);
  const moves = movesOf(
    {
      points,
      lines: [
        [4, 6, both],
        [4, 8, both],
        [9, 4, foe],
      ],
      pursuer: 'follower',
    },
    prefabId,
  );
  // The follower stands on 4 and no line leads from there to 1, the point that the player left.
  // The answer then depends on the board number and on the player's point.
  expect(moves.aiSelectMovePoint(4, 1, player)).toBe(step);
});

test('the painted line has to be rubbed first, which may begin on the stones at its ends', () => {
  const { points, lines, rub, solution } = stored[56030] as ChaseLevel;
  const [from, to] = lines[rub!].slice(0, 2).map((end) => points[end]);
  const middle: Spot = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
  // The first move of the stored solution is the rubbing; without it the rest must not win.
  expect(play(stored[56030], solution.slice(1), 56030)).not.toBe(true);
  for (const end of [from, to])
    expect(play(stored[56030], [{ drag: [end, middle, to, middle] }, ...solution.slice(1)], 56030)).toBe(true);
  // One that comes back to the stone where it began sends nobody there.
  play(stored[56030], [{ drag: [from, to, from] }], 56030);
  // The drag ends where it began, but the finger had left the stone, so it does not count as a
  // tap.
  expect(BBGameLogic1.inst.playerPointMsg[own]).not.toBe(lines[rub!][0]);
});

// In the winning case, round one turns 0, 1 and 2 down, round two turns 0 and 1 up again and 3
// down, and round three turns 0, 1 and 4 down. The pair '4,4' picks a cup and drops it again, so
// the round still needs three picks.
test.each<[string, string[], boolean | undefined]>([
  ['all cups upside down win', ['0,1,2', '0,1,3', '0,1,4'], true],
  ['one left upright loses', ['0,1,2', '0,3,4', '0,1,2'], false],
  ['a second tap takes a pick back', ['4,4', '0,1,2', '0,1,3', '0,1,4'], true],
  ['nothing is judged before the last round', ['0,1,2', '3,4'], undefined],
])('%s', (_, solution, win) => {
  startedWith(bundle, 'burnBrain');
  enter(GameTypeDef.BurnBrain, 11);
  expect(playOut({ root: BBGameData2.inst.node.parent!, solution, words, seconds: 1 }).win).toBe(win);
});

// The third touch fills the round and sets the cups turning. Cup 2 is that third cup, so a double
// tap on it is forgiven; after 0.8 seconds another cup may be tapped again.
test.each([
  ['the next cup while the others turn', true, 3, 0.1],
  ['the last cup twice', false, 2, 0.1],
  ['the next cup afterwards', false, 3, 0.8],
])('whoever taps %s is told to wait: %s', (_, told, cup, pause) => {
  startedWith(bundle, 'burnBrain');
  enter(GameTypeDef.BurnBrain, 11);
  const cups = BBGameData2.inst.node.all(BBCup);
  for (const { node } of cups.slice(0, 3)) touch(node);
  stage.run(pause);
  touch(cups[cup].node);
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

// A tip may hold 56 characters in all, line breaks included, and 20 in a line.
test('tips fit their window', () => {
  expect(texts(11, 56011).gameTip).toBe('第1轮：翻3个朝上的\n第2轮：翻1个朝上的、2个朝下的\n第3轮：翻3个朝上的');
  for (const prefabId of Object.keys(stored)) {
    const tip = texts(99, Number(prefabId)).gameTip!;
    expect(tip.length).toBeLessThanOrEqual(56);
    expect(Math.max(...tip.split('\n').map((line) => line.length))).toBeLessThanOrEqual(20);
  }
});
